/*
 * Draws a question mark in a rounded square, placed by the same move to (12, 12) as in
 * `QuestionCircle`.
 */
import { QUESTION_MARK, SQUARE } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function QuestionSquare(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={SQUARE} />
      <Outline d={`M12 12${QUESTION_MARK}`} />
    </IconSvg>
  );
}
