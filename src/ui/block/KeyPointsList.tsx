/*
 * Stacks one ticked line for each text, in the order given, with the text itself as React key.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import type { FontFamily } from '@/design-system/components/typography/Fonts';
import { KeyPoint } from './KeyPoint';

type KeyPointsListProps = {
  /** No text may stand twice. */
  keyPoints: string[];
  /**
   * When left out it reaches KeyPoint as undefined, so the default set there applies.
   */
  textFamily?: FontFamily;
  style?: StyleProp<ViewStyle>;
};

/** The selling points of an offer. */
export function KeyPointsList({ keyPoints, textFamily, style }: KeyPointsListProps) {
  return (
    <View style={[{ alignSelf: 'stretch', marginVertical: 24, paddingHorizontal: 24 }, style]}>
      {keyPoints.map((text) => (
        <KeyPoint key={text} text={text} textFamily={textFamily} />
      ))}
    </View>
  );
}
