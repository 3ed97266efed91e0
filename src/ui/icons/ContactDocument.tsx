/*
 * Draws a small person on PAGE, with a head of radius 1.75 around (12, 12.25) and shoulders below.
 */
import { PAGE } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function ContactDocument(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={PAGE} />
      <Outline d="M10.25 12.25a1.75 1.75 0 1 0 3.5 0a1.75 1.75 0 1 0-3.5 0zM8.5 18c.2-1.5 1.7-2.5 3.5-2.5s3.3 1 3.5 2.5" />
    </IconSvg>
  );
}
