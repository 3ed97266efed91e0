/*
 * Draws a bin as one filled Path, whose lines are shapes 1.5 wide instead of strokes. The path
 * needs its own `fill`, since the root sets `none`; `currentColor` makes it follow the root's
 * `color`.
 */
import { Path } from 'react-native-svg';
import { type IconProps, IconSvg } from './IconSvg';

export function DeleteTrash(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Path
        fill="currentColor"
        d="M3.75 5.25h16.5a.75.75 0 0 1 0 1.5H3.75a.75.75 0 0 1 0-1.5zM8.25 6V4.5a2.25 2.25 0 0 1 2.25-2.25h3a2.25 2.25 0 0 1 2.25 2.25V6h-1.5V4.5a.75.75 0 0 0-.75-.75h-3a.75.75 0 0 0-.75.75V6zM4.75 6h1.5v12a2.25 2.25 0 0 0 2.25 2.25h7A2.25 2.25 0 0 0 17.75 18V6h1.5v12a3.75 3.75 0 0 1-3.75 3.75h-7A3.75 3.75 0 0 1 4.75 18zM8.25 10.75a.75.75 0 0 1 1.5 0v5.5a.75.75 0 0 1-1.5 0zM11.25 10.75a.75.75 0 0 1 1.5 0v5.5a.75.75 0 0 1-1.5 0zM14.25 10.75a.75.75 0 0 1 1.5 0v5.5a.75.75 0 0 1-1.5 0z"
      />
    </IconSvg>
  );
}
