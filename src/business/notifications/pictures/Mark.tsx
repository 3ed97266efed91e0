/*
 * Draws a disc with a white sign on it, taking colour and path from one table by `kind`. With half
 * its rim the disc reaches 55 + 12.5 + 1.5 = 69, so it just fits the pictures' view box of 70.
 */
import { Circle, G, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';

/**
 * The shapes are drawn around the disc's centre at 55, 55. The `kind` prop takes its values from
 * these keys.
 */
const MARKS = {
  done: { color: THEME.success.default, shape: 'M49.5 55l4 4 7-8' },
  locked: { color: THEME.danger.default, shape: 'M51 55h8v6h-8zM52.5 55v-2.5a2.5 2.5 0 0 1 5 0v2.5' },
  added: { color: THEME.primary.default, shape: 'M55 49v12M49 55h12' },
};

/** A disc in the lower right corner of a picture, which tells what happened. */
export function Mark({ kind }: { kind: keyof typeof MARKS }) {
  const { color, shape } = MARKS[kind];
  return (
    <G>
      <Circle cx="55" cy="55" r="12.5" fill={color} stroke={THEME.white} strokeWidth="3" />
      <Path d={shape} stroke={THEME.white} strokeWidth="2.5" strokeLinecap="round" strokeLinejoin="round" />
    </G>
  );
}
