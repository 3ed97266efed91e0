import type { ReactNode, Ref } from 'react';
import { Pressable, type PressableProps, type StyleProp, type View, type ViewStyle } from 'react-native';

type TouchableDimProps = Omit<PressableProps, 'children' | 'style'> & {
  ref?: Ref<View>;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A pressable box that dims under the finger. React Native's own, `TouchableOpacity`, drops `role` on phones. */
export function TouchableDim({ style, ...pressableProps }: TouchableDimProps) {
  return (
    <Pressable
      role="button"
      {...pressableProps}
      style={({ pressed }) => [style, pressed && { opacity: 0.2 }]}
    />
  );
}
