/*
 * Draws a keypad with a display above nine round keys; the display holds three dots for a code
 * typed in.
 */
import { Circle, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { type IconProps, IconSvg } from '@/ui/icons/IconSvg';
import { LINE } from './line';

/**
 * Centres of the keys, worked out once on load: row 1, column 2 gives x 24 + 42 = 66 and y 67 + 20
 * = 87. The middle column is at 45, half the canvas's width.
 */
const DOTS = [0, 1, 2].flatMap((row) =>
  [0, 1, 2].map((column) => ({ x: 24 + 21 * column, y: 67 + 20 * row })),
);

/** A code that only the user knows. */
export function SecretCode(props: IconProps) {
  // Both coordinates go into the key, since x repeats in every row.
  return (
    <IconSvg viewBoxWidth={90} viewBoxHeight={130} {...props}>
      <Rect
        x="3"
        y="3"
        width="84"
        height="124"
        rx="14"
        fill={THEME.primary[90]}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Rect
        x="16"
        y="18"
        width="58"
        height="27"
        rx="7"
        fill={THEME.white}
        stroke={THEME.info[800]}
        {...LINE}
      />
      <Path d="M29 31.5v0M45 31.5v0M61 31.5v0" stroke={THEME.primary.default} {...LINE} strokeWidth="8" />
      {DOTS.map(({ x, y }) => (
        <Circle key={`${x}-${y}`} cx={x} cy={y} r="6" fill={THEME.info[800]} />
      ))}
    </IconSvg>
  );
}
