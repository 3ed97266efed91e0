/*
 * Draws RING and a diagonal whose ends each lie 9 from the centre (12, 12).
 */
import { RING } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Forbidden(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d={RING} />
      <Outline d="M18.36 5.64 5.64 18.36" />
    </IconSvg>
  );
}
