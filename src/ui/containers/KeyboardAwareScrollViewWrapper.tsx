import type { RefCallback } from 'react';
import { Platform } from 'react-native';
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewProps,
  type KeyboardAwareScrollViewRef,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { THEME } from '@/core/brand/theme';

type KeyboardAwareScrollViewWrapperProps = Omit<KeyboardAwareScrollViewProps, 'enabled'> & {
  /** An empty text lets the screen beneath show through. */
  backgroundColor?: string;
  /** Told the scroll view, so that a screen can scroll it itself. */
  getWrapperRef?: RefCallback<KeyboardAwareScrollViewRef>;
  /** Whether the focused field is kept above the keyboard. */
  enableAutomaticScroll?: boolean;
};

/** Scrolls a form. */
export function KeyboardAwareScrollViewWrapper({
  backgroundColor = THEME.white,
  style,
  contentContainerStyle,
  getWrapperRef,
  enableAutomaticScroll = true,
  ...scrollViewProps
}: KeyboardAwareScrollViewWrapperProps) {
  const insets = useSafeAreaInsets();
  const background = backgroundColor ? { backgroundColor } : undefined;
  return (
    <KeyboardAwareScrollView
      bottomOffset={60 + insets.bottom + insets.top}
      keyboardShouldPersistTaps="handled"
      // A browser would take the focus from a field that it scrolls into view.
      keyboardDismissMode={Platform.OS === 'web' ? 'none' : 'on-drag'}
      showsVerticalScrollIndicator={false}
      {...scrollViewProps}
      ref={getWrapperRef}
      enabled={enableAutomaticScroll}
      style={[{ flex: 1 }, background, style]}
      contentContainerStyle={[{ flexGrow: 1 }, background, contentContainerStyle]}
    />
  );
}
