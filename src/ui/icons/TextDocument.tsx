/*
 * Draws a folded page with three lines of text, the last one shorter.
 */
import { PAGE } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function TextDocument(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={PAGE} />
      <Outline d="M8.5 11h7M8.5 14.25h7M8.5 17.5h3" />
    </IconSvg>
  );
}
