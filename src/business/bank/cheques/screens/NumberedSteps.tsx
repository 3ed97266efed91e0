/*
 * Renders a list of texts as numbered rows, each with a round marker on the left and the text on
 * the right. The numbers come from the position in the list, so the order of the array is the
 * order shown. An empty list gives an empty view.
 */
import { View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';

/**
 * Worked out once, when the module loads. Half of it serves as the radius, which makes the marker
 * a circle.
 */
const MARKER = scaleUsingWidth(32);

/** What happens one after the other. A dotted line joins the numbers. */
export function NumberedSteps({ steps }: { steps: string[] }) {
  return (
    <View style={{ alignSelf: 'stretch' }}>
      {steps.map((text, index) => {
        // The last row gets neither a line nor a bottom margin: of four steps, index 3 is the last
        // and three lines are drawn.
        const isLast = index === steps.length - 1;
        // The text is the key, so two steps in one list must not read the same. The left column is
        // as high as the row, and the line fills what the marker leaves, with `minHeight` for
        // short texts.
        return (
          <View key={text} style={{ flexDirection: 'row', gap: scaleUsingWidth(16) }}>
            <View style={{ alignItems: 'center' }}>
              <View
                style={{
                  width: MARKER,
                  height: MARKER,
                  borderRadius: MARKER / 2,
                  alignItems: 'center',
                  justifyContent: 'center',
                  backgroundColor: THEME.primary[100],
                }}
              >
                <Typography.Text
                  text={`${index + 1}`}
                  family="MONTSERRAT_BOLD"
                  weight="H5"
                  color={THEME.primary.default}
                />
              </View>
              {!isLast && (
                <View
                  style={{
                    flex: 1,
                    minHeight: scaleUsingHeight(14),
                    marginVertical: 4,
                    borderLeftWidth: 2,
                    borderStyle: 'dotted',
                    borderColor: THEME.primary[200],
                  }}
                />
              )}
            </View>
            <Typography.Text
              text={text}
              family="MUKTA_REGULAR"
              weight="H4"
              style={{ flex: 1, marginTop: 4, marginBottom: scaleUsingHeight(isLast ? 0 : 12) }}
            />
          </View>
        );
      })}
    </View>
  );
}
