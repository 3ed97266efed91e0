/*
 * Draws a sheet with lines of text and a clock over its corner.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';
import { RoundPicture } from '@/ui/pictures/RoundPicture';

/** An invoice that is paid before its time. */
export function Factoring(props: IconProps) {
  // The clock's hands meet at its centre, 68,68. The third text line stops at 48, short of the
  // clock's left edge at 52.
  return (
    <RoundPicture {...props}>
      <Rect x="28" y="20" width="42" height="56" rx="6" fill={THEME.white} />
      <Path d="M38 34h22M38 45h22M38 56h10" stroke={THEME.primary.default} />
      <Circle cx="68" cy="68" r="16" fill={THEME.warning[100]} />
      <Path d="M68 59v9l6 4" stroke={THEME.warning.default} />
    </RoundPicture>
  );
}
