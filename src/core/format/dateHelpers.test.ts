/*
 * Checks the date helpers and formatters, then several small text formatters, with the clock held
 * at noon on 31 March 2027 so that "today" and "current month" are fixed. Fake time is set before
 * each test and given back after it; the night test moves the clock itself.
 */
import { capitalize } from '@/core/format/capitalize';
import {
  formatDateToCVV,
  formatDateToDDMMYYYY,
  formatDateToMonth,
  formatMonthNumberToString,
} from '@/core/format/dateFormatters';
import {
  createDateFromMoment,
  createMomentFromDate,
  formatDayLabel,
  getOrdinal,
  groupDataByDate,
  isNight,
  isOlderThan,
} from '@/core/format/dateHelpers';
import { formatIBAN } from '@/core/format/formatIBAN';
import { formatPhoneNumber } from '@/core/format/formatPhoneNumber';
import { dayjs } from '@/core/format/frenchDates';
import { isValidHttpUrl } from '@/core/format/isValidHttpUrl';

/**
 * Month 2 is March, as `Date` counts from 0.
 */
const NOW = new Date(2027, 2, 31, 12);

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
});
afterEach(() => {
  jest.useRealTimers();
});

// The days come in compact, dashed, full ISO and custom form. The third keeps its date as written,
// though 23:30 UTC on 1 February is already the 2nd in Paris.
test.each([
  [{ day: '20270331' }, "Aujourd'hui"],
  [{ day: '2027-03-30' }, 'Hier'],
  [{ day: '2027-02-01T23:30:00Z' }, '01/02/2027'],
  [{ day: '01/02/2027', inputFormat: 'DD/MM/YYYY', outputFormat: 'D MMMM' }, '1 février'],
])('the label of the day %j', (day, label) => {
  expect(formatDayLabel(day)).toBe(label);
});

test('months and days in French', () => {
  expect(formatDateToMonth(dayjs('2027-02-15'))).toBe('février 2027');
  // March again, but of another year, so it doesn't count as the current month.
  expect(formatDateToMonth(dayjs('2026-03-15'))).toBe('mars 2026');
  expect(formatMonthNumberToString(12, 2026)).toBe('décembre 2026');
  expect(formatDateToCVV(new Date(2029, 0, 5))).toBe('01/29');
  expect(formatDateToDDMMYYYY(new Date(2029, 0, 5))).toBe('05/01/2029');
});

test('records are grouped newest first, equal dates in their order', () => {
  const data = [
    { id: 1, date: '2027-01-05' },
    { id: 2, date: '2027-02-20' },
    { id: 3, date: '2027-01-05' },
    { id: 4, date: '2027-01-30' },
  ];
  const groups = groupDataByDate({ data, dateKey: 'date', formatDates: (date) => date.format('MMMM') });
  // Within January, the 30th comes first, then 1 and 3, which share the 5th and keep their input
  // order.
  expect(groups.map(({ title, data: items }) => [title, items.map(({ id }) => id)])).toEqual([
    ['février', [2]],
    ['janvier', [4, 1, 3]],
  ]);
  // The caller's array must not be sorted in place: its first record is still 1.
  expect(data[0].id).toBe(1);
});

test('night, age and instants', () => {
  const isNightAt = (hours: number, minutes: number) => {
    jest.setSystemTime(new Date(2027, 2, 31, hours, minutes));
    return isNight();
  };
  // Night runs from 18:00 up to, but not including, 4:00.
  expect([isNightAt(3, 59), isNightAt(4, 0), isNightAt(17, 59), isNightAt(18, 0)]).toEqual([
    true,
    false,
    false,
    true,
  ]);
  // The last call left the clock at 18:00; the following checks start from noon again.
  jest.setSystemTime(NOW);
  // The limit is strict: exactly 30 days is not yet older than 30.
  expect([29, 30, 31].map((days) => isOlderThan(dayjs().subtract(days, 'day'), 30))).toEqual([
    false,
    false,
    true,
  ]);
  const instant = new Date(2027, 2, 31, 12, 30, 15, 250);
  // The round trip keeps whole seconds; the 250 milliseconds are lost.
  expect(createDateFromMoment(createMomentFromDate(instant))).toEqual(new Date(2027, 2, 31, 12, 30, 15));
});

test('ordinals, IBANs, phone numbers and small texts', () => {
  // 11, 12 and 13 take "th" in spite of their last digits.
  expect([1, 2, 3, 4, 11, 12, 13, 21, 22, 23, 31].map(getOrdinal)).toEqual(
    'st nd rd th th th th st-th nd-th rd-th th'.split(' '),
  );
  expect(formatIBAN('FR7630006000011234567890189')).toBe('FR76 3000 6000 0112 3456 7890 189');
  // A full IBAN of 27 characters has seven groups and six spaces; those six remain when the later
  // groups are empty.
  expect(formatIBAN('FR76')).toBe('FR76      ');
  // The French number is grouped with no-break spaces, so it can't wrap; one with another country
  // code stays as it is.
  expect(['+33612345678', '+262692123456', ''].map(formatPhoneNumber)).toEqual([
    '+33\u00a06\u00a012\u00a034\u00a056\u00a078',
    '+262692123456',
    '',
  ]);
  expect([capitalize('été'), capitalize('')]).toEqual(['Été', '']);
  expect(['https://a.example/x', 'zelto://tavix', 'logo.png', ''].map(isValidHttpUrl)).toEqual([
    true,
    false,
    false,
    false,
  ]);
});
