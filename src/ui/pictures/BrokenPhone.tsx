/*
 * Draws a phone with cracks across its screen and short strokes flying off on both sides.
 */
import { Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';

export function BrokenPhone(props: IconProps) {
  // The body is drawn twice: first its fill, then, over the cracks, its outline, which covers
  // their ends at the edges. The side cracks branch off from corners of the long one, such as 36,
  // 22.
  return (
    <IconSvg viewBoxWidth={63} viewBoxHeight={57} {...props}>
      <Rect x="17" y="2" width="29" height="53" rx="6" fill={THEME.primary[90]} />
      <Path
        d="M34 2 29 15l7 7-9 10 6 8-5 15"
        stroke={THEME.danger.default}
        strokeWidth="2.5"
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M36 22l10 3M27 32l-10-4M33 40l13 4"
        stroke={THEME.danger.default}
        strokeWidth="1.5"
        strokeLinecap="round"
      />
      <Rect x="17" y="2" width="29" height="53" rx="6" stroke={THEME.info[800]} strokeWidth="2.5" />
      <Path
        d="M53 12l5-4M54 20h6M10 12 5 8M9 20H3"
        stroke={THEME.primary.default}
        strokeWidth="2.5"
        strokeLinecap="round"
      />
    </IconSvg>
  );
}
