/*
 * Pins down how the document forms read what is typed and what they offer: discounts, lines with
 * and without VAT, the statuses and options of a document, and the numbering sent at validation.
 * The cases are tables of input and expected result, and call the forms' functions without drawing
 * a screen.
 */
import { dayjs } from '@/core/format/frenchDates';
import { inTimeZone } from '@/testing/inTimeZone';
import { buildLine, getLineSchema, type LineValues, readLine } from './editor/lineForm';
import { readDiscountRate } from './editor/readDiscountRate';
import { getDocumentOptions, getStatusChoices } from './summary/documentChoices';
import { buildValidation, isNumberingValid } from './validation/numbering';

// A percentage becomes a fraction, with comma or point: "10,5" gives 0.105. Nothing typed means no
// discount, 0, whereas undefined marks text that can't be used: above 100, below 0 or not a
// number.
test.each([
  ['10', 0.1],
  ['10,5', 0.105],
  ['10.5', 0.105],
  ['7', 0.07],
  ['100', 1],
  ['', 0],
  ['100,5', undefined],
  ['-1', undefined],
  ['dix', undefined],
])('a discount of "%s" %% is the rate %s', (text, rate) => {
  // toBe compares exactly, so a rate with a rounding error in its last digits would fail.
  expect(readDiscountRate(text)).toBe(rate);
});

/**
 * Can be saved without VAT, but not with it, as the rate is empty. The cases below replace single
 * fields.
 */
const LINE: LineValues = {
  name: 'Pose',
  description: '',
  quantity: '2',
  unitPriceWithoutVAT: '50',
  unit: '',
  VATRate: '',
};

describe('a line', () => {
  // An empty rate matters just where VAT is charged, but an unreadable one such as "5,5 %" is
  // refused in both cases. A quantity may be 0 but not negative; a price may be negative, and may
  // have spaces between its digits or after them.
  test.each<[Partial<LineValues>, withVAT: boolean, withoutVAT: boolean]>([
    [{ VATRate: '20' }, true, true],
    [{ VATRate: '' }, false, true],
    [{ VATRate: '5,5' }, true, true],
    [{ VATRate: '5,5 %' }, false, false],
    [{ VATRate: '20', name: '' }, false, false],
    [{ VATRate: '20', quantity: '1,5' }, true, true],
    [{ VATRate: '20', quantity: '0' }, true, true],
    [{ VATRate: '20', quantity: '-1' }, false, false],
    [{ VATRate: '20', quantity: ' ' }, false, false],
    [{ VATRate: '20', unitPriceWithoutVAT: '-10' }, true, true],
    [{ VATRate: '20', unitPriceWithoutVAT: '1 200,50 ' }, true, true],
    [{ VATRate: '20', unitPriceWithoutVAT: ' ' }, false, false],
    [{ VATRate: '20', unitPriceWithoutVAT: '10 €' }, false, false],
  ])('with %j can be saved with VAT: %s, without: %s', (values, withVAT, withoutVAT) => {
    const line = { ...LINE, ...values };
    expect(getLineSchema(true).isValidSync(line)).toBe(withVAT);
    expect(getLineSchema(false).isValidSync(line)).toBe(withoutVAT);
  });

  // The first case: 2 × 50 is 100, 20 % of it is 20, together 120. In the last, 0,005 is rounded
  // to 0.01 before it is multiplied, which gives 10 for 1000 copies and not 5. Fields that a case
  // doesn't list aren't compared.
  test.each([
    ['2', '50', '20', { quantity: 2, VATRate: 0.2, totalWithoutVAT: 100, totalVAT: 20, totalWithVAT: 120 }],
    ['2', '50', '', { VATRate: 0, totalWithoutVAT: 100, totalVAT: 0, totalWithVAT: 100 }],
    ['1,5', '-10', '5.5', { quantity: 1.5, VATRate: 0.055, totalWithoutVAT: -15 }],
    ['2', '1 200,50', '', { unitPriceWithoutVAT: 1200.5, totalWithoutVAT: 2401 }],
    ['0', '50', '20', { quantity: 0, totalWithoutVAT: 0, totalVAT: 0, totalWithVAT: 0 }],
    // Invoices know whole cents: each copy costs one.
    ['1000', '0,005', '', { unitPriceWithoutVAT: 0.01, totalWithoutVAT: 10, totalWithVAT: 10 }],
  ])('of %s at %s € with a rate of "%s"', (quantity, unitPriceWithoutVAT, VATRate, result) => {
    expect(buildLine({ ...LINE, quantity, unitPriceWithoutVAT, VATRate }, 'line')).toMatchObject(result);
  });

  // The way back, from rate to text. In floating point 0.07 × 100 is 7.000000000000001, yet the
  // field must show "7". Without VAT the field is empty, even if the line has a rate.
  test.each([
    [true, 0.07, '7'],
    [true, 0, '0'],
    [false, 0.07, ''],
  ])('is opened, VAT being charged: %s, with its rate of %d as "%s"', (hasVAT, rate, text) => {
    const line = { ...buildLine(LINE, 'line'), VATRate: rate };
    expect(readLine(line, { hasVAT, VATRate: 0.2 })).toMatchObject({ name: 'Pose', VATRate: text });
    // A new line takes the default rate instead, 0.2 shown as "20", if VAT is charged.
    expect(readLine(undefined, { hasVAT, VATRate: 0.2 }).VATRate).toBe(hasVAT ? '20' : '');
  });
});

// The current status is among the choices, and a cancelled document has no other. Joining the
// lists makes their order part of what is tested.
test.each([
  ['INVOICE', 'PAID', 'WAITING SENT PAID', 'cancel duplicate'],
  ['ESTIMATE', 'ACCEPTED', 'WAITING SENT ACCEPTED', 'cancel convertToInvoice duplicate'],
  ['INVOICE', 'CANCELLED', 'CANCELLED', 'duplicate'],
  ['ESTIMATE', 'CANCELLED', 'CANCELLED', 'duplicate'],
] as const)('%s, %s: may become %s, and offers %s', (type, status, statuses, options) => {
  expect(getStatusChoices({ type, status }).join(' ')).toBe(statuses);
  expect(getDocumentOptions({ type, status }).join(' ')).toBe(options);
});

describe('a validation', () => {
  // The last number, FA-1, can't be used again, not even with a space after it, but "fa-1" counts
  // as different. The days must be plain digits, from 0 to 99999: "1e2" is refused although it can
  // be read as a number.
  test.each([
    ['FA-2', '30', true],
    ['FA-2', '0', true],
    ['fa-1', '30', true],
    ['FA-1', '30', false],
    ['', '30', false],
    [' ', '30', false],
    ['FA-1 ', '30', false],
    ['FA-2', '', false],
    ['FA-2', '-1', false],
    ['FA-2', '2.5', false],
    ['FA-2', '1e2', false],
    ['FA-2', '99999', true],
    ['FA-2', '100000', false],
  ])('with the number "%s" and "%s" days after FA-1 is possible: %s', (documentNumber, days, isPossible) => {
    expect(isNumberingValid({ documentNumber, days }, 'FA-1')).toBe(isPossible);
  });

  // One zone is ahead of UTC and the other behind it, so a mistaken conversion shows up in at
  // least one of them.
  describe.each(['Europe/Paris', 'America/Cayenne'])('in %s', (timeZone) => {
    inTimeZone(timeZone);
    afterEach(() => jest.useRealTimers());

    // Half past midnight on 17 December is still the 16th in UTC when seen from Paris. The
    // expected text has the local clock time all the same, with a Z after it.
    test('sends the day shown, the local time and the days of its own kind', () => {
      jest.useFakeTimers({ now: new Date(2026, 11, 17, 0, 30, 7) });
      const numbering = { documentNumber: ' FA-2 ', days: '45' };
      const validatedAt = '2026-12-17T00:30:07.000Z';
      const common = { documentNumber: 'FA-2', validatedAt };
      // toEqual also fails on a field too many: an invoice must not carry the days of an estimate,
      // nor the reverse. The spaces around the number are gone, and the days have become a number.
      expect(buildValidation('INVOICE', numbering, dayjs())).toEqual({ ...common, invoicePaymentDays: 45 });
      expect(buildValidation('ESTIMATE', numbering, dayjs())).toEqual({
        ...common,
        estimateAcceptationDays: 45,
      });
    });
  });
});
