/*
 * Draws a banknote above a stack of coins, inside the shared round frame.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';
import { RoundPicture } from '@/ui/pictures/RoundPicture';

/** Notes and coins. */
export function Credit(props: IconProps) {
  // The stack's outline holds only the far edge of the top coin, so the last path adds the near
  // edge from 54 to 82.
  return (
    <RoundPicture {...props}>
      <Rect x="20" y="30" width="58" height="34" rx="5" fill={THEME.success[100]} />
      <Circle cx="49" cy="47" r="8" fill={THEME.white} />
      <Path d="M30 47v.1M68 47v.1" />
      <Path d="M54 72c0-4 6-7 14-7s14 3 14 7v8c0 4-6 7-14 7s-14-3-14-7z" fill={THEME.warning[100]} />
      <Path d="M54 72c0 4 6 7 14 7s14-3 14-7" />
    </RoundPicture>
  );
}
