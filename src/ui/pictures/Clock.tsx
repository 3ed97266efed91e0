/*
 * Draws an alarm clock with bells, feet, four marks and two hands.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** Something waits for the user. */
export function Clock(props: IconProps) {
  // The face has its centre at 79, 70 and a radius of 48. Each mark starts 10 inside the rim: the
  // top one at 32, where the rim is at 22.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path d="M45 22L27 38M113 22l18 16" stroke={THEME.info[800]} {...LINE} strokeWidth="9" />
      <Circle cx="79" cy="70" r="48" fill={THEME.primary[90]} stroke={THEME.info[800]} {...LINE} />
      <Path d="M79 32v5M79 103v5M41 70h5M112 70h5" stroke={THEME.info[800]} {...LINE} />
      <Path d="M79 44v27l18 11" stroke={THEME.primary.default} {...LINE} strokeWidth="7" />
      <Path d="M46 112l-8 11M112 112l8 11" stroke={THEME.info[800]} {...LINE} />
    </IconSvg>
  );
}
