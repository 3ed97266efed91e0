/*
 * Feeds fixed inputs to the pure rules for documents and compares the results: numbering, totals,
 * typed amounts, conversion to and from the server, and the customer search. No store or server
 * takes part; the clock and the time zone are set where a result depends on them. Amounts are
 * euros in the app and whole cents on the wire, which the two mapping tests check from either
 * side.
 */
import { computeDiscountAmount, computeTotals } from '@/business/invoice/computeTotals';
import type { DocumentItem } from '@/business/invoice/documentTypes';
import { findNextDocumentNumber } from '@/business/invoice/findNextDocumentNumber';
import { type DocumentReply, mapFromApi } from '@/business/invoice/mapFromApi';
import { mapToApi } from '@/business/invoice/mapToApi';
import { filterCustomers } from '@/business/invoice/screens/customers/filterCustomers';
import { transformValueToNumber } from '@/business/invoice/transformValueToNumber';
import { inTimeZone } from '@/testing/inTimeZone';

// Digits at the end count up and may grow longer (99 to 100), with leading zeros kept (0099 to
// 0100). In an ending with letters the carry runs leftwards, as in AZ to BA, but stops at the
// separator, and a full ending wraps round: Z9 gives A0.
test.each([
  [undefined, '2027-01'],
  ['', '2027-01'],
  ['2024-01', '2024-02'],
  ['2024-09', '2024-10'],
  ['F-0099', 'F-0100'],
  ['FA2024-0042', 'FA2024-0043'],
  ['2024-99', '2024-100'],
  ['DEV-AZ', 'DEV-BA'],
  ['ZZ', 'AA'],
  ['Z9', 'A0'],
  ['ABC', 'ABD'],
  ['inv-b9', 'inv-C0'],
  ['2024-1z', '2024-2A'],
  ['2024-', '2024-01'],
  ['A-0-9', 'A-0-10'],
  ['FAC_19', 'FAC_20'],
])('after the number %j comes %j', (last, next) => {
  // Months count from 0, so this is January 2027, the source of 2027-01 when there is no earlier
  // number.
  jest.useFakeTimers({ now: new Date(2027, 0, 1) });
  expect(findNextDocumentNumber(last)).toBe(next);
  jest.useRealTimers();
});

const line = (totalWithoutVAT: number, totalWithVAT: number) => ({ totalWithoutVAT, totalWithVAT });

// Rounding comes after the sum: 1.004 twice makes 2.008, hence 2.01, while lines rounded one by
// one would give 2.00.
test.each([
  [[], undefined, [0, 0, 0]],
  [[line(33.333, 39.9996)], 0.1, [30, 6, 36]],
  [[line(1.004, 1.2048), line(1.004, 1.2048)], undefined, [2.01, 0.4, 2.41]],
  [[line(100, 120), line(50, 55)], 0.1, [135, 22.5, 157.5]],
  [[line(100, 120)], 1, [0, 0, 0]],
  // Just under 40.315: in whole cents it would become 40.32.
  [[line(39.98, 39.98), line(0.335, 0.335)], 0, [40.31, 0, 40.31]],
  [[line(-0.001, -0.001)], 0, [0, 0, 0]],
])('the totals of %j with a discount of %s', (items, discountRate, [withoutVAT, VAT, withVAT]) => {
  const totals = { totalWithoutVAT: withoutVAT, totalVAT: VAT, totalWithVAT: withVAT };
  expect(computeTotals(items, discountRate)).toEqual(totals);
});

test('the discount is taken off without VAT, and no discount is a plain 0', () => {
  expect(computeDiscountAmount([line(100, 120), line(50, 55)], 0.1)).toBe(-15);
  // toBe tells 0 from -0, so a zero that was merely negated would fail here.
  expect(computeDiscountAmount([line(100, 120)])).toBe(0);
});

test.each([
  ['12,5', 12.5],
  [' -3.', -3],
  ['1e3', 1000],
  ['', 0],
  ['1,5,3', Number.NaN],
  ['0x10', Number.NaN],
  ['Infinity', Number.NaN],
  ['1e999', Number.NaN],
])('the typed text %j is %d', (text, value) => {
  expect(transformValueToNumber(text)).toBe(value);
});

describe('a document on its way', () => {
  const reply = {
    id: 'quote-1',
    type: 'ESTIMATE',
    status: 'DRAFT',
    createdAt: '2026-07-01T01:30:00.000Z',
    totalWithoutVAT: 12_345,
    totalVAT: 0,
    totalWithVAT: 12_345,
  } as DocumentReply;

  test('from the server gets its texts, its euros and what the server leaves out', () => {
    const amounts = { unitPriceWithoutVAT: 1999, totalWithoutVAT: 3998, totalVAT: 0, totalWithVAT: 3998 };
    const items = [{ name: 'Pose', quantity: 2, VATRate: null, ...amounts }];
    const [document] = mapFromApi([{ ...reply, discountRate: null, items }]);
    expect(document).toMatchObject({ dueDate: '', discountRate: 0, totalWithoutVAT: 123.45 });
    expect(document.items).toMatchObject([{ VATRate: 0, unitPriceWithoutVAT: 19.99, totalWithVAT: 39.98 }]);
    expect(document.items[0].id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  });

  // The reply is stamped 01:30 UTC on the first of July, so that Cayenne, three hours behind, is
  // still in June: day and month both have to follow the zone.
  describe.each([
    ['Europe/Paris', '01/07/2026 03:30:00', '07/2026'],
    ['America/Cayenne', '30/06/2026 22:30:00', '06/2026'],
  ])('in %s', (timeZone, createdAt, createdAtMonth) => {
    inTimeZone(timeZone);
    test('bears the date of that place', () => {
      expect(mapFromApi([reply])).toMatchObject([{ createdAt, createdAtMonth }]);
    });
  });

  // Halves go up towards the greater number: 12.5 becomes 13, but -12.5 becomes -12.
  test.each([
    [19.99, 1999],
    [0.125, 13],
    [-0.125, -12],
  ])('to the server prices %d € at %d cents', (unitPriceWithoutVAT, cents) => {
    // JSON has no NaN and would send null, so the rate has to become a number first.
    const item = { unitPriceWithoutVAT, VATRate: Number.NaN } as DocumentItem;
    expect(mapToApi({ items: [item] }).items).toMatchObject([{ unitPriceWithoutVAT: cents, VATRate: 0 }]);
  });
});

// One letter may differ, accents included: "dupomt" is one off, "duopnt" and "helene" are two off.
// Words must keep the order of the name.
test.each([
  ['', true],
  ['x', true],
  ['DUP', true],
  ['marie', true],
  ['dupomt', true],
  ['duopnt', false],
  ['Dupont Marie', false],
  ['marie dupont', true],
  ['marie d', true],
  ['hélene', true],
  ['helene', false],
])('a search for "%s" finds Marie Dupont Hélène: %s', (query, isFound) => {
  const customers = [{ id: '1', name: 'Marie Dupont Hélène' }];
  expect(filterCustomers(customers, query)).toEqual(isFound ? customers : []);
});
