import type { Ref } from 'react';
import {
  KeyboardAwareScrollView,
  type KeyboardAwareScrollViewProps,
  type KeyboardAwareScrollViewRef,
} from 'react-native-keyboard-controller';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { THEME } from '@/core/brand/theme';

type KeyboardAwareScrollViewWrapperProps = KeyboardAwareScrollViewProps & {
  /** An empty text lets the screen beneath show through. */
  backgroundColor?: string;
  ref?: Ref<KeyboardAwareScrollViewRef>;
};

/** Scrolls a form, and keeps its focused field above the keyboard unless `enabled` is false. */
export function KeyboardAwareScrollViewWrapper({
  backgroundColor = THEME.white,
  style,
  contentContainerStyle,
  ...scrollViewProps
}: KeyboardAwareScrollViewWrapperProps) {
  const insets = useSafeAreaInsets();
  const background = backgroundColor ? { backgroundColor } : undefined;
  return (
    <KeyboardAwareScrollView
      bottomOffset={60 + insets.bottom + insets.top}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      {...scrollViewProps}
      style={[{ flex: 1 }, background, style]}
      contentContainerStyle={[{ flexGrow: 1 }, background, contentContainerStyle]}
    />
  );
}
