/*
 * Checks how declared turnover is totalled, rebuilt, reset and prefilled, and how amounts read as
 * text. Small builders turn a few named amounts into full sets, so each case shows only the
 * figures that matter. Several tests share one quarterly record, which works only because the
 * functions under test return new objects instead of changing what they get.
 */
import { formatNumberWithTaxFree } from '@/business/tdae/formatNumberWithTaxFree';
import type { EnumTdaeTurnoverTypes, TDAERecordStatus } from '@/business/tdae/tdaeConstants';
import { isTurnoverDetailsExpandable, NO_TURNOVER, tdaeDeclaration } from '@/business/tdae/tdaeDeclaration';
import type { TdaeMemory, TdaeRecord, TdaeTurnoverSet, TdaeTurnoverValues } from '@/business/tdae/tdaeTypes';

/**
 * Builds the shape that a record stores. Types left out keep the zeros of `NO_TURNOVER`, because
 * the given amounts are spread after them.
 */
const turnover = (amounts: Partial<TdaeTurnoverValues>) =>
  ({
    ...NO_TURNOVER,
    ...Object.fromEntries(Object.entries(amounts).map(([type, ht]) => [type, { ht, ttc: 0 }])),
  }) as TdaeTurnoverSet;
/**
 * The flat shape of the form and of the memory: plain numbers, without `ht` and `ttc`.
 */
const values = (amounts: Partial<TdaeTurnoverValues>): TdaeTurnoverValues => ({
  turnoverSale: 0,
  turnoverRental: 0,
  turnoverServices: 0,
  turnoverOtherServices: 0,
  turnoverCipav: 0,
  ...amounts,
});

/**
 * Sales occur in three places, 100 + 3 + 1000 = 1103; with 20 of services and 7 of `turnoverCipav`
 * the record comes to 1130.
 */
const record = {
  sortKey: '2024#T2',
  periodicity: 'Quarterly',
  startDate: '2024-04-01',
  turnover: {
    zelto: turnover({ turnoverSale: 100, turnoverServices: 20 }),
    others: turnover({ turnoverSale: 3 }),
    externalAccounts: [
      { accountId: 'a', ...turnover({ turnoverSale: 1000 }) },
      { accountId: 'b', ...turnover({ turnoverCipav: 7 }) },
    ],
  },
} as TdaeRecord;
/**
 * The list of accounts is absent here, not empty, so the totals have to cope with `undefined`.
 */
const withoutAccounts = {
  ...record,
  turnover: { zelto: record.turnover.zelto, others: record.turnover.others },
};

test.each([
  ['with aggregated accounts', record, 1130, 1103],
  ['without any', withoutAccounts, 123, 103],
])('the totals of all places, %s', (_case, tdaeRecord, total, sales) => {
  expect(tdaeDeclaration.getGlobalTurnover(tdaeRecord)).toBe(total);
  expect(tdaeDeclaration.getTotalTurnoverByTurnoverTypes(tdaeRecord, 'turnoverSale')).toBe(sales);
  const request = tdaeDeclaration.buildTotalChargeEstimateObject(tdaeRecord);
  // A quarter keeps its own start date, set to noon UTC. `toMatchObject` leaves the types that
  // aren't named here unchecked.
  expect(request).toMatchObject({
    date: '2024-04-01T12:00:00.000Z',
    turnoverDetail: { turnoverSale: { ht: sales, ttc: 0 }, turnoverRental: { ht: 0, ttc: 0 } },
  });
});

test('the total of one place; an account without an entry has none', () => {
  const totalOf = (accountId: string) =>
    tdaeDeclaration.getGlobalTurnoverByAccountType({
      accountType: 'externalAccounts',
      accountId,
      tdaeRecord: record,
    });
  // No entry matches 'c', so each of its types falls back to 0 instead of failing.
  expect(['a', 'b', 'c'].map(totalOf)).toEqual([1000, 7, 0]);
});

test('the amounts of an account replace its former ones, at the end of the list', () => {
  const build = (accountId?: string) =>
    tdaeDeclaration.buildRecordObject({
      accountType: 'externalAccounts',
      accountId,
      tdaeRecord: record,
      tdaeTurnover: values({ turnoverRental: 50 }),
    });
  const { externalAccounts, zelto } = build('a').turnover;
  // The former 1000 of sales is gone: an account's set is replaced as a whole, not merged with the
  // typed one. 'b' now comes first because the old entry is filtered out and the new one appended.
  expect(externalAccounts).toEqual([
    record.turnover.externalAccounts![1],
    { accountId: 'a', ...turnover({ turnoverRental: 50 }) },
  ]);
  // `toBe` compares identity: places that weren't edited are passed on, not copied.
  expect(zelto).toBe(record.turnover.zelto);
  // Without an account id the very same record comes back.
  expect(build()).toBe(record);
});

type Amounts = Partial<TdaeTurnoverValues>;
const sold = (turnoverSale: number) => ({ turnoverSale });
const beside = { turnoverCipav: 9 };
/**
 * A memory whose sales follow the estimate. It has no `estimate` of its own, so when the saved
 * amounts differ from it, only the current estimate is left to compare with.
 */
const left = (amount: number): TdaeMemory => ({
  amounts: values(sold(amount)),
  asEstimated: ['turnoverSale'],
});
/**
 * The empty list is what marks the amount as typed: while the record still has this amount, no
 * estimate replaces it.
 */
const typed = (amount: number): TdaeMemory => ({ amounts: values(sold(amount)), asEstimated: [] });
/** Nothing was saved yet when this estimate came. */
const unsaved = (estimate: Amounts): TdaeMemory => ({ ...left(0), estimate: turnover(estimate) });

// Columns: case, status, saved amounts, memory, current estimate, sales that the form opens with.
// If the saved amounts equal the remembered ones, the memory decides. Otherwise they are compared,
// in whole euros, with the current and the remembered estimate: a saved 659 matches the old
// estimate of 659 and so follows the new one to 0, while 900 matches neither and stays. Estimates
// open rounded, 1233.6 as 1234, but a kept amount retains its cents, as 1312.5 does.
test.each<[string, TDAERecordStatus, Amounts, TdaeMemory | undefined, number | undefined, number]>([
  ['left as estimated', 'Declared', sold(659), left(659), 0, 0],
  ['left as estimated, at 0', 'NotDeclared', {}, left(0), 1233.6, 1234],
  ['left as estimated, now below 0', 'Declared', sold(659), left(659), -12, 0],
  ['left as estimated, without an estimate now', 'Declared', sold(659), left(659), undefined, 659],
  ['typed', 'Declared', sold(900), typed(900), 1000, 900],
  ['typed as 0', 'NotDeclared', {}, typed(0), 1000, 0],
  ['changed by another phone since', 'Declared', sold(700), left(659), 1000, 700],
  ['saved as estimated, with the answer lost', 'NotDeclared', sold(659), unsaved(sold(659)), 0, 0],
  ['typed, with the answer lost', 'NotDeclared', sold(900), unsaved(sold(659)), 0, 900],
  [
    'typed as 0 beside another amount, with the answer lost',
    'NotDeclared',
    beside,
    unsaved(sold(659)),
    600,
    0,
  ],
  ['never saved', 'NotDeclared', {}, undefined, 1233.6, 1234],
  ['saved as 0 beside another amount', 'NotDeclared', beside, undefined, 500, 500],
  ['declared as 0 beside another amount', 'Declared', beside, undefined, 500, 0],
  ['declared as 0 like all others', 'Paid', {}, undefined, 500, 500],
  ['declared as estimated by another phone', 'Declared', sold(658.6), undefined, 658.6, 659],
  ['declared in cents by another phone', 'Declared', sold(1312.5), undefined, 900, 1312.5],
])('an amount %s (%s %j, remembered %j), estimated %s, opens as %d', (...row) => {
  const [, status, saved, memory, estimate, opens] = row;
  // A missing estimate must stay `undefined`: a set of zeros would count as an estimate of 0 and
  // replace the 659 that was left as estimated.
  const opened = tdaeDeclaration.buildTdaeDeclarationInitialValue({
    accountType: 'zelto',
    tdaeRecord: { status, turnover: { zelto: turnover(saved), others: NO_TURNOVER } } as TdaeRecord,
    memory,
    turnoverEstimate: estimate === undefined ? undefined : turnover(sold(estimate)),
  });
  expect(opened.turnoverSale).toBe(opens);
});

test('what another phone has left as it was estimated by then follows the next estimate', () => {
  const saved = { zelto: turnover(sold(700)), others: NO_TURNOVER };
  const place = { accountType: 'zelto', tdaeRecord: { turnover: saved } as TdaeRecord } as const;
  const turnoverEstimate = saved.zelto;
  // The record has 700 where the memory has 0, so the amounts are compared anew: 700 equals the
  // current estimate and counts as left. The result remembers 700, which matches the record in the
  // next step, and sales follow to 400. With the old memory, 700 would match neither 659 nor 400
  // and would stay.
  const memory = tdaeDeclaration.recall({ ...place, memory: unsaved(sold(659)), turnoverEstimate });
  const next = { ...place, memory, turnoverEstimate: turnover(sold(400)) };
  expect(tdaeDeclaration.buildTdaeDeclarationInitialValue(next).turnoverSale).toBe(400);
});

const tens = (type: EnumTdaeTurnoverTypes) => turnover({ [type]: 10 });
// Places are counted for one type at a time: sales in the own account beside `turnoverCipav`
// elsewhere make one place with sales, so nothing folds out.
test.each<[string, TdaeRecord['turnover'], boolean]>([
  ['nowhere', { zelto: NO_TURNOVER, others: NO_TURNOVER }, false],
  ['the own account', { zelto: tens('turnoverSale'), others: tens('turnoverCipav') }, false],
  ['the own account and cash', { zelto: tens('turnoverSale'), others: tens('turnoverSale') }, true],
  [
    'two other banks',
    {
      zelto: NO_TURNOVER,
      others: NO_TURNOVER,
      externalAccounts: ['a', 'b'].map((accountId) => ({ accountId, ...tens('turnoverSale') })),
    },
    true,
  ],
])('sales from %s: folds out %s', (_places, places, isExpandable) => {
  expect(isTurnoverDetailsExpandable({ turnover: places } as TdaeRecord, 'turnoverSale')).toBe(isExpandable);
});

test('places that are not declared lose their amounts', () => {
  const reset = (tdaeRecord: TdaeRecord, selectedAggregatedAccountsIds?: string[]) =>
    tdaeDeclaration.resetTurnover({
      tdaeRecord,
      resetZelto: true,
      resetOthers: false,
      selectedAggregatedAccountsIds,
    }).turnover;
  const { others, externalAccounts } = record.turnover;
  // Only the listed account stays, and `others` keeps its amounts because its flag is false.
  expect(reset(record, ['b'])).toEqual({
    zelto: NO_TURNOVER,
    others,
    externalAccounts: [externalAccounts![1]],
  });
  // Without a selection no account is kept, but the list itself remains; a record that had no list
  // doesn't gain one.
  expect(reset(record).externalAccounts).toEqual([]);
  expect(reset(withoutAccounts, ['b']).externalAccounts).toBeUndefined();
});

// The sign is dropped. Cents show only if some are left after rounding: 1312.5 gets two decimals,
// 999.999 becomes 1 000 without any.
test.each([
  [0, '0€ HT'],
  [1234567, '1 234 567€ HT'],
  [-50, '50€ HT'],
  [1312.5, '1 312,50€ HT'],
  [999.999, '1 000€ HT'],
])('the amount %d reads "%s"', (amount, text) => {
  expect(formatNumberWithTaxFree(amount)).toBe(text);
});
