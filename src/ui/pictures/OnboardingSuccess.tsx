/*
 * Draws a mountain with a swallow-tailed flag on its higher peak, and a few sparkles in the sky.
 */
import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A flag on the summit: the way is done. */
export function OnboardingSuccess(props: IconProps) {
  // The peak is at 91,56, where the pole begins; the pole's top at 91,10 is the flag's upper
  // corner. Move all three together.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path d="M8 126l41-52 18 20 24-38 59 70z" fill={THEME.primary[90]} stroke={THEME.info[800]} {...LINE} />
      <Path d="M91 56V10" stroke={THEME.info[800]} {...LINE} />
      <Path d="M91 10h36l-9 12 9 12H91z" fill={THEME.success.default} stroke={THEME.info[800]} {...LINE} />
      <Path
        d="M30 34l7 7M37 34l-7 7M58 16v10M53 21h10M138 56v10M133 61h10"
        stroke={THEME.primary.default}
        {...LINE}
      />
    </IconSvg>
  );
}
