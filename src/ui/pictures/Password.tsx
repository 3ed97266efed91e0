/*
 * Draws an input field with three asterisks and a cursor, and two curved arrows that circle it,
 * one above and one below.
 */
import { Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/** A password has to be changed. */
export function Password(props: IconProps) {
  // The lower arrow is the upper one turned by half around the field's middle at 79,70: its corner
  // at 102,28 becomes 56,112. Change both, or the circle looks broken.
  return (
    <IconSvg viewBoxWidth={158} viewBoxHeight={133} {...props}>
      <Rect
        x="12"
        y="48"
        width="134"
        height="44"
        rx="14"
        fill={THEME.primary[90]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path
        d="M37 62v16M30 66l14 8M44 66l-14 8M67 62v16M60 66l14 8M74 66l-14 8M97 62v16M90 66l14 8M104 66l-14 8"
        stroke={THEME.info[800]}
        {...LINE}
        strokeWidth="4"
      />
      <Path d="M125 61v18" stroke={THEME.primary.default} {...LINE} />
      <Path
        d="M58 31a25 25 0 0 1 42-4M102 12v16H86M100 109a25 25 0 0 1-42 4M56 128v-16h16"
        stroke={THEME.primary.default}
        {...LINE}
      />
    </IconSvg>
  );
}
