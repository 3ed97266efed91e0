/*
 * Draws a telephone handset as one closed outline; its grip lies between an inner arc of radius 13
 * and an outer one of 17.
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Phone(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M5.5 3.5h2.2a2 2 0 0 1 1.95 1.55l.6 2.7a2 2 0 0 1-.55 1.85l-1.3 1.3a13 13 0 0 0 4.7 4.7l1.3-1.3a2 2 0 0 1 1.85-.55l2.7.6a2 2 0 0 1 1.55 1.95v2.2a2 2 0 0 1-2.15 2A17 17 0 0 1 3.5 5.65a2 2 0 0 1 2-2.15z" />
    </IconSvg>
  );
}
