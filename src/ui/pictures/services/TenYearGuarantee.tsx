/*
 * Draws a house with a builder's helmet in front of its right wall.
 */
import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';
import { RoundPicture } from '@/ui/pictures/RoundPicture';

/** A house on a building site. */
export function TenYearGuarantee(props: IconProps) {
  // The helmet must follow the walls, which reach 78, as its dome starts at 62. Its brim runs 4
  // units past each side.
  return (
    <RoundPicture {...props}>
      <Path d="M26 50v32h52V50" fill={THEME.white} />
      <Path d="M20 52l32-26 32 26" />
      <Path d="M45 82V66h14v16" fill={THEME.primary.default} />
      <Path d="M62 60a14 14 0 0 1 28 0z" fill={THEME.warning[300]} />
      <Path d="M58 60h36M76 46v7" />
    </RoundPicture>
  );
}
