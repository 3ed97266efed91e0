/*
 * Draws a plug with its pins up and its cord hanging down, three strokes above it, and a warning
 * triangle with an exclamation mark at the lower right.
 */
import { Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A bank's connection is lost and has to be renewed. */
export function PlugWarning(props: IconProps) {
  // The cord starts at y 90 while the plug reaches down to 92; painted first, the cord has its end
  // hidden under the plug.
  return (
    <IconSvg viewBoxWidth={159} viewBoxHeight={133} {...props}>
      <Path d="M79 90v14c0 14-30 4-30 22" stroke={THEME.primary.default} {...LINE} />
      <Path d="M51 46h56v18a28 28 0 0 1-56 0Z" fill={THEME.primary[90]} stroke={THEME.info[800]} {...LINE} />
      <Path d="M66 46V27M92 46V27" stroke={THEME.info[800]} {...LINE} />
      <Path d="M45 20l-9-9M79 14V3M113 20l9-9" stroke={THEME.warning.default} {...LINE} />
      <Path
        d="M121 77l24 41H97Z"
        fill={THEME.warning.default}
        stroke={THEME.white}
        {...LINE}
        strokeWidth="6"
      />
      <Path d="M121 92v11M121 110v.5" stroke={THEME.white} {...LINE} strokeWidth="4.5" />
    </IconSvg>
  );
}
