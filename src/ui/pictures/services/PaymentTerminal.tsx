/*
 * Draws a payment terminal with a card standing out of its top.
 */
import { Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import type { IconProps } from '@/ui/icons/IconSvg';
import { RoundPicture } from '@/ui/pictures/RoundPicture';

/** A small terminal with a card in it. */
export function PaymentTerminal(props: IconProps) {
  // The card reaches down to 40 and the terminal starts at 32, so the later terminal hides 8 units
  // and the card looks inserted. The sixth key is apart for its green.
  return (
    <RoundPicture {...props}>
      <Rect x="38" y="14" width="28" height="26" rx="4" fill={THEME.primary.default} />
      <Path d="M38 23h28" stroke={THEME.white} />
      <Rect x="30" y="32" width="44" height="56" rx="8" fill={THEME.white} />
      <Rect x="38" y="41" width="28" height="14" rx="3" fill={THEME.success[100]} />
      <Path d="M41 66v.1M52 66v.1M63 66v.1M41 77v.1M52 77v.1" />
      <Path d="M63 77v.1" stroke={THEME.success.default} />
    </RoundPicture>
  );
}
