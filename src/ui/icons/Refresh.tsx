/*
 * Draws two curved arrows that chase each other: the second is the first turned by 180 degrees
 * about (12, 12).
 */
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Refresh(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline d="M19.9 10.8A8 8 0 0 0 6 6.7L4 9M4 4v5h5" />
      <Outline d="M4.1 13.2A8 8 0 0 0 18 17.3l2-2.3M20 20v-5h-5" />
    </IconSvg>
  );
}
