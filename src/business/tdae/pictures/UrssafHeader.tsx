/*
 * Draws a sheet with three lines of text and a coin, and leaves the frame and its size to
 * `RoundPicture`, which receives the caller's props.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';
import { RoundPicture } from '@/ui/pictures/RoundPicture';

/** The declaration service: a form that is filled in, and paid. */
export function UrssafHeader(props: IconProps) {
  // The coin comes after the sheet because it overlaps the sheet's lower right corner.
  return (
    <RoundPicture {...props}>
      <Rect x="29" y="20" width="44" height="58" rx="6" fill={THEME.white} />
      <Path d="M39 34h24M39 45h24M39 56h12" stroke={THEME.primary.default} />
      <Circle cx="70" cy="70" r="15" fill={THEME.warning[100]} />
      <Path d="M75 64.5a7 7 0 1 0 0 11M62 68h9M62 72.5h9" stroke={THEME.warning.default} strokeWidth="3" />
    </RoundPicture>
  );
}
