/*
 * Draws four frame corners around a document that is open between y 9 and 15, where the scan line
 * passes.
 */
import { SCAN_CORNERS } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Scanner(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={SCAN_CORNERS} />
      <Outline d="M7 9V8a1.5 1.5 0 0 1 1.5-1.5h7A1.5 1.5 0 0 1 17 8v1M7 15v1a1.5 1.5 0 0 0 1.5 1.5h7A1.5 1.5 0 0 0 17 16v-1M3 12h18" />
    </IconSvg>
  );
}
