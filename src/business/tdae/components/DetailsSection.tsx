/*
 * Shows a label in bold with its value below in a larger, darker text; the value must come already
 * formatted, as it is drawn unchanged.
 */
import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';

type DetailsSectionProps = { label: string; value: string };

/** One fact about a declaration under its label. */
export function DetailsSection({ label, value }: DetailsSectionProps) {
  return (
    <View>
      <Typography.Text text={label} family="MUKTA_BOLD" weight="H6" color={THEME.info[400]} />
      <Typography.Text text={value} family="MUKTA_REGULAR" weight="H4" color={THEME.info[700]} />
    </View>
  );
}
