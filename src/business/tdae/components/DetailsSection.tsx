import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { Text } from '@/design-system/components/typography/Text';

type DetailsSectionProps = { label: string; value: string };

/** One fact about a declaration under its label. */
export function DetailsSection({ label, value }: DetailsSectionProps) {
  return (
    <View>
      <Text text={label} family="MUKTA_BOLD" weight="H6" color={THEME.info[400]} />
      <Text text={value} family="MUKTA_REGULAR" weight="H4" color={THEME.info[700]} />
    </View>
  );
}
