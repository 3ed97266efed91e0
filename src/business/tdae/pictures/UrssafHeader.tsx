import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from '@/ui/pictures/line';

/** The declaration service: a form that is filled in, and paid. It has a ground of its own for dark pages. */
export function UrssafHeader(props: IconProps) {
  return (
    <IconSvg viewBoxWidth={104} viewBoxHeight={104} {...props}>
      <Circle cx="52" cy="52" r="52" fill={THEME.primary[100]} />
      <Rect
        x="29"
        y="20"
        width="44"
        height="58"
        rx="6"
        fill={THEME.white}
        stroke={THEME.info[800]}
        {...LINE}
        strokeWidth="4"
      />
      <Path d="M39 34h24M39 45h24M39 56h12" stroke={THEME.primary.default} {...LINE} strokeWidth="4" />
      <Circle
        cx="70"
        cy="70"
        r="15"
        fill={THEME.warning[100]}
        stroke={THEME.info[800]}
        {...LINE}
        strokeWidth="4"
      />
      <Path
        d="M75 64.5a7 7 0 1 0 0 11M62 68h9M62 72.5h9"
        stroke={THEME.warning.default}
        {...LINE}
        strokeWidth="3"
      />
    </IconSvg>
  );
}
