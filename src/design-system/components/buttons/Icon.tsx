import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TouchableDim } from './TouchableDim';

type IconButtonProps = {
  icon: ReactElement;
  /** Read out by screen readers, as the button shows no text. */
  label: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function Icon({ icon, label, onPress, style }: IconButtonProps) {
  return (
    <TouchableDim aria-label={label} onPress={onPress} style={style}>
      {icon}
    </TouchableDim>
  );
}
