/*
 * Draws two nested arches, of radius 5 and 2.5, and a middle line inside SCAN_CORNERS.
 */
import { SCAN_CORNERS } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Fingerprint(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={SCAN_CORNERS} />
      <Outline d="M7 14.5v-2.75a5 5 0 0 1 10 0v2.75M9.5 17v-5.25a2.5 2.5 0 0 1 5 0V17M12 12v5.5" />
    </IconSvg>
  );
}
