import { type DimensionValue, View } from 'react-native';
import Svg, { Line } from 'react-native-svg';

export type VerticalStepLineProps = {
  color: string;
  /** Both values draw dashes. */
  borderStyle?: 'dashed' | 'dotted';
  height?: DimensionValue;
};

export function VerticalStepLine({ color, borderStyle, height = '100%' }: VerticalStepLineProps) {
  if (!borderStyle) return <View style={{ width: 4, height, borderRadius: 2, backgroundColor: color }} />;
  return (
    <View style={{ width: 5, height }}>
      <Svg width="100%" height="100%">
        <Line x1={0} y1={0} x2={0} y2="100%" stroke={color} strokeWidth={7.5} strokeDasharray="5, 5" />
      </Svg>
    </View>
  );
}
