/*
 * Draws EYE with a whole iris of radius 3 around (12, 12).
 */
import { EYE } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Eye(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={EYE} />
      <Outline d="M9 12a3 3 0 1 0 6 0a3 3 0 1 0-6 0z" />
    </IconSvg>
  );
}
