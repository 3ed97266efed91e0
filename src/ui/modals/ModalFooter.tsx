import { View, type ViewProps } from 'react-native';

/** The row of buttons at the bottom of a modal card. */
export function ModalFooter({ style, ...viewProps }: ViewProps) {
  return (
    <View
      {...viewProps}
      style={[{ alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center', padding: 20 }, style]}
    />
  );
}
