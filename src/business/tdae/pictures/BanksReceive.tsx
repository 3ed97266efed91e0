/*
 * Draws a bank front and a banknote side by side on one ground line, each with a green arrow
 * pointing down at it. Colours come from the theme, and the caller's props go to the icon frame
 * last.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';
import { IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from '@/ui/pictures/line';
/** Money that arrives elsewhere: at other banks, and in cash. */
export function BanksReceive(props: IconProps) {
  // Both arrows share one path and so one stroke. The coin's `strokeWidth` stands after `LINE`,
  // because the later prop wins when both set the same one.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={110} {...props}>
      <Path d="M8 102h142" stroke={THEME.info[200]} {...LINE} />
      <Path d="M14 50l27-20 27 20z" fill={THEME.primary[90]} stroke={THEME.info[800]} {...LINE} />
      <Path d="M23 60v24M41 60v24M59 60v24M16 90h50" stroke={THEME.info[800]} {...LINE} />
      <Rect
        x="88"
        y="58"
        width="56"
        height="32"
        rx="5"
        fill={THEME.success[90]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Circle cx="116" cy="74" r="7" stroke={THEME.success.default} {...LINE} strokeWidth="4" />
      <Path d="M41 4v14M34 12l7 7 7-7M116 24v20M108 37l8 8 8-8" stroke={THEME.success.default} {...LINE} />
    </IconSvg>
  );
}
