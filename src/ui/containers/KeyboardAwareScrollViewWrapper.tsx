import { NavigationContext, type ParamListBase } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { type RefCallback, type RefObject, useContext, useEffect, useImperativeHandle, useRef } from 'react';
import { Platform, View } from 'react-native';
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewProps,
  type KeyboardAwareScrollViewRef,
  KeyboardEvents,
  useKeyboardState,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { THEME } from '@/core/brand/theme';

type KeyboardAwareScrollViewWrapperProps = Omit<KeyboardAwareScrollViewProps, 'enabled'> & {
  /** An empty text lets the screen beneath show through. */
  backgroundColor?: string;
  /** Told the scroll view, so that a screen can scroll it itself. */
  getWrapperRef?: RefCallback<KeyboardAwareScrollViewRef>;
  /** Whether the focused field is kept above the keyboard; otherwise users scroll it there themselves. */
  enableAutomaticScroll?: boolean;
};

/** Lets the end of a page be scrolled out from under the keyboard. */
function KeyboardRoom() {
  const height = useKeyboardState((keyboard) => keyboard.height);
  return <View style={{ height }} />;
}

/**
 * Looks for the field again once the page stands still, or the modal around it, and the keyboard, too. One that has the
 * focus from the start was measured while the card slid in: the package takes it for covered, and scrolls to the very end.
 * A keyboard that comes later than the card scrolls by that measure, too, until it is open.
 */
function useFieldInSight(scrollView: RefObject<KeyboardAwareScrollViewRef | null>): void {
  const navigation = useContext(NavigationContext) as StackNavigationProp<ParamListBase> | undefined;
  useEffect(() => {
    const look = () => scrollView.current?.assureFocusedInputVisible();
    const keyboard = KeyboardEvents.addListener('keyboardDidShow', look);
    const stops = [() => keyboard.remove()];
    for (let page = navigation; page; page = page.getParent()) {
      const stop = page.addListener('transitionEnd', ({ data }) => {
        // Tabs tell nothing.
        if (!data?.closing) look();
      });
      stops.push(stop);
    }
    return () => stops.forEach((stop) => void stop());
  }, [navigation, scrollView]);
}

/** Scrolls a form. */
export function KeyboardAwareScrollViewWrapper({
  backgroundColor = THEME.white,
  style,
  contentContainerStyle,
  getWrapperRef,
  enableAutomaticScroll = true,
  scrollEnabled = true,
  children,
  ...scrollViewProps
}: KeyboardAwareScrollViewWrapperProps) {
  const insets = useSafeAreaInsets();
  const scrollView = useRef<KeyboardAwareScrollViewRef>(null);
  useImperativeHandle(getWrapperRef, () => scrollView.current!, []);
  useFieldInSight(scrollView);
  const background = backgroundColor ? { backgroundColor } : undefined;
  const isScrolledByHand = scrollEnabled && !enableAutomaticScroll;
  return (
    <KeyboardAwareScrollView
      bottomOffset={60 + insets.bottom + insets.top}
      keyboardShouldPersistTaps="handled"
      // With the keyboard goes the focus: a field may not lose it because a browser, or the user, scrolls it into view.
      keyboardDismissMode={Platform.OS === 'web' || isScrolledByHand ? 'none' : 'on-drag'}
      showsVerticalScrollIndicator={false}
      {...scrollViewProps}
      ref={scrollView}
      enabled={enableAutomaticScroll}
      scrollEnabled={scrollEnabled}
      style={[{ flex: 1 }, background, style]}
      contentContainerStyle={[{ flexGrow: 1 }, background, contentContainerStyle]}
    >
      {children}
      {isScrolledByHand && <KeyboardRoom />}
    </KeyboardAwareScrollView>
  );
}
