/*
 * Draws a bill with a zigzag lower edge and three lines, the last half as long as the others.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Invoices(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M5 20.5v-15A2.5 2.5 0 0 1 7.5 3h9A2.5 2.5 0 0 1 19 5.5v15l-2.33-1.75-2.34 1.75L12 18.75 9.67 20.5l-2.34-1.75z" />
      <Outline d="M8.5 7.5h7M8.5 11h7M8.5 14.5h3.5" />
    </IconSvg>
  );
}
