/*
 * Draws a letterbox on a post, seen at an angle, with a raised flag. The long side is painted
 * first and the front with its slot over it, then the flag on its pivot.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A letterbox that waits for a letter. */
export function PostalBox(props: IconProps) {
  // The side starts at x 48, behind the front, which spans 24 to 72 and so hides the side's square
  // left end.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Path d="M79 92v36M60 128h38" stroke={THEME.info[800]} {...LINE} />
      <Path
        d="M48 30h66a24 24 0 0 1 24 24v38H48z"
        fill={THEME.primary.default}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M24 54a24 24 0 0 1 48 0v38H24z" fill={THEME.primary[100]} stroke={THEME.info[800]} {...LINE} />
      <Path d="M37 62h22" stroke={THEME.info[800]} {...LINE} />
      <Rect x="84" y="8" width="6" height="46" rx="3" fill={THEME.info[800]} />
      <Path d="M90 10h22v15H90z" fill={THEME.warning.default} stroke={THEME.info[800]} {...LINE} />
      <Circle cx="87" cy="56" r="5" fill={THEME.info[800]} />
    </IconSvg>
  );
}
