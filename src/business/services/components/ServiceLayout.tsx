import { type ReactElement, type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, Platform, ScrollView, View } from 'react-native';
import { deviceWidth, scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Buttons } from '@/design-system/components/buttons/Buttons';

/** Scrolls the illustration and the sheet as one. Content lower than the page leaves the free space between the two. */
function Layout({ children }: { children?: ReactNode }) {
  return (
    <ScrollView
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={{ flexGrow: 1, height: '100%', alignSelf: 'stretch' }}
      // The sheet begins below the page, where a browser would let one scroll to.
      contentContainerStyle={{ flexGrow: 1, justifyContent: 'space-between', overflow: 'hidden' }}
    >
      {children}
    </ScrollView>
  );
}

type TopProps = { content?: ReactElement; withMargin?: boolean };

/** Holds the illustration. */
function Top({ content, withMargin = true }: TopProps) {
  return (
    <View
      style={{
        alignSelf: 'stretch',
        alignItems: 'center',
        justifyContent: 'center',
        marginVertical: withMargin ? scaleUsingHeight(30) : 0,
      }}
    >
      {content}
    </View>
  );
}

const SLIDE_DURATION = 400;

/** The white sheet with the texts. It slides up as its page opens, from as far below as it is wide. */
function Bottom({ content }: { content?: ReactElement }) {
  // Until it is laid out, it counts as wide as the screen: else it would flash in its final place.
  const [offset, setOffset] = useState(deviceWidth);
  const [progress] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const slide = Animated.timing(progress, {
      toValue: 1,
      duration: SLIDE_DURATION,
      easing: Easing.inOut(Easing.quad),
      useNativeDriver: Platform.OS !== 'web',
    });
    slide.start();
    return () => slide.stop();
  }, [progress]);

  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setOffset(nativeEvent.layout.width)}
      style={{
        alignSelf: 'stretch',
        justifyContent: 'flex-end',
        paddingVertical: scaleUsingHeight(10),
        borderTopLeftRadius: 24,
        borderTopRightRadius: 24,
        backgroundColor: THEME.white,
        transform: [{ translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [offset, 0] }) }],
      }}
    >
      {content}
    </Animated.View>
  );
}

type CallToActionProps = { label: string; onPress?: () => void; loading?: boolean; disabled?: boolean };

/** The page's one button. Not over the sheet, whose end would hide behind it and show again beneath. */
function CallToAction(props: CallToActionProps) {
  return (
    <View style={{ width: '100%', paddingBottom: scaleUsingHeight(10), backgroundColor: THEME.white }}>
      <Buttons.Primary {...props} />
    </View>
  );
}

/** The foot of the page, for buttons of the page's own. */
function Callout({ children }: { children?: ReactNode }) {
  return (
    <View style={{ width: '100%', paddingBottom: scaleUsingHeight(16), backgroundColor: THEME.white }}>
      {children}
    </View>
  );
}

/**
 * What a page that presents a service is made of: `GradientBackround`, then a `Layout` with `Top` and `Bottom`, then
 * `CallToAction` or `Callout`, which stay in place while the rest scrolls.
 */
export const ServiceLayout = { Layout, Top, Bottom, CallToAction, Callout };
