/*
 * Draws a magnifying glass with a question mark, moved to the centre of the glass at (10.75,
 * 10.75).
 */
import { LENS, QUESTION_MARK } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function SearchWithQuestionMark(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={LENS} />
      <Outline d={`M10.75 10.75${QUESTION_MARK}`} />
    </IconSvg>
  );
}
