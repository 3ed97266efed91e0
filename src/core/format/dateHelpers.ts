/*
 * Turns dates into labels, sorts and groups records by date, and compares dates with the device's
 * clock. What is shown as text goes through the French `dayjs`, so month names come out in French.
 * `groupDataByDate` orders with `sortByMostRecentDate` and lets its caller's `formatDates` decide
 * what shares a group. Nothing is kept between calls, but labels and comparisons read the clock
 * each time, so the same input can give another answer after midnight.
 */
import type { Dayjs } from 'dayjs';
import { dayjs } from '@/core/format/frenchDates';
import { t } from '@/core/texts/I18n';

const NIGHT_BEGINS = 18;
const NIGHT_ENDS = 4;

type DayLabel = { day: string; inputFormat?: string; outputFormat?: string };

/** Keeps the digits of each field in their order, so that a day written with hyphens reads as well. */
function readDay(day: string, format: string): Dayjs {
  const digits = day.replace(/\D/g, '');
  const fields = format.replace(/[^A-Za-z]/g, '');
  // A time after the day is cut off: "2024-03-05T10:30" read as YYYYMMDD leaves "20240305".
  return dayjs(digits.slice(0, fields.length), fields);
}

export function formatDayLabel({
  day,
  inputFormat = 'YYYYMMDD',
  outputFormat = 'DD/MM/YYYY',
}: DayLabel): string {
  const date = readDay(day, inputFormat);
  if (date.isSame(dayjs(), 'day')) return t('common.today');
  if (date.isSame(dayjs().subtract(1, 'day'), 'day')) return t('common.yesterday');
  return date.format(outputFormat);
}

type DateValue = string | number | Date;

export function sortByMostRecentDate(a: DateValue, b: DateValue): number {
  return new Date(b).getTime() - new Date(a).getTime();
}

type Grouping<Item> = { data: Item[]; dateKey: keyof Item; formatDates: (date: Dayjs) => string };

/** Newest first, one group for each title. */
export function groupDataByDate<Item>({ data, dateKey, formatDates }: Grouping<Item>) {
  const groups = new Map<string, Item[]>();
  const dateOf = (item: Item) => item[dateKey] as DateValue;
  // Sorts a copy, because `sort` would reorder the caller's own array.
  for (const item of [...data].sort((a, b) => sortByMostRecentDate(dateOf(a), dateOf(b)))) {
    const title = formatDates(dayjs(dateOf(item)));
    const group = groups.get(title);
    if (group) group.push(item);
    else groups.set(title, [item]);
  }
  // A Map keeps the order of insertion, so groups follow their newest item.
  return [...groups].map(([title, items]) => ({ title, data: items }));
}

/** The end of a key under `common.ordinal`. */
export function getOrdinal(value: number) {
  const ORDINALS = { 1: 'st', 21: 'st-th', 2: 'nd', 22: 'nd-th', 3: 'rd', 23: 'rd-th' } as const;
  return ORDINALS[value as keyof typeof ORDINALS] ?? 'th';
}

export function isNight(): boolean {
  const hour = new Date().getHours();
  // Joined by "or" since the night spans midnight: 18:00 to 3:59.
  return hour >= NIGHT_BEGINS || hour < NIGHT_ENDS;
}

export function isOlderThan(date: DateValue | Dayjs, days: number): boolean {
  // Strict: a date exactly `days` old isn't older yet.
  return dayjs(date).add(days, 'day').isBefore(dayjs());
}

export function createDateFromMoment(date: Dayjs): Date {
  return date.millisecond(0).toDate();
}

export function createMomentFromDate(date: Date): Dayjs {
  return dayjs(date);
}
