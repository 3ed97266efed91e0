/*
 * Draws EYE with only the upper left half of the iris, crossed by a rising diagonal.
 */
import { EYE } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function ClosedEye(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={EYE} />
      <Outline d="M9.88 14.12a3 3 0 0 1 4.24-4.24" />
      <Outline d="M4 20 20 4" />
    </IconSvg>
  );
}
