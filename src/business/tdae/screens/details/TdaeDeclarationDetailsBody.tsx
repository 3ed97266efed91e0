/*
 * Shows a period's total and one line on its status, chosen by a chain of early returns in which
 * the first match wins.
 */
import { View } from 'react-native';
import { TDAERecordStatus, TDAEState } from '@/business/tdae/tdaeConstants';
import { getStatusTranslation, isDeclaredWithNullTotalAmount } from '@/business/tdae/tdaeRecordStatus';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { formatDayLabel } from '@/core/format/dateHelpers';
import { t } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';

const GROUP = 'screens.services.urssaf.declaration.details';

function describeStatus(record: TdaeRecord): string {
  const { status, state, endDate } = record;
  const isArchived = state === TDAEState.Archived;
  // Comes first, so a declaration of nothing reads as completed whatever its status, state or end
  // date.
  if (isDeclaredWithNullTotalAmount(record)) return t(`${GROUP}.declarationCompleted`);
  // The cases below speak of a deadline or a day of payment, so without an end date the general
  // wording is used.
  if (!endDate) return getStatusTranslation(record);
  const endDay = formatDayLabel({ day: endDate });
  if (status === TDAERecordStatus.Paid) {
    return isArchived ? `${t(`${GROUP}.paidOn`)} ${endDay}` : t(`${GROUP}.toBePaidOn`);
  }
  // With the status Declared, an archived period has expired, while one not archived falls through
  // to the last line and names the end day as its deadline.
  if (isArchived && status === TDAERecordStatus.Declared) return t(`${GROUP}.expired`);
  return `${t(`${GROUP}.toBePaidBefore`)} ${endDay}`;
}

/** The charges of a period, and what is to become of them. */
export function TdaeDeclarationDetailsBody({ tdaeRecord, color }: { tdaeRecord: TdaeRecord; color: string }) {
  // A missing total is shown as 0€.
  return (
    <View style={{ alignItems: 'center' }}>
      <Typography.Text
        text={`${tdaeRecord.totalAmount ?? 0}€`}
        family="MONTSERRAT_BOLD"
        weight="H1"
        color={color}
      />
      <Typography.Text
        text={describeStatus(tdaeRecord)}
        family="MUKTA_REGULAR"
        weight="H4"
        color={color}
        centered
      />
    </View>
  );
}
