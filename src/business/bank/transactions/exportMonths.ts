import { CustomError } from '@/core/errors/CustomError';
import { capitalize } from '@/core/format/capitalize';
import { formatMonthNumberToString } from '@/core/format/dateFormatters';

/** Months of exports are the server's, counted in UTC: west of Greenwich the phone's own month begins later. */
const startOfMonth = (date: Date, months = 0) =>
  new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + months));

/** The start of each month that the time between two moments touches, oldest first. */
export function getMonthsSince(min: Date, max: Date): Date[] {
  if (max < min) {
    throw new CustomError({
      message: '[getMonthsSince] minDate is past maxDate',
      data: { minDate: min.toISOString(), maxDate: max.toISOString() },
    });
  }
  const months: Date[] = [];
  for (let month = startOfMonth(min); month < max; month = startOfMonth(month, 1)) months.push(month);
  return months;
}

export const toDay = (date: Date): string => date.toISOString().slice(0, 'YYYY-MM-DD'.length);

/** What a field offers, newest month first. */
export function getExportMonths(minDate?: string, now = new Date()) {
  const min = new Date(minDate ?? Number.NaN);
  // An account may seem to be made tomorrow: a phone's clock can be wrong.
  if (Number.isNaN(min.getTime()) || now < min) return [];
  return getMonthsSince(min, now)
    .reverse()
    .map((month) => ({
      value: toDay(month),
      label: capitalize(formatMonthNumberToString(month.getUTCMonth() + 1, month.getUTCFullYear())),
    }));
}

/** So far back an account of another bank has transactions, when nobody knows its first one. */
export const getMonthsBefore = (date: string, months: number): string =>
  startOfMonth(new Date(date), -months).toISOString();
