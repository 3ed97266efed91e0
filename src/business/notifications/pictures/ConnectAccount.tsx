/*
 * Draws a bank in front of a large disc, with a plus sign on a small disc at its lower right. The
 * large disc spans x 6 to 118 in a view box only 78 wide, so it runs out of the picture on the
 * right.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A bank to connect, for the right edge of a tile. */
export function ConnectAccount(props: IconProps) {
  return (
    <IconSvg viewBoxWidth={78} viewBoxHeight={116} {...props}>
      <Circle cx="62" cy="58" r="56" fill={THEME.primary[90]} />
      <Path d="M14 49l24-16 24 16v5H14z" fill={THEME.white} {...LINE} />
      <Path d="M21 55v17M32 55v17M44 55v17M55 55v17" {...LINE} />
      <Path d="M13 73h50v7H13z" fill={THEME.white} {...LINE} />
      <Circle
        cx="60"
        cy="79"
        r="12"
        fill={THEME.primary.default}
        stroke={THEME.primary[90]}
        strokeWidth="3"
      />
      <Path d="M60 73.5v11M54.5 79h11" stroke={THEME.white} strokeWidth="2.5" strokeLinecap="round" />
    </IconSvg>
  );
}
