import { type DimensionValue, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

export type VerticalStepLineProps = {
  color: string;
  /** Both values draw dashes. */
  borderStyle?: 'dashed' | 'dotted';
  /** Without it the line is as long as what stands beside it. */
  height?: DimensionValue;
};

export function VerticalStepLine({ color, borderStyle, height }: VerticalStepLineProps) {
  // Not 100 %: on a phone that is the height of the whole screen.
  const length = height === undefined ? { flexGrow: 1 } : { height };
  if (!borderStyle) return <View style={[{ width: 4, borderRadius: 2, backgroundColor: color }, length]} />;
  return (
    <View style={[{ width: 5 }, length]}>
      <Svg width="100%" height="100%">
        <Line x1={0} y1={0} x2={0} y2="100%" stroke={color} strokeWidth={7.5} strokeDasharray="5, 5" />
      </Svg>
    </View>
  );
}
