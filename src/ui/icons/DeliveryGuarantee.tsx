/*
 * Draws a parcel left open at its lower right for BADGE; the tick's move is relative and counts
 * from where BADGE ends.
 */
import { BADGE } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function DeliveryGuarantee(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M3 8.5l2.1-4.2A2.3 2.3 0 0 1 7.2 3h9.6a2.3 2.3 0 0 1 2.1 1.3L21 8.5v2.25M3 8.5V18a2.5 2.5 0 0 0 2.5 2.5h5.25M3 8.5h18M12 3v5.5M6.5 16.5H9" />
      <Outline d={`M17.25 17.25${BADGE}m-2 .1 1.4 1.4 2.6-2.7`} />
    </IconSvg>
  );
}
