/*
 * Draws a rounded triangle with an exclamation mark: a stroke down to y 13.5 and a dot at 17.
 */
import { DOT } from './figures';
import { type IconProps, IconSvg } from './IconSvg';
import { Outline } from './Outline';

export function Warning(props: IconProps) {
  return (
    <IconSvg {...props}>
      <Outline
        d={`M10.1 4.6a2.2 2.2 0 0 1 3.8 0l7 12.6a2.2 2.2 0 0 1-1.9 3.3H5a2.2 2.2 0 0 1-1.9-3.3zM12 9v4.5M12 17${DOT}`}
      />
    </IconSvg>
  );
}
