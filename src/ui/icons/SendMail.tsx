/*
 * Draws a paper plane flying right, with three speed lines behind it, the middle one the longest.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function SendMail(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M8.6 5.7a1 1 0 0 1 1.4-1.2l11 6.6a1 1 0 0 1 0 1.8l-11 6.6a1 1 0 0 1-1.4-1.2L10.75 12z" />
      <Outline d="M4.75 8.5h2M2.5 12h5M4.75 15.5h2" />
    </IconSvg>
  );
}
