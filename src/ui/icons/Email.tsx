/*
 * Draws CARD with an envelope flap; the viewBox is 24 by 25, so the icon is slightly taller than
 * wide.
 */
import { CARD } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Email(props: IconProps) {
  return (
    <IconSvg viewBoxWidth={24} viewBoxHeight={25} {...props}>
      <Outline d={`M5.5 5.5${CARD}`} />
      <Outline d="M3.5 7.75l7 5.25a2.5 2.5 0 0 0 3 0l7-5.25" />
    </IconSvg>
  );
}
