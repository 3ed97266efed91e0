/*
 * Draws a coin on the left, an arrow in the middle and a phone on the right, over a pale band in a
 * box of 240 by 180. The shapes are placed by fixed coordinates, so moving one means moving the
 * parts that lie on it.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from '@/ui/pictures/line';

/** Money arrives on the account that a phone shows. */
export function IncomingMoney(props: IconProps) {
  // The order here is the stacking order: the band lies at the back, and the phone's white body
  // must precede its card and text lines or it would hide them. The arrow comes last and runs from
  // x 86 to 119, so its tip reaches over the phone's edge at 112.
  return (
    <IconSvg viewBoxWidth={240} viewBoxHeight={180} {...props}>
      <Rect x="18" y="52" width="204" height="92" rx="46" fill={THEME.primary[90]} />
      <Rect
        x="112"
        y="12"
        width="86"
        height="156"
        rx="15"
        fill={THEME.white}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M144 27h22" stroke={THEME.info[800]} {...LINE} />
      <Rect x="127" y="44" width="56" height="34" rx="7" fill={THEME.primary.default} />
      <Path d="M138 61h20" stroke={THEME.white} {...LINE} />
      <Path d="M130 100h26M130 122h34M130 144h20" stroke={THEME.info[200]} {...LINE} />
      <Path d="M178 94v12M172 100h12" stroke={THEME.success.default} {...LINE} />
      <Circle cx="50" cy="98" r="27" fill={THEME.warning[100]} stroke={THEME.info[800]} {...LINE} />
      <Path d="M60 88a13 13 0 1 0 0 20M39 94h15M39 102h15" stroke={THEME.warning.default} {...LINE} />
      <Path d="M86 98h32M106 85l13 13-13 13" stroke={THEME.success.default} {...LINE} />
      <Path d="M42 46l6 10M62 40v11M24 56l9 7" stroke={THEME.primary.default} {...LINE} />
    </IconSvg>
  );
}
