/*
 * Draws two sheets of paper that lean away from each other on a ground line, with the white one in
 * front because it is painted later.
 */
import { Circle, G, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A quote becomes an invoice that bears the company's own mark. */
export function InvoicingTour(props: IconProps) {
  // In each rotate, the angle is followed by the point to turn about. Unturned, the sheets just
  // touch at x = 118, which is 44 + 74; the tilt makes them overlap at the bottom. Whatever
  // belongs to a sheet must stay in its group to turn with it.
  return (
    <IconSvg viewBoxWidth={240} viewBoxHeight={130} {...props}>
      <Path d="M10 122h220" {...LINE} stroke={THEME.info[100]} />
      <G transform="rotate(-8 80 70)">
        <Rect x="44" y="20" width="74" height="98" rx="8" fill={THEME.primary[90]} {...LINE} />
        <Path d="M58 40h28M58 56h46M58 72h46M58 88h30" {...LINE} stroke={THEME.primary.default} />
      </G>
      <G transform="rotate(5 160 70)">
        <Rect x="118" y="14" width="82" height="106" rx="8" fill={THEME.white} {...LINE} />
        <Circle cx="138" cy="34" r="9" fill={THEME.warning.default} />
        <Path d="M158 30h28M158 40h16" {...LINE} />
        <Path d="M132 60h54M132 74h54" {...LINE} stroke={THEME.info[300]} />
        <Path d="M160 96h26" {...LINE} stroke={THEME.success.default} strokeWidth="8" />
      </G>
      <Path d="M22 40l10 5M30 22l6 9M216 24l-7 8M228 46l-10 3" {...LINE} stroke={THEME.primary.default} />
    </IconSvg>
  );
}
