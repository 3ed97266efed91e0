import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type ModalBodyProps = {
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  padding?: number;
};

/** Centres its content in the free height of a modal card. */
export function ModalBody({ children, containerStyle, padding = 20 }: ModalBodyProps) {
  return (
    <View style={[{ flex: 1, alignItems: 'center', justifyContent: 'center' }, containerStyle, { padding }]}>
      {children}
    </View>
  );
}
