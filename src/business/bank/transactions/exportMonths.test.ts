/*
 * Checks which months an export offers and how they are written, in a place east and one west of
 * Greenwich. Some moments lie so close to a month's end that the local month differs from the one
 * in UTC, so counting in local time would fail in one place or the other.
 */
import { getExportMonths, getMonthsBefore } from '@/business/bank/transactions/exportMonths';
import { inTimeZone } from '@/testing/inTimeZone';

const list = (minDate: string | undefined, now: string) =>
  getExportMonths(minDate, new Date(now)).map(({ label, value }) => `${label} ${value}`);

describe.each(['Europe/Paris', 'America/Martinique'])('in %s', (place) => {
  inTimeZone(place);

  test.each([
    [
      'the last minute of a month',
      '2024-01-15T10:00:00.000Z',
      '2024-03-31T23:59:00.000Z',
      ['Mars 2024 2024-03-01', 'Février 2024 2024-02-01', 'Janvier 2024 2024-01-01'],
    ],
    [
      'the first one of the next',
      '2024-03-31T23:59:00.000Z',
      '2024-04-01T00:01:00.000Z',
      ['Avril 2024 2024-04-01', 'Mars 2024 2024-03-01'],
    ],
    [
      'an account that the phone’s clock doesn’t know yet',
      '2024-03-02T00:00:00.000Z',
      '2024-03-01T12:00:00.000Z',
      [],
    ],
    ['no date', undefined, '2024-03-01T12:00:00.000Z', []],
  ])('the months of an account: %s', (_, minDate, now, expected) => {
    expect(list(minDate, now)).toEqual(expected);
  });

  test('three months before the last day of May is February', () => {
    // In Paris this moment is already 1 June, but in UTC it is still May, and three months back
    // gives 1 February. Keeping the day would ask for 31 February, which rolls over into March.
    const minDate = getMonthsBefore('2024-05-31T22:30:00.000Z', 3);
    expect(list(minDate, '2024-03-02T00:00:00.000Z')).toEqual([
      'Mars 2024 2024-03-01',
      'Février 2024 2024-02-01',
    ]);
  });
});
