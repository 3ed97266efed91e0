/*
 * Checks that the three lists of the selectors and the two judgements on a job agree about the
 * same credit. Each row of the table becomes a job with a single credit, which is put into a
 * minimal state and read through both modules. The last test covers jobs without credits and
 * accounts without a job.
 */
import type { EnumTdaeJobStatus } from '@/business/tdae/tdaeConstants';
import {
  selectCategorizedTransactionsList,
  selectNoTurnoverTransactionsList,
  selectNotCategorizedTransactionsList,
} from '@/business/tdae/tdaeSelectors';
import type { TdaeState, UncategorizedTransaction } from '@/business/tdae/tdaeTypes';
import {
  hasOneTransactionBeenCategorizedFn,
  isAllTdaeTransactionsCategorizedFn,
} from '@/business/tdae/uncategorizedTransactions';

/**
 * `unknown` lets a row hold values that the real type may refuse, such as an empty `turnoverType`.
 */
type Notes = Partial<Record<'turnoverType' | 'isTurnover', unknown>>;

const makeJob = (status: EnumTdaeJobStatus, notes: Notes[]) => ({
  status,
  jobId: '1',
  data: notes.map((each, index) => ({ id: `${index}`, ...each }) as UncategorizedTransaction),
});

// In the fourth row `isTurnover: false` outweighs 'Sale' in `getAnswer`, so the credit counts as
// answered, while the turnover list looks at the type alone and shows it too.
test.each<[Notes, string[], isAll: boolean, hasOne: boolean]>([
  [{}, ['waiting'], false, true],
  [{ turnoverType: '', isTurnover: true }, ['waiting'], false, false],
  [{ turnoverType: 'Sale', isTurnover: true }, ['turnover'], true, true],
  [{ turnoverType: 'Sale', isTurnover: false }, ['turnover', 'none'], true, true],
  [{ isTurnover: false }, ['none'], true, true],
])('a credit with %j is listed under %j', (notes, lists, isAll, hasOne) => {
  const job = makeJob('Done', [notes]);
  const state = { tdae: { notCategorizedTransactions: { own: job } } as unknown as TdaeState };
  const selectors = {
    waiting: selectNotCategorizedTransactionsList('own'),
    turnover: selectCategorizedTransactionsList('own'),
    none: selectNoTurnoverTransactionsList('own'),
  };
  // Keeps the order in which `selectors` names them, so a row must put 'turnover' before 'none'.
  const found = Object.entries(selectors).filter(([, select]) => select(state).length > 0);
  expect(found.map(([name]) => name)).toEqual(lists);
  expect(isAllTdaeTransactionsCategorizedFn(job)).toBe(isAll);
  expect(hasOneTransactionBeenCategorizedFn(job)).toBe(hasOne);
});

test('only a finished search can be all categorised, one without credits included', () => {
  // `every` is true of an empty list, so here the status alone decides.
  const judge = (status: EnumTdaeJobStatus) => isAllTdaeTransactionsCategorizedFn(makeJob(status, []));
  expect((['Done', 'Pending', 'Error'] as const).map(judge)).toEqual([true, false, false]);
  expect(isAllTdaeTransactionsCategorizedFn(undefined)).toBe(false);
  expect(
    selectCategorizedTransactionsList('none')({ tdae: { notCategorizedTransactions: {} } as TdaeState }),
  ).toEqual([]);
});
