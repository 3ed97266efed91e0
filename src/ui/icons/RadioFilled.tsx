/*
 * Draws a chosen radio button in fixed theme colours, so a `color` in the props changes neither
 * shape. The dot shares the ring's centre, (8, 12).
 */
import { Circle } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { RADIO_RING } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function RadioFilled(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={RADIO_RING} stroke={THEME.primary[600]} strokeWidth={2} fill={THEME.primary.default} />
      <Circle cx={8} cy={12} r={3} fill={THEME.white} />
    </IconSvg>
  );
}
