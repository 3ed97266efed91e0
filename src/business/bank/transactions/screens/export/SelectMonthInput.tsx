/*
 * Offers the months built by getExportMonths in a picker, while the chosen value lives with the
 * parent.
 */
import { useState } from 'react';
import { getExportMonths } from '@/business/bank/transactions/exportMonths';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { PickerField } from '@/ui/forms/PickerField';
import { Calendar } from '@/ui/icons/Calendar';

type SelectMonthInputProps = {
  /**
   * Matched by exact string against the items; without a match the first item is shown, but the
   * parent's value isn't changed.
   */
  month: string;
  /** When the account began. */
  minDate?: string;
  onValueChange: (month: string) => void;
};

export function SelectMonthInput({ month, minDate, onValueChange }: SelectMonthInputProps) {
  const { t } = useTranslation();
  // The initialiser runs on the first render alone, so a later minDate doesn't alter the list.
  const [months] = useState(() => getExportMonths(minDate));
  // Untouched, the field holds today's date, which lies in the newest month.
  const isChosen = months.some(({ value }) => value === month);
  return (
    <PickerField
      label={t('screens.exportCommon.monthToExport.inputLabel')}
      icon={<Calendar color={THEME.info[800]} />}
      items={months}
      value={isChosen ? month : months[0]?.value}
      onValueChange={onValueChange}
    />
  );
}
