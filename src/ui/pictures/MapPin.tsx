/*
 * Draws a folded map in three panels and sets a pin on it. The pin is filled and comes after the
 * map, so it hides the edge and creases behind it.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A place on a map. */
export function MapPin(props: IconProps) {
  // The creases at x 56 and 102 join the corners of the map's outline, so they must move with it.
  // The pin's tip is at 79,96.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path
        d="M16 78l40-12 46 12 40-12v44l-40 12-46-12-40 12z"
        fill={THEME.white}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M56 66v44M102 78v44" stroke={THEME.info[800]} {...LINE} strokeWidth="3" />
      <Path d="M27 103l16-5M113 104l17-5" stroke={THEME.primary.default} {...LINE} />
      <Path
        d="M79 96C56 68 50 57 50 43a29 29 0 0 1 58 0c0 14-6 25-29 53z"
        fill={THEME.primary[90]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Circle cx="79" cy="43" r="11" fill={THEME.primary.default} />
    </IconSvg>
  );
}
