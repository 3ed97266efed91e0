/*
 * Draws a bell with its clapper and a dot at the upper right. The dot comes last, and its white
 * rim sets it off from the bell it overlaps.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A bell with news. */
export function NewNotification(props: IconProps) {
  return (
    <IconSvg viewBoxWidth={70} viewBoxHeight={70} {...props}>
      <Path d="M12 51c6-5 6-11 6-21a17 17 0 0 1 34 0c0 10 0 16 6 21z" fill={THEME.primary[100]} {...LINE} />
      <Path d="M28 52a7 7 0 0 0 14 0M35 13V8" {...LINE} />
      <Circle cx="51" cy="18" r="9" fill={THEME.danger.default} stroke={THEME.white} strokeWidth="3" />
    </IconSvg>
  );
}
