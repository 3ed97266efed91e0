import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TouchableDim } from './TouchableDim';

/** Makes an icon of 24 points answer a finger as if it had 44. */
export const HIT_SLOP = 10;

type IconButtonProps = {
  icon: ReactElement;
  /** Read out by screen readers, as the button shows no text. */
  label: string;
  disabled?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

export function Icon({ icon, label, disabled, onPress, style }: IconButtonProps) {
  return (
    <TouchableDim aria-label={label} disabled={disabled} onPress={onPress} hitSlop={HIT_SLOP} style={style}>
      {icon}
    </TouchableDim>
  );
}
