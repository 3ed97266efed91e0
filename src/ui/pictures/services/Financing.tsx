/*
 * Draws a columned building with a rising line in a round badge.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';
import { RoundPicture } from '@/ui/pictures/RoundPicture';

/** A bank, and a project that grows. */
export function Financing(props: IconProps) {
  // The badge comes after the building, as it spans 56 to 88 and has to hide the last column's
  // foot and the base's end.
  return (
    <RoundPicture {...props}>
      <Path d="M18 42l28-18 28 18z" fill={THEME.primary.default} />
      <Path d="M25 42v28M39 42v28M53 42v28M67 42v28" />
      <Path d="M18 74h56" />
      <Circle cx="72" cy="70" r="16" fill={THEME.white} />
      <Path d="M64 75l6-7 4 3 7-8" stroke={THEME.success.default} />
    </RoundPicture>
  );
}
