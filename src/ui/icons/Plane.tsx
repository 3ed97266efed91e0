/*
 * Draws an aeroplane that points to the upper right. Its path is written nose up, and the group
 * turns it 45 degrees clockwise about the centre.
 */
import { G } from 'react-native-svg';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Plane(props: IconProps) {
  return (
    <IconSvg {...props}>
      <G transform="rotate(45 12 12)">
        <Outline d="M12 1.5c-1 0-1.6 1.2-1.6 2.7v4.3L3 13.5v2.2l7.4-2v4.8l-2.6 2v1.7l4.2-1 4.2 1v-1.7l-2.6-2v-4.8l7.4 2v-2.2l-7.4-5V4.2c0-1.5-.6-2.7-1.6-2.7z" />
      </G>
    </IconSvg>
  );
}
