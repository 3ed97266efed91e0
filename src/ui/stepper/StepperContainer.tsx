/*
 * Wraps the steps in a plain view that adds no layout of its own.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type StepperContainerProps = { children: ReactNode; style?: StyleProp<ViewStyle> };

export function StepperContainer({ children, style }: StepperContainerProps) {
  return <View style={style}>{children}</View>;
}
