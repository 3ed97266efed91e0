/*
 * Draws the three figures of `Prelevement`, moved together by 2.25 to the left and up: the tip of
 * the roof goes from (12, 3) to (9.75, 0.75).
 */
import { G } from 'react-native-svg';
import { ARROW_INTO_BANK, BANK_RIGHT_HALF, BANK_ROOF } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function TransferLimit(props: IconProps) {
  return (
    <IconSvg {...props}>
      <G transform="translate(-2.25 -2.25)">
        <Outline d={BANK_ROOF} />
        <Outline d={BANK_RIGHT_HALF} />
        <Outline d={ARROW_INTO_BANK} />
      </G>
    </IconSvg>
  );
}
