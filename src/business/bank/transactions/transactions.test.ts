/*
 * Runs the loading of transactions and their selectors against a sandbox bank, through one
 * application that the tests share. Actions go in by `app.run`, which waits for their result, or
 * straight to the store by `dispatch`. The small readers then look at the state anew on each call,
 * so a value taken before a step can be compared with one taken after it. Covered are paging,
 * replies that come late or fail, and the identity of what the selectors return.
 */
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { selectAccountById } from '@/business/bank/accounts/accountsSelectors';
import {
  fetchTransactions,
  loadNextPageTransactions,
} from '@/business/bank/transactions/transactionsActions';
import {
  selectLastTransactionSaved,
  selectTransactionMonths,
  selectTransactionStateByAccountId,
} from '@/business/bank/transactions/transactionsSelectors';
import { addTransactions, updateTransaction } from '@/business/bank/transactions/transactionsSlice';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { signOut } from '@/business/user/userActions';
import { setAlertMessage } from '@/core/alerts/alertSlice';
import { formatDateToMonth } from '@/core/format/dateFormatters';
import { groupDataByDate } from '@/core/format/dateHelpers';
import { dayjs } from '@/core/format/frenchDates';
import { ApiClient } from '@/core/requests/ApiClient';
import { shareApplication } from '@/testing/startApplication';

const accountId = 'account-10000001';
const PATH = `/bank/accounts/${accountId}/transactions`;

const app = shareApplication('camille@mail.example');
// The tests share `app`, so each ends its session instead of leaving it to the next.
afterEach(() => {
  app.store.dispatch(signOut());
});

const readEntry = () => selectTransactionStateByAccountId(app.getState(), { accountId });
const readIds = () => readEntry()!.data.map(({ id }) => id);
const readMonths = () => selectTransactionMonths(app.getState(), { accountId });

async function scrollToTheEnd() {
  // The state is read again before each page. The loop ends when the last page brought no token,
  // and at once if the account has no entry.
  while (readEntry()?.nextPageToken) await app.run(loadNextPageTransactions({ accountId }));
}

/** What the bank holds of the account, for the year that the application asks for. */
async function readBank(): Promise<BankTransaction[]> {
  const all: BankTransaction[] = (await app.sandbox.state('transactions'))[accountId];
  // The dates are compared as text, which follows time because ISO text runs from the year down to
  // the smaller units.
  const start = dayjs().subtract(1, 'year').toISOString();
  return all.filter(({ transactionDate }) => transactionDate > start);
}

test('the first load goes on until it reaches an operation that is booked', async () => {
  await app.run(fetchTransactions({ accountId }));
  expect(readIds()).toHaveLength(40);
});

test('scrolling to the end of the year gives each transaction once, also after older ones were merged in', async () => {
  await app.run(fetchTransactions({ accountId }));
  const expected = (await readBank()).map(({ id }) => id);
  // Rows 60 to 69 lie beyond the 40 of the first load. They get a note here, so that they can be
  // recognised after the pages bring the same rows again without it.
  const older = (await readBank()).slice(60, 70).map((credit) => ({
    ...credit,
    complementaryInformations: { note: 'Acompte' },
  }));
  // The token is put back unchanged. Paging therefore goes on after the first 40 and passes over
  // the ten merged rows.
  app.store.dispatch(addTransactions({ accountId, data: older, nextPageToken: readEntry()!.nextPageToken }));
  await scrollToTheEnd();

  // Sorting both sides checks only that no id is missing or doubled. The next expectation checks
  // the order, through the months.
  expect(readIds().sort()).toEqual([...expected].sort());
  expect(readMonths().flatMap(({ data }) => data.map(({ id }) => id))).toEqual(expected);
  const noted = readEntry()!.data.filter(({ complementaryInformations }) => complementaryInformations);
  // All ten notes must still be there: a row that comes again in a page may not wipe what was
  // already known of it.
  expect(noted).toHaveLength(older.length);
});

test('a page that arrives after a reload leaves no hole', async () => {
  await app.run(fetchTransactions({ accountId }));
  await app.run(loadNextPageTransactions({ accountId }));
  // Only the next request to this path is held back, for 200 ms. The reload below is a second
  // request and is not delayed.
  await app.sandbox.fail({ path: PATH, delay: 200, once: true });
  const latePage = app.run(loadNextPageTransactions({ accountId }));
  // Gives the late page 50 ms to get its request out, so that it uses up the delay before the
  // reload starts.
  await new Promise((resolve) => setTimeout(resolve, 50));
  await app.run(fetchTransactions({ accountId }));
  await latePage;
  // The late page is the third. Added to the reloaded first 40, it would leave out the second, so
  // it has to be dropped.
  expect(readIds()).toHaveLength(40);
  await scrollToTheEnd();
  expect(readIds()).toHaveLength((await readBank()).length);
});

test('an account without transactions has an empty list, and no further page', async () => {
  await app.signIn('elise@mail.example');
  const empty = { accountId: 'account-elise-neuf' };
  await app.run(fetchTransactions(empty));
  // Asking for a further page when there is no token must resolve, and must leave the entry as it
  // is.
  await app.run(loadNextPageTransactions(empty));
  // `toEqual` ignores properties that are `undefined`, so a `nextPageToken` without a value
  // passes, too.
  expect(selectTransactionStateByAccountId(app.getState(), empty)).toEqual({ data: [] });
  expect(selectLastTransactionSaved(app.getState(), empty)).toBeNull();
});

test.each([
  ['takes too long marks the account', { never: true }, 'REQUEST_TIMED_OUT'],
  ['is refused leaves the account as it is', { status: 500 }, 'ACT'],
])('a load that %s, and keeps what is stored', async (_case, failure, status) => {
  // The accounts come first because the status is read from the account, and the successful load
  // after them provides the 40 rows that the failure must not remove.
  await app.run(fetchAccounts());
  await app.run(fetchTransactions({ accountId }));
  // Only what never comes may run out of time: on a busy machine other replies are slow, too.
  if ('never' in failure) ApiClient.defaults.timeout = 200;
  await app.sandbox.fail({ path: PATH, ...failure });
  await expect(app.run(fetchTransactions({ accountId }))).rejects.toThrow(/^Error on Fetch Transactions : /);
  // The defaults belong to the shared client, so the short limit must not stay for the tests that
  // follow.
  ApiClient.defaults.timeout = 30_000;
  expect(selectAccountById(accountId)(app.getState())?.status).toBe(status);
  expect(readIds()).toHaveLength(40);
});

describe('the months', () => {
  const other = 'account-camille-courant';
  beforeEach(async () => {
    await app.run(fetchTransactions({ accountId }));
    // The other account gets its first load only, which leaves it a next page to load in a test
    // below.
    await app.run(fetchTransactions({ accountId: other }));
    await scrollToTheEnd();
  });

  test('hold what grouping by the date gives', () => {
    const groups = groupDataByDate({
      data: readEntry()!.data,
      dateKey: 'transactionDate',
      formatDates: formatDateToMonth,
    });
    // Compares the transactions of each group and their order. The names of the groups are left
    // out, since the months bear a key of their own form, checked in the next line.
    expect(readMonths().map(({ data }) => data)).toEqual(groups.map(({ data }) => data));
    expect(readMonths()[0].month).toMatch(/^\d{4}-\d\d$/);
  });

  test('stay the same objects while nothing of the account changes, for several accounts at once', async () => {
    // Gives six values: 0 to 2 belong to the first account, 3 to 5 to the other.
    const read = () =>
      [accountId, other].flatMap((id) => [
        selectTransactionMonths(app.getState(), { accountId: id }),
        selectTransactionStateByAccountId(app.getState(), { accountId: id }),
        selectLastTransactionSaved(app.getState(), { accountId: id }),
      ]);
    const before = read();
    app.store.dispatch(setAlertMessage({ title: 'Bonjour', type: 'info' }));
    await app.run(loadNextPageTransactions({ accountId: other }));
    const after = read();
    // `toBe` compares identity, so an equal copy would fail. Neither the alert nor the other
    // account's new page may rebuild these three.
    for (const index of [0, 1, 2]) expect(after[index]).toBe(before[index]);
    // The counter-check: the other account did change, so its months must be a new object.
    expect(after[3]).not.toBe(before[3]);
  });

  test('are new only where a transaction has changed', () => {
    const before = readMonths();
    const [changed] = before[2].data;
    // Only the reference changes, not the date, so the transaction stays in its month and the
    // positions can be compared one to one.
    app.store.dispatch(updateTransaction({ accountId, id: changed.id, reference: 'Loyer' }));
    const after = readMonths();
    // Expects true for each month except the one at index 2.
    expect(after.map((month, index) => month === before[index])).toEqual(
      before.map((_, index) => index !== 2),
    );
    // Within the changed month the other rows keep their identity. `slice(1)` moves them up by
    // one, hence `index + 1` on the old side.
    expect(
      after[2].data.slice(1).every((transaction, index) => transaction === before[2].data[index + 1]),
    ).toBe(true);
  });
});
