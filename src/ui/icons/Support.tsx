/*
 * Draws two speech bubbles: the large one holds a question mark and stays open at its lower left,
 * where the small one with three dots stands.
 */
import { DOT, QUESTION_MARK } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Support(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={`M6 10.3A8 8 0 1 1 20.9 14l.6 3.75-3.5-.85a8 8 0 0 1-4.3 1.1M14 9.75${QUESTION_MARK}`} />
      <Outline d={`M3.1 19.75A4.75 4.75 0 1 1 5.5 21.5l-3.25.25zM4.75 17${DOT}M7 17${DOT}M9.25 17${DOT}`} />
    </IconSvg>
  );
}
