/*
 * Draws a folded map with a pin that carries a star.
 */
import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';
import { RoundPicture } from '@/ui/pictures/RoundPicture';

/** A place on the map that people like. */
export function DigitalVisibility(props: IconProps) {
  // The pin follows the map because its tip, at 52,72, lands inside it. The star sets its own thin
  // white stroke, so it does not take an inherited outline.
  return (
    <RoundPicture {...props}>
      <Path d="M18 64l20-10 28 12 20-10v22L66 88 38 76 18 86z" fill={THEME.success[100]} />
      <Path d="M52 72C40 58 32 50 32 38a20 20 0 0 1 40 0c0 12-8 20-20 34z" fill={THEME.primary.default} />
      <Path
        d="M52 27l3.5 7 7.5 1-5.5 5 1.5 7.5-7-3.5-7 3.5 1.5-7.5-5.5-5 7.5-1z"
        fill={THEME.white}
        stroke={THEME.white}
        strokeWidth="1"
      />
    </RoundPicture>
  );
}
