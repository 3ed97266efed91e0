/*
 * Checks in tables the tax contained in an amount, the lines a form begins with, and the errors
 * the form's schema gives for typed lines.
 */
import { createTransactionVatSchemaObject } from '@/business/bank/transactions/transactionVatSchema';
import {
  type DraftVatLine,
  getTransactionDebitFormInitialVat,
  getVatAmount,
} from '@/business/bank/transactions/vat';

// The amounts include the tax: 120 at 20 % gives 120 - 120 / 1.2 = 20. The sign makes no
// difference.
test.each([
  [-120, 20, 20],
  [-100, 5.5, 5.21],
  [-50, 10, 4.55],
  [-19.99, 20, 3.33],
  [200, 20, 33.33],
  [200, 0, 0],
])('%p € contain at %p %% a tax of %p €', (amount, rate, expected) => {
  expect(getVatAmount(amount, rate)).toBe(expected);
});

// A null becomes undefined, and `toEqual` ignores undefined fields, so `{ rate: 5.5 }` matches a
// line whose amount is undefined.
test.each([
  [null, [{}]],
  [[{ rate: 5.5, amount: null }], [{ rate: 5.5 }]],
  [[{ rate: null, amount: 2.004 }], [{ amount: 2 }]],
])('with %j a form begins with %j', (known, lines) => {
  expect(getTransactionDebitFormInitialVat(known)).toEqual(lines);
});

const TOO_MUCH = 'La TVA ne peut pas dépasser le montant de la transaction';

// In binary 1.1 + 2.2 is 3.3000000000000003, which must still pass for 3.3, whereas 2.21 + 1.1 is
// a real cent too much.
test.each<[string, number, DraftVatLine[], Record<string, string>]>([
  ['no line', -3.3, [], {}],
  ['an empty line', -3.3, [{}], {}],
  ['a rate of 0 %, which comes to nothing', -3.3, [{ rate: 0, amount: 0 }], {}],
  [
    'all of the payment, whose parts add up to a little more in binary',
    -3.3,
    [line(20, 1.1), line(10, 2.2)],
    {},
  ],
  ['a cent more, shown at the last line', 3.3, [line(20, 2.21), line(10, 1.1)], { '[1].amount': TOO_MUCH }],
  ['a rate without an amount', -3.3, [{ rate: 0 }], { '[0].amount': 'Veuillez saisir le montant' }],
  ['an amount without a rate', -3.3, [{ amount: 0 }], { '[0].rate': 'Veuillez saisir le taux' }],
  ['a rate of 100 %', -3.3, [line(100, 1)], {}],
  ['a higher one', -3.3, [line(100.01, 1)], { '[0].rate': 'Veuillez saisir un taux valide' }],
])('a form with %s', async (_, amount, lines, expected) => {
  const schema = createTransactionVatSchemaObject({ amount });
  // `abortEarly: false` gathers the errors of all lines in `inner`; valid lines give an empty
  // list.
  const errors = await schema.validate(lines, { abortEarly: false }).then(
    () => [],
    ({ inner }: { inner: { path: string; message: string }[] }) => inner,
  );
  expect(
    Object.fromEntries(errors.map(({ path, message }) => [path.replace('undefined', ''), message])),
  ).toEqual(expected);
});

function line(rate: number, amount: number) {
  return { rate, amount };
}
