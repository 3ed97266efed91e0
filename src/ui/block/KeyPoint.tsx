/*
 * Lays out a single line with a tick on the left and a text beside it, whose font family the
 * caller may change.
 */
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import type { FontFamily } from '@/design-system/components/typography/Fonts';
import { Text } from '@/design-system/components/typography/Text';
import { OkRounded } from '@/ui/icons/OkRounded';

type KeyPointProps = { text: string; textFamily?: FontFamily };

/** A text behind a tick. */
export function KeyPoint({ text, textFamily = 'MUKTA_BOLD' }: KeyPointProps) {
  // The text has flex: 1, so a long one wraps in the width left beside the tick instead of running
  // past the edge of the row.
  return (
    <View style={{ flexDirection: 'row', marginVertical: scaleUsingHeight(3) }}>
      <OkRounded
        color={THEME.primary.default}
        style={{ marginRight: scaleUsingWidth(8), marginBottom: scaleUsingHeight(4) }}
      />
      <Text
        text={text}
        family={textFamily}
        weight="H4"
        style={{ flex: 1, paddingTop: scaleUsingHeight(3), lineHeight: 22 }}
      />
    </View>
  );
}
