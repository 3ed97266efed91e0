/*
 * Writes dates as French text through the shared `dayjs`; the current month gets a catalogue text
 * in place of its name.
 */
import type { Dayjs } from 'dayjs';
import { dayjs } from '@/core/format/frenchDates';
import { t } from '@/core/texts/I18n';

const MONTH_AND_YEAR = 'MMMM YYYY';

export function formatDateToMonth(date: Dayjs): string {
  return date.isSame(dayjs(), 'month') ? t('common.currentMonth') : date.format(MONTH_AND_YEAR);
}

/** `month` counts from 1. */
export function formatMonthNumberToString(month: number, year: number): string {
  // `Date` counts months from 0: 12 becomes 11, December.
  return dayjs(new Date(year, month - 1)).format(MONTH_AND_YEAR);
}

export const formatDateToCVV = (date: Date): string => dayjs(date).format('MM/YY');

export const formatDateToDDMMYYYY = (date: Date): string => dayjs(date).format('DD/MM/YYYY');
