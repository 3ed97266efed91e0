import type { ComponentProps } from 'react';
import { ScrollView } from 'react-native-gesture-handler';

type ModalScrollViewProps = Omit<ComponentProps<typeof ScrollView>, 'contentContainerStyle'> & {
  /** Of the scrolled content. */
  containerStyle?: ComponentProps<typeof ScrollView>['contentContainerStyle'];
};

/**
 * Scrolls inside a modal card, where a swipe may also close the modal: this one knows of that gesture, but not of the
 * keyboard. Fields go into a `KeyboardAwareScrollViewWrapper`.
 */
export function ModalScrollView({ containerStyle, ...scrollViewProps }: ModalScrollViewProps) {
  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      {...scrollViewProps}
      contentContainerStyle={containerStyle}
    />
  );
}
