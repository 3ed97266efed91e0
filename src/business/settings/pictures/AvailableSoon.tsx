/*
 * Draws an hourglass with SVG paths in theme colours, on a canvas of 158 by 133 units.
 */
import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from '@/ui/pictures/line';

/** An hourglass: something better is on its way. */
export function AvailableSoon(props: IconProps) {
  // Later paths are painted over earlier ones, so the sand must follow the glass. The glass spans
  // 51 to 107, which puts the falling grains at its middle, 79. A `strokeWidth` has to come after
  // `{...LINE}` to win over a width set there.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path
        d="M51 14h56v14c0 20-20 28-20 38s20 18 20 38v14H51v-14c0-20 20-28 20-38S51 48 51 28Z"
        fill={THEME.white}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M61 40h36c-5 9-14 14-18 21-4-7-13-12-18-21Z" fill={THEME.primary.default} />
      <Path d="M59 111c2-14 12-18 20-18s18 4 20 18Z" fill={THEME.primary.default} />
      <Path d="M79 68v16" stroke={THEME.primary.default} {...LINE} strokeWidth="3" strokeDasharray="1 7" />
      <Path d="M42 14h74M42 118h74" stroke={THEME.info[800]} {...LINE} strokeWidth="8" />
      <Path d="M24 44l9 6M18 70h11M134 44l-9 6M140 70h-11" stroke={THEME.success.default} {...LINE} />
    </IconSvg>
  );
}
