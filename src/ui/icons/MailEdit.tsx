/*
 * Draws an envelope left open at its lower right, where the pencil stands with its point at (11.5,
 * 21).
 */
import { PENCIL } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function MailEdit(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M8.5 18h-3A2.5 2.5 0 0 1 3 15.5v-9A2.5 2.5 0 0 1 5.5 4h13A2.5 2.5 0 0 1 21 6.5v1" />
      <Outline d="M3.5 6.25l7 5.25a2.5 2.5 0 0 0 3 0l3-2.25" />
      <Outline d={`M11.5 21${PENCIL}`} />
    </IconSvg>
  );
}
