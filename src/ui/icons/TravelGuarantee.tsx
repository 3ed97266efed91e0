/*
 * Draws a globe with two coastlines; its ring stays open at the lower right, where the small card
 * lies.
 */
import { SMALL_CARD } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function TravelGuarantee(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M20.95 11A9 9 0 1 0 11 20.95" />
      <Outline d="M4.6 7H8l2.25 2-1 3-3 .5L5 15.5l-1.2.2M14.5 3.4l-1.25 2.85L15 8.5h5.2" />
      <Outline d={`M14.25 15${SMALL_CARD}`} />
    </IconSvg>
  );
}
