/*
 * Builds the frame of a full-screen page in one of two shapes, fixed or scrolling. Both take their
 * paddings from `usePageHook`, which also sets the status bar and returns the page to its top. The
 * scrolling shape sends each offset to the store as well.
 */
import {
  Keyboard,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useDispatch } from 'react-redux';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { goBackWithRef } from '@/core/navigation/navigationHelpers';
import { setOffset } from '@/core/scroll/scrollSlice';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { ArrowLeft } from '@/ui/icons/ArrowLeft';
import { type PageOptions, usePageHook } from './usePageHook';

type WhitePageProps = ViewProps &
  PageOptions & {
    isScrollable?: boolean;
    backgroundColor?: string;
    /** Only for a page that doesn't scroll. */
    withBackArrow?: boolean;
    /**
     * Goes to the box around the children inside the scroll view. The fixed shape doesn't read it.
     */
    contentContainerStyle?: StyleProp<ViewStyle>;
    scrollViewTestID?: string;
  };

/**
 * Shared by both shapes, and placed before the caller's style so that this can realign the
 * content.
 */
const CONTENT: ViewStyle = { alignItems: 'center', justifyContent: 'flex-start' };

/** Root of a full-screen page. */
export function WhitePage({
  headerSize,
  statusBarTheme,
  outsideTabNavigation,
  noPaddingTop,
  noPaddingBottom,
  isScrollable = false,
  backgroundColor = THEME.white,
  withBackArrow = false,
  contentContainerStyle,
  scrollViewTestID,
  style,
  children,
  ...viewProps
}: WhitePageProps) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  // In the fixed shape the ref is attached to nothing and stays null, so the hook's jump to the
  // top does nothing.
  const { containerStyle, scrollToTopRef } = usePageHook({
    headerSize,
    statusBarTheme,
    outsideTabNavigation,
    noPaddingTop,
    noPaddingBottom,
  });

  if (isScrollable) {
    // Splits the style: `flex` sizes the scroll view, while the paddings move to its content and
    // scroll along with it.
    const { flex, ...edges } = containerStyle;
    const reportOffset = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { x, y } = nativeEvent.contentOffset;
      // Goes to the store and not to local state, which would draw the page and its children again
      // at every event.
      dispatch(setOffset({ x, y }));
    };
    return (
      <View {...viewProps} style={{ flex: 1 }}>
        <ScrollView
          ref={scrollToTopRef}
          testID={scrollViewTestID}
          style={[{ flex, backgroundColor }, style]}
          // Android scrolls no further than its content is high: around it, they would hide as much of its end.
          contentContainerStyle={[{ flexGrow: 1 }, edges]}
          // In milliseconds: as often as the platform reports.
          scrollEventThrottle={0.2}
          onScroll={reportOffset}
          onScrollBeginDrag={Keyboard.dismiss}
        >
          <View style={[CONTENT, contentContainerStyle]}>{children}</View>
        </ScrollView>
      </View>
    );
  }

  // The caller's style comes last: a `paddingTop` in it replaces the one that clears the header.
  return (
    <View {...viewProps} style={[{ backgroundColor }, containerStyle, CONTENT, style]}>
      {withBackArrow && (
        <Buttons.Icon
          icon={<ArrowLeft size={32} color={THEME.info[800]} />}
          label={t('common.goBack')}
          onPress={goBackWithRef}
          style={{ alignSelf: 'flex-start', left: scaleUsingWidth(16), width: '10%', zIndex: 1 }}
        />
      )}
      {children}
    </View>
  );
}
