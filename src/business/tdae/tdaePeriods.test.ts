/*
 * Checks how periods and end dates read, and which date the charges are estimated for. The date
 * tests run in two time zones, since a written day must not shift with the phone's.
 */
import { estimateRecordDate, formatTdaeEndDate, formatTdaePeriod } from '@/business/tdae/tdaePeriods';
import { inTimeZone } from '@/testing/inTimeZone';

test.each([
  [{ periodicity: 'Quarterly', trimester: 1, year: 2025 }, '1er trimestre 2025'],
  [{ periodicity: 'Quarterly', trimester: 4, year: 2024 }, '4ème trimestre 2024'],
  [{ periodicity: 'Monthly', month: 12, trimester: 4, year: 2024 }, 'Décembre 2024'],
  [{ periodicity: 'Undefined', month: 12, year: 2024 }, ''],
  [undefined, ''],
] as const)('the period %j reads "%s"', (record, text) => {
  expect(formatTdaePeriod(record)).toBe(text);
});

// One zone is ahead of UTC, the other behind it, where midnight UTC still belongs to the day
// before.
describe.each(['Europe/Paris', 'America/Cayenne'])('the dates in %s', (timeZone) => {
  inTimeZone(timeZone);

  // A month gives the 15th of the previous one, across the year's end too. Without a start date,
  // trimester 3 begins in month 3 × 3 - 2 = 7.
  test.each([
    ['Monthly', '2024-03-01', '2024-02-15T12:00:00.000Z'],
    ['Monthly', '2024-03-31', '2024-02-15T12:00:00.000Z'],
    ['Monthly', '2024-01-01', '2023-12-15T12:00:00.000Z'],
    ['Quarterly', '2024-04-01', '2024-04-01T12:00:00.000Z'],
    ['Quarterly', undefined, '2024-07-01T12:00:00.000Z'],
  ] as const)('%s from %s: estimated with the rates of %s', (periodicity, startDate, date) => {
    expect(estimateRecordDate({ periodicity, startDate, year: 2024, trimester: 3 })).toBe(date);
  });

  test('the day until which to pay is the one written', () => {
    expect(formatTdaeEndDate('2024-04-30')).toBe('30/04/2024');
  });
});
