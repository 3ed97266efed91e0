/*
 * Draws a question mark in a ring. `QUESTION_MARK` is relative, so the move to (12, 12) centres
 * it.
 */
import { QUESTION_MARK, RING } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function QuestionCircle(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={RING} />
      <Outline d={`M12 12${QUESTION_MARK}`} />
    </IconSvg>
  );
}
