/*
 * Draws an open umbrella among slanting drops of rain.
 */
import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** What the bank card insures. It shows on a dark page. */
export function Umbrella(props: IconProps) {
  // The canopy is 144 wide and closes with four scallops of 36. Its ribs come after it, since its
  // fill would hide them, and they meet at 130,22, the top of the arc where the tip starts.
  return (
    <IconSvg viewBoxWidth={261} viewBoxHeight={171} {...props}>
      <Path d="M130 22v-8M130 94v44c0 18 26 18 26 0" stroke={THEME.white} {...LINE} />
      <Path
        d="M58 94a72 72 0 0 1 144 0c-8-12-28-12-36 0-8-12-28-12-36 0-8-12-28-12-36 0-8-12-28-12-36 0z"
        fill={THEME.primary.default}
        stroke={THEME.white}
        {...LINE}
      />
      <Path d="M94 94c2-34 16-60 36-72 20 12 34 38 36 72" stroke={THEME.white} {...LINE} />
      <Path
        d="M30 34l-8 18M44 118l-8 18M222 24l-8 18M232 106l-8 18M88 128l-8 18M188 130l-8 18"
        stroke={THEME.primary[300]}
        {...LINE}
      />
    </IconSvg>
  );
}
