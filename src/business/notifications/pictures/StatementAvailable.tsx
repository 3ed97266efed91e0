/*
 * Draws a sheet with a folded corner and three lines of text, and a disc with a download arrow
 * over its lower right. The disc is drawn here because `Mark` has no arrow among its kinds; size
 * and rim are the same as there.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A statement of account that can be downloaded. */
export function StatementAvailable(props: IconProps) {
  return (
    <IconSvg viewBoxWidth={70} viewBoxHeight={70} {...props}>
      <Path
        d="M14 6h28l12 12v40a5 5 0 0 1-5 5H14a5 5 0 0 1-5-5V11a5 5 0 0 1 5-5z"
        fill={THEME.white}
        {...LINE}
      />
      <Path d="M42 6v12h12" fill={THEME.primary[100]} {...LINE} />
      <Path d="M18 22h14M18 31h26M18 40h20" {...LINE} stroke={THEME.primary.default} />
      <Circle cx="54" cy="54" r="12.5" fill={THEME.primary.default} stroke={THEME.white} strokeWidth="3" />
      <Path d="M54 48v11M49.5 55l4.5 4.5 4.5-4.5" {...LINE} stroke={THEME.white} strokeWidth="2.5" />
    </IconSvg>
  );
}
