/*
 * Draws a calendar with a calculator in front of its lower right corner.
 */
import { Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';
import { RoundPicture } from '@/ui/pictures/RoundPicture';

/** A calendar and a calculator. */
export function Accounting(props: IconProps) {
  // The calculator comes later so that its fill hides the calendar's corner. Its keys stand in
  // columns 57, 66 and 75; the sixth, at 75,78, has a path of its own for its colour.
  return (
    <RoundPicture {...props}>
      <Rect x="20" y="26" width="48" height="46" rx="6" fill={THEME.white} />
      <Path d="M20 40h48" stroke={THEME.primary.default} />
      <Path d="M32 20v12M56 20v12" />
      <Path d="M31 51v.1M44 51v.1M31 61v.1" />
      <Rect x="48" y="46" width="36" height="42" rx="6" fill={THEME.warning[100]} />
      <Path d="M57 56h18M57 68v.1M66 68v.1M75 68v.1M57 78v.1M66 78v.1" />
      <Path d="M75 78v.1" stroke={THEME.primary.default} />
    </RoundPicture>
  );
}
