/*
 * Draws four tiles in a square, each with a small sign in its own colour.
 */
import { Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';
import { RoundPicture } from '@/ui/pictures/RoundPicture';

/** Four things at one place. */
export function OtherServices(props: IconProps) {
  // Tiles of 27 with a gap of 6 put the second column and row at 22 + 27 + 6 = 55. The signs
  // follow the tiles they lie on; the plus is centred at 55 + 13.5 = 68.5, and moving a tile means
  // moving its sign.
  return (
    <RoundPicture {...props}>
      <Rect x="22" y="22" width="27" height="27" rx="6" fill={THEME.white} />
      <Rect x="55" y="22" width="27" height="27" rx="6" fill={THEME.warning[100]} />
      <Rect x="22" y="55" width="27" height="27" rx="6" fill={THEME.success[100]} />
      <Rect x="55" y="55" width="27" height="27" rx="6" fill={THEME.primary.default} />
      <Path d="M30 39l6-7 6 7" stroke={THEME.primary.default} />
      <Path d="M68.5 30v11M63 35.5h11" stroke={THEME.warning.default} />
      <Path d="M30 69l4 4 8-9" stroke={THEME.success.default} />
      <Path d="M63 68.5h11" stroke={THEME.white} />
    </RoundPicture>
  );
}
