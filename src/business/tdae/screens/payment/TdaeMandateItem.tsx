/*
 * Draws one mandate as a radio button, with the bank's name above the formatted IBAN. It keeps no
 * state: the parent says whether it is selected, and decides what a press does.
 */
import { View } from 'react-native';
import type { TdaeMandate } from '@/business/tdae/tdaeTypes';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { formatIBAN } from '@/core/format/formatIBAN';
import { TouchableScale } from '@/design-system/components/buttons/TouchableScale';
import { Typography } from '@/design-system/components/typography/Typography';
import { RadioMark } from '@/ui/forms/RadioMark';

/**
 * Takes the whole mandate, so that a list can spread its entries into it; just the bank's name and
 * the IBAN are drawn.
 */
type TdaeMandateItemProps = TdaeMandate & { isSelected: boolean; onPress: () => void };

export function TdaeMandateItem({ bankName, iban, isSelected, onPress }: TdaeMandateItemProps) {
  return (
    <TouchableScale
      role="radio"
      aria-checked={isSelected}
      onPress={onPress}
      style={{ flexDirection: 'row', alignItems: 'center', gap: scaleUsingWidth(12) }}
    >
      <RadioMark isFilled={isSelected} />
      <View style={{ flex: 1 }}>
        <Typography.Text text={bankName} family="MUKTA_BOLD" weight="H6" color={THEME.info[400]} />
        <Typography.Text text={formatIBAN(iban)} family="MUKTA_REGULAR" weight="H4" />
      </View>
    </TouchableScale>
  );
}
