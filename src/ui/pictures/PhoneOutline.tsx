import { G, Path, Rect } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { LINE } from './line';

/** The phone in pictures of 158 x 133, on which the rest is drawn. `x` is the place of its left edge. */
export function PhoneOutline({ x = 46 }: { x?: number }) {
  return (
    <G transform={`translate(${x} 0)`} stroke={THEME.info[800]} {...LINE}>
      <Rect y="5" width="66" height="123" rx="13" fill={THEME.primary[90]} />
      <Path d="M26 115h14" />
    </G>
  );
}
