import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { Text } from '@/design-system/components/typography/Text';
import { PageLoader } from './PageLoader';

type ConditionalDisplayProps = {
  children?: ReactNode;
  /** Whether the content is ready. */
  display: boolean;
  noFadeOut?: boolean;
  noFadeIn?: boolean;
  /** Stands under the spinner. */
  title?: string;
};

/**
 * Shows a spinner until its content is ready. What leaves fades out first, and only then what arrives is mounted
 * and fades in: one opacity serves both, so that a change of mind half-way simply fades back.
 */
export function ConditionalDisplay({
  children,
  display,
  noFadeOut = false,
  noFadeIn = false,
  title,
}: ConditionalDisplayProps) {
  const [isShown, setIsShown] = useState(display);
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const fade = (toValue: number, duration: number, onEnd?: Animated.EndCallback) =>
      Animated.timing(opacity, { toValue, duration, useNativeDriver: Platform.OS !== 'web' }).start(onEnd);

    if (isShown === display) fade(1, noFadeIn ? 0 : 600);
    else fade(0, noFadeOut ? 0 : 300, ({ finished }) => finished && setIsShown(display));
  }, [display, isShown, noFadeIn, noFadeOut, opacity]);

  return (
    <Animated.View
      aria-busy={!isShown}
      pointerEvents={isShown ? 'auto' : 'none'}
      style={[
        { flexGrow: 1, flexShrink: 1, alignSelf: 'stretch', opacity },
        !isShown && { justifyContent: 'center', alignItems: 'center' },
      ]}
    >
      {isShown ? (
        children
      ) : (
        <>
          <PageLoader />
          {title ? (
            <Text
              text={title}
              family="MONTSERRAT_BOLD"
              weight="H4"
              centered
              style={{ marginHorizontal: scaleUsingWidth(24), marginTop: scaleUsingHeight(16) }}
            />
          ) : null}
        </>
      )}
    </Animated.View>
  );
}
