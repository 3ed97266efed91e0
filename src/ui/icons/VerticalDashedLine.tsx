import type { ColorValue } from 'react-native';
import Svg, { Line } from 'react-native-svg';

const WIDTH = 5;

type Props = { height: number; color?: ColorValue };

/** A dashed rule of `height` points: it keeps its width on every screen. */
export function VerticalDashedLine({ height, color }: Props) {
  return (
    <Svg width={WIDTH} height={height}>
      <Line
        x1={WIDTH / 2}
        y1={0}
        x2={WIDTH / 2}
        y2={height}
        stroke={color}
        strokeWidth={WIDTH}
        strokeDasharray="5, 5"
      />
    </Svg>
  );
}
