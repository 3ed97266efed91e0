/*
 * Draws a heart with a cross in it, inside the round frame.
 */
import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';
import { RoundPicture } from '@/ui/pictures/RoundPicture';

/** A heart with a cross. */
export function Healthcare(props: IconProps) {
  // The heart mirrors itself around x 52, where the cross is centred too, so move both together.
  return (
    <RoundPicture {...props}>
      <Path
        d="M52 84C32 70 22 58 22 45c0-10 7-17 16-17 6 0 11 3 14 8 3-5 8-8 14-8 9 0 16 7 16 17 0 13-10 25-30 39z"
        fill={THEME.danger[100]}
      />
      <Path d="M52 44v20M42 54h20" stroke={THEME.danger.default} />
    </RoundPicture>
  );
}
