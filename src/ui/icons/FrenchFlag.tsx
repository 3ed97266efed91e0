/*
 * Draws a round flag in fixed colours, so `color` does not change it; without `size` it is 40
 * units wide.
 */
import { Circle, Path } from 'react-native-svg';
import { type IconProps, IconSvg } from './IconSvg';

export function FrenchFlag(props: IconProps) {
  return (
    <IconSvg viewBoxWidth={40} viewBoxHeight={40} {...props}>
      <Circle cx={20} cy={20} r={20} fill="#F0F0F0" />
      <Path d="M27 1.27a20 20 0 0 1 0 37.46z" fill="#D80027" />
      <Path d="M13 1.27a20 20 0 0 0 0 37.46z" fill="#0052B4" />
    </IconSvg>
  );
}
