/*
 * Draws a round badge with a tick or a cross, which other pictures lay over their own shapes as
 * their last layer.
 */
import { Circle, G, Path } from 'react-native-svg';
import { THEME } from '@/core/brand/theme';
import { LINE } from './line';

export type Outcome = 'success' | 'error';

/** How it ended, at the lower right of a picture. */
export function OutcomeMark({ outcome, x = 118, y = 102 }: { outcome: Outcome; x?: number; y?: number }) {
  // Whatever is not 'success' gets the cross and the danger colour.
  const isSuccess = outcome === 'success';
  // Shapes are drawn around 0,0, so the translation sets the badge's centre.
  return (
    <G transform={`translate(${x} ${y})`}>
      <Circle
        r="21"
        fill={isSuccess ? THEME.success.default : THEME.danger.default}
        stroke={THEME.white}
        strokeWidth="5"
      />
      <Path d={isSuccess ? 'M-9 0l6 7 12-13' : 'M-7-7l14 14M7-7l-14 14'} stroke={THEME.white} {...LINE} />
    </G>
  );
}
