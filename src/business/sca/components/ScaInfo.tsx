/*
 * Draws a bordered row with a title above a description on the left and, when there is one, an
 * amount on the right. `ScaInfoList` reuses the row and its props.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Amount } from '@/design-system/components/typography/Amount';
import { Typography } from '@/design-system/components/typography/Typography';

export type ScaInfoProps = {
  title: string;
  desc?: string;
  /**
   * Zero hides the amount just as undefined and NaN do, so a caller may pass on a number that it
   * couldn't read.
   */
  price?: number;
  /** The symbol. */
  currency?: string;
};

/** One fact about an operation, in a box. */
export function ScaInfo({
  style,
  title,
  desc = '',
  price,
  currency,
}: ScaInfoProps & { style?: StyleProp<ViewStyle> }) {
  // The caller's style comes last and wins, which lets `ScaInfoList` remove the border.
  return (
    <View
      style={[
        {
          flexDirection: 'row',
          alignItems: 'center',
          alignSelf: 'stretch',
          gap: scaleUsingWidth(12),
          paddingVertical: scaleUsingHeight(12),
          paddingHorizontal: scaleUsingWidth(16),
          borderWidth: 1,
          borderRadius: 8,
          borderColor: THEME.info[100],
        },
        style,
      ]}
    >
      <View style={{ flex: 1 }}>
        <Typography.Text text={title} family="MUKTA_BOLD" weight="H4" />
        <Typography.Text text={desc} family="MUKTA_REGULAR" weight="H5" color={THEME.info[400]} />
      </View>
      {price ? <Amount value={price} currency={currency} hasSign={false} /> : null}
    </View>
  );
}
