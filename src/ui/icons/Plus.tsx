/*
 * Draws a ring with a plus in it, each arm reaching 4 from the centre.
 */
import { RING } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Plus(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={RING} />
      <Outline d="M12 8v8M8 12h8" />
    </IconSvg>
  );
}
