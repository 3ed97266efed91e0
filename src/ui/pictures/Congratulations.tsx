/*
 * Draws a party popper: a striped cone whose open mouth throws out three streamers and some
 * confetti.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** Paper streamers fly: there is something to celebrate. */
export function Congratulations(props: IconProps) {
  // The order builds the depth: the mouth covers the cone's upper edge, and the streamers, painted
  // later, start inside the mouth. The mouth's curve passes through 56, 54 and 99, 96, the two
  // upper corners of the cone, so a change to one needs the same in the other.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path d="M30 122l26-68 43 42z" fill={THEME.primary[90]} stroke={THEME.info[800]} {...LINE} />
      <Path d="M47 78l30 28M38 100l15 14" stroke={THEME.primary.default} {...LINE} />
      <Path
        d="M56 54c6-7 20-1 31 10s18 26 12 32-20 0-31-11-18-24-12-31Z"
        fill={THEME.white}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M80 66c-4-14 10-16 6-28s8-14 6-26" stroke={THEME.primary.default} {...LINE} />
      <Path d="M92 78c13 5 16-9 28-5s14-7 25-5" stroke={THEME.success.default} {...LINE} />
      <Path d="M88 70l28-30" stroke={THEME.warning.default} {...LINE} />
      <Circle cx="124" cy="30" r="6" fill={THEME.primary.default} />
      <Circle cx="62" cy="24" r="5" fill={THEME.success.default} />
      <Circle cx="132" cy="96" r="5" fill={THEME.warning.default} />
      <Path d="M112 14l5 5M142 46l6-3M106 108l7 5M38 36l6 5" stroke={THEME.info[800]} {...LINE} />
    </IconSvg>
  );
}
