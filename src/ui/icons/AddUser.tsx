/*
 * Draws a head of radius 3.5 around (15, 7.25), shoulders below it and a plus centred on (5, 9.5).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function AddUser(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M11.5 7.25a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0-7 0z" />
      <Outline d="M8 20c0-3.5 3.1-5.75 7-5.75s7 2.25 7 5.75" />
      <Outline d="M5 6.5v6M2 9.5h6" />
    </IconSvg>
  );
}
