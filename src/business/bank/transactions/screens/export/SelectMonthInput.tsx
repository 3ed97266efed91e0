import { useState } from 'react';
import { View } from 'react-native';
import { getExportMonths } from '@/business/bank/transactions/exportMonths';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Fonts } from '@/design-system/components/typography/Fonts';
import { FieldLabel } from '@/ui/forms/FieldLabel';
import { FieldWrapper } from '@/ui/forms/FieldWrapper';
import { PICKER_HEIGHT, Picker } from '@/ui/forms/Picker';
import { Calendar } from '@/ui/icons/Calendar';

const TEXT = {
  color: THEME.info[800],
  fontFamily: Fonts.FAMILIES.MUKTA_REGULAR,
  fontSize: Fonts.SIZES.H4,
  paddingTop: scaleUsingHeight(12),
  paddingLeft: scaleUsingWidth(45),
  paddingRight: scaleUsingWidth(36),
};

type SelectMonthInputProps = {
  month: string;
  /** When the account began. */
  minDate?: string;
  onValueChange: (month: string) => void;
};

export function SelectMonthInput({ month, minDate, onValueChange }: SelectMonthInputProps) {
  const { t } = useTranslation();
  const [months] = useState(() => getExportMonths(minDate));
  // Untouched, the field holds today's date, which lies in the newest month.
  const isChosen = months.some(({ value }) => value === month);
  return (
    <FieldWrapper>
      <FieldLabel value={month} withIcon>
        {t('screens.exportCommon.monthToExport.inputLabel')}
      </FieldLabel>
      <Picker
        items={months}
        value={isChosen ? month : months[0]?.value}
        onValueChange={onValueChange}
        inputAndroidStyle={TEXT}
        inputIOSStyle={TEXT}
      />
      <View
        style={{
          position: 'absolute',
          top: 4,
          left: 0,
          width: scaleUsingWidth(42),
          height: PICKER_HEIGHT,
          alignItems: 'center',
          justifyContent: 'center',
          pointerEvents: 'none',
        }}
      >
        <Calendar color={THEME.info[800]} />
      </View>
    </FieldWrapper>
  );
}
