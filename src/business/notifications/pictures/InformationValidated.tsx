/*
 * Draws a shield with a thick tick. The tick sets `stroke` and `strokeWidth` after spreading
 * `LINE`, since the later props replace the shared outline.
 */
import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** What the user told of himself is checked. */
export function InformationValidated(props: IconProps) {
  return (
    <IconSvg viewBoxWidth={70} viewBoxHeight={70} {...props}>
      <Path d="M35 6l25 9v18c0 15-10 26-25 31C20 59 10 48 10 33V15z" fill={THEME.success[100]} {...LINE} />
      <Path d="M24 35l8 8 15-16" {...LINE} stroke={THEME.success.default} strokeWidth="5" />
    </IconSvg>
  );
}
