/*
 * Draws three lines of writing on PAGE, the first 2.5 long and the others 7.
 */
import { PAGE } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function DocumentText(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={PAGE} />
      <Outline d="M8.5 10.5h2.5M8.5 14h7M8.5 17.5h7" />
    </IconSvg>
  );
}
