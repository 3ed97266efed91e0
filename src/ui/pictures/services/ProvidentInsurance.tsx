/*
 * Draws two people of different size beneath an umbrella.
 */
import { Circle, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';
import { RoundPicture } from '@/ui/pictures/RoundPicture';

/** A family under an umbrella. */
export function ProvidentInsurance(props: IconProps) {
  // The canopy rises 28 from 48, so its top meets the tip at 20, and its four scallops of 16 make
  // the width of 64. Both bodies end at 88, which puts them on the same ground.
  return (
    <RoundPicture {...props}>
      <Path d="M52 16v4M52 48v12" />
      <Path
        d="M20 48a32 28 0 0 1 64 0c-5-6-11-6-16 0-5-6-11-6-16 0-5-6-11-6-16 0-5-6-11-6-16 0z"
        fill={THEME.primary.default}
      />
      <Circle cx="40" cy="64" r="8" fill={THEME.warning[100]} />
      <Path d="M26 88c0-8 6-14 14-14s14 6 14 14z" fill={THEME.white} />
      <Circle cx="66" cy="74" r="6" fill={THEME.warning[100]} />
      <Path d="M56 88c0-5 4-8 10-8s10 3 10 8z" fill={THEME.success[100]} />
    </RoundPicture>
  );
}
