/*
 * Draws a shop front with a scalloped awning, a window and a door.
 */
import { Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';
import { RoundPicture } from '@/ui/pictures/RoundPicture';

/** A shop. */
export function MultiriskInsurance(props: IconProps) {
  // The walls' path stays open at the top, where the awning covers it. Four scallops of 17 make
  // 68, the awning's width from 18 to 86.
  return (
    <RoundPicture {...props}>
      <Path d="M26 46v38h52V46" fill={THEME.white} />
      <Path d="M26 24h52l8 20H18z" fill={THEME.primary.default} />
      <Path d="M18 44c0 10 17 10 17 0 0 10 17 10 17 0 0 10 17 10 17 0 0 10 17 10 17 0" fill={THEME.white} />
      <Rect x="34" y="60" width="16" height="14" fill={THEME.warning[100]} />
      <Path d="M60 84V60h11v24" />
    </RoundPicture>
  );
}
