import { TDAEPeriodicity } from '@/business/tdae/tdaeConstants';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { capitalize } from '@/core/format/capitalize';
import { formatMonthNumberToString } from '@/core/format/dateFormatters';
import { getOrdinal } from '@/core/format/dateHelpers';
import { dayjs } from '@/core/format/frenchDates';
import { t } from '@/core/texts/I18n';

type Period = Pick<TdaeRecord, 'periodicity' | 'trimester' | 'year' | 'month'>;

/** What a text may say of a period. `ordinal` is the end of a key under `common.ordinal`. */
export function extractTdaePeriod({ periodicity, trimester, year, month }: Period) {
  return {
    trimester: periodicity === TDAEPeriodicity.Quarterly && trimester,
    ordinal: getOrdinal(trimester ?? 0),
    year,
    month: periodicity === TDAEPeriodicity.Monthly && month ? formatMonthNumberToString(month, year) : '',
  };
}

/** "2ème trimestre 2027" or "Mars 2027". */
export function formatTdaePeriod(record?: Period): string {
  if (!record) return '';
  const { trimester, ordinal, year, month } = extractTdaePeriod(record);
  if (!trimester) return capitalize(month);
  const quarter = t('screens.services.urssaf.home.timeline.header.quarter');
  return `${trimester}${t(`common.ordinal.${ordinal}`)} ${quarter} ${year}`;
}

export const formatTdaeEndDate = (date: string): string => dayjs(date).format('DD/MM/YYYY');

/** The date whose rates the charges are estimated with: the day as written, whatever the phone's time zone is. */
export function estimateRecordDate(record: Period & Pick<TdaeRecord, 'startDate'>): string {
  const { periodicity, startDate, trimester = 1 } = record;
  const [year, month, day] = startDate?.split('-').map(Number) ?? [
    record.year,
    record.month ?? 3 * trimester - 2,
    1,
  ];
  // A month is estimated in the middle of the one before.
  const noon =
    periodicity === TDAEPeriodicity.Monthly
      ? Date.UTC(year, month - 2, 15, 12)
      : Date.UTC(year, month - 1, day, 12);
  return new Date(noon).toISOString();
}
