/*
 * Drives the account actions through one application shared by the tests, against a sandbox back
 * end that can be told to fail, lag or lose its answers. A test runs an action, then reads the
 * outcome from the store, from the alert, or from the sandbox when the stored truth of the bank
 * matters. Before each test the accounts are loaded anew, which also makes the own account the
 * active one again. Failures are set up right before the step they are meant for, since an earlier
 * request that matches the path would meet them too.
 */
import {
  isAccountFailed,
  isAccountSynchronized,
  isAccountSyncing,
} from '@/business/bank/accounts/accountStatuses';
import {
  deleteAccount,
  exportAccountDetails,
  fetchAccount,
  fetchAccounts,
  setActiveAccount,
  updateAccount,
} from '@/business/bank/accounts/accountsActions';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { EnumAccountStatuses, NO_ZELTO_ACCOUNT_ID } from '@/business/bank/accounts/accountsConstants';
import {
  selectAccountById,
  selectAccounts,
  selectActiveAccount,
  selectActiveAccountId,
  selectInternalAccount,
} from '@/business/bank/accounts/accountsSelectors';
import { setAccountStatus } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { fetchTransactions } from '@/business/bank/transactions/transactionsActions';
import { selectAlert } from '@/core/alerts/alertSlice';
import { ApiClient } from '@/core/requests/ApiClient';
import { secureStorage } from '@/platform/secure-storage';
import { shownFiles } from '@/testing/deviceFiles';
import { shareApplication } from '@/testing/startApplication';

// Jest lifts this call above the imports, so the factory can't use the import of deviceFiles and
// requires the module itself. Both get the same module, hence `shownFiles` in these tests is the
// very list that the replaced code fills.
jest.mock('@/platform/files', () => require('@/testing/deviceFiles'));

const OWN = 'account-10000001';
const CURRENT = 'account-camille-courant';
const OCEANE = 'account-camille-oceane';

const app = shareApplication('camille@mail.example');
beforeEach(async () => {
  // Emptied in place, because an imported binding can't be assigned and the replaced module holds
  // the same array.
  shownFiles.length = 0;
  await app.run(fetchAccounts());
});

/**
 * The `!` only quiets the compiler: a removed account still comes out as undefined, which the
 * tests on removal rely on.
 */
const find = (id: string) => selectAccountById(id)(app.getState())!;
const readAlert = () => selectAlert(app.getState()).title;
const countRequests = async () => (await app.sandbox.requests()).length;

test('the own account comes first and is active, the others follow from the oldest on', async () => {
  // Another account is made active first, so that the second load has something to undo:
  // setAccounts must bring the own account back to the front.
  await app.run(setActiveAccount({ accountId: CURRENT }));
  await app.run(fetchAccounts());
  expect(selectAccounts(app.getState()).map(({ id }) => id)).toEqual([
    OWN,
    CURRENT,
    'account-camille-epargne',
    OCEANE,
  ]);
  expect(selectActiveAccountId(app.getState())).toBe(OWN);
  expect(find(OWN).balance).toBe(8420.55);
  // This account has neither name nor IBAN; mapFromApiValue turns both into empty texts, so that
  // screens never meet undefined.
  expect(find(OCEANE)).toMatchObject({ name: '', iban: '' });
});

describe('the active account', () => {
  test('changes at once, and its record follows', async () => {
    // The status changes at the back end alone. The store therefore still says SUCCESS right after
    // the switch, and AUTH_FAILED only once fetchAccount has run.
    await app.sandbox.act('set-account', { id: CURRENT, status: 'AUTH_FAILED' });
    await app.run(setActiveAccount({ accountId: CURRENT }));
    expect(selectActiveAccount(app.getState())).toMatchObject({ id: CURRENT, status: 'SUCCESS' });
    await app.run(fetchAccount({ accountId: CURRENT }));
    expect(selectActiveAccount(app.getState())?.status).toBe('AUTH_FAILED');
  });

  test('may be a card that is no account, but not nothing', async () => {
    const before = await countRequests();
    await app.run(setActiveAccount({ accountId: NO_ZELTO_ACCOUNT_ID }));
    expect(selectActiveAccount(app.getState())).toBeUndefined();
    // A missing id is refused before anything changes: the card picked before stays active, and
    // the unchanged count shows that neither call asked the back end.
    await expect(app.run(setActiveAccount({ accountId: null }))).rejects.toThrow('Invalid account id');
    expect(selectActiveAccountId(app.getState())).toBe(NO_ZELTO_ACCOUNT_ID);
    expect(await countRequests()).toBe(before);
  });
});

test('an account that can’t be fetched says so', async () => {
  await app.sandbox.fail({ path: `/bank/accounts/${OWN}`, status: 404, once: true });
  await expect(app.run(fetchAccount({ accountId: OWN }))).rejects.toThrow(
    /^Error on Fetch Account : \[API\/404\]/,
  );
  expect(find(OWN).status).toBe('ZELTO_ERROR');
});

// Each row gives the status before, the failure, the load that meets it and the status after.
// RUNNING, USER_ACTION_REQUIRED and NEVER are among the waiting statuses and must outlive a failed
// load; SUCCESS is not, and becomes ZELTO_ERROR. In the last row everything under /bank answers
// 404, which says nothing about this one account, so it has to stay.
test.each([
  ['can’t be reached says so', 'SUCCESS', { lost: true }, fetchAccount, 'ZELTO_ERROR'],
  ['is being synchronised goes on with it', 'RUNNING', { lost: true }, fetchAccount, 'RUNNING'],
  [
    'waits for the customer, too',
    'USER_ACTION_REQUIRED',
    { lost: true },
    fetchAccount,
    'USER_ACTION_REQUIRED',
  ],
  ['is slow at first goes on, too', 'NEVER', { never: true }, fetchTransactions, 'NEVER'],
  ['isn’t found, nor any other, says so', 'SUCCESS', { status: 404 }, fetchAccount, 'ZELTO_ERROR'],
] as const)('an account at another bank that %s', async (_case, status, failure, load, expected) => {
  // Loaded while the back end still answers, so that the last expectation has transactions to
  // find. A failed load must not throw them away.
  await app.run(fetchTransactions({ accountId: CURRENT }));
  // Set directly in the store and after the load above, so that the row's status holds whatever
  // that load has left.
  app.store.dispatch(setAccountStatus({ id: CURRENT, status }));
  await app.sandbox.fail({ path: '/bank/*', ...failure });
  // Only what never comes may run out of time: on a busy machine other replies are slow, too.
  if ('never' in failure) ApiClient.defaults.timeout = 200;
  await app.run(load({ accountId: CURRENT })).catch(() => {});
  // The client is shared with the tests that follow, so its limit goes back to 30 seconds in every
  // row. The swallowed rejection above makes sure that this line is reached.
  ApiClient.defaults.timeout = 30_000;
  expect(find(CURRENT)?.status).toBe(expected);
  expect(app.getState().transactions).toHaveProperty(CURRENT);
});

// Both rows get a 404 for the account itself. What tells them apart is whether the bank still has
// the account: only a real disconnection may remove it here, while a stray 404 just marks it with
// ZELTO_ERROR.
test.each([
  ['another phone has disconnected is gone', true, undefined],
  ['isn’t found by a gateway stays', false, 'ZELTO_ERROR'],
])('an account at another bank that %s', async (_case, isDisconnected, expected) => {
  await app.run(fetchTransactions({ accountId: CURRENT }));
  // Goes to the API directly and past the store, so the application knows nothing of the removal
  // yet, just as if another phone had done it.
  if (isDisconnected) await accountsApi.deleteAccount({ accountId: CURRENT });
  await app.sandbox.fail({ path: `/bank/accounts/${CURRENT}`, status: 404 });
  await app.run(fetchAccount({ accountId: CURRENT })).catch(() => {});
  expect(find(CURRENT)?.status).toBe(expected);
  // Transactions are kept under the id of their account and must go exactly when it goes.
  expect(CURRENT in app.getState().transactions).toBe(!isDisconnected);
});

test('a new name resolves with the stored account, a refused one fails', async () => {
  const renamed = { ...find(CURRENT), name: 'Boutique' };
  // Nor does the bank have to say anything.
  await app.sandbox.fail({ method: 'PATCH', path: '*', lacks: '', once: true });
  // Two rounds, because the altered reply comes only once: the first name meets it, the second
  // gets an ordinary answer. Both must resolve with the whole account, balance included;
  // patchAccount falls back on the account it was given when no data comes.
  for (const name of ['Échoppe', 'Boutique']) {
    expect(await app.run<BankAccount>(updateAccount({ ...renamed, name }))).toMatchObject({
      name,
      balance: 2310.77,
    });
    expect(find(CURRENT).name).toBe(name);
  }

  await app.sandbox.fail({ method: 'PATCH', path: '*', status: 403, code: 'forbidden' });
  await expect(app.run(updateAccount({ ...renamed, name: 'Atelier' }))).rejects.toThrow('forbidden');
  // A refused name must leave no trace: the store keeps the last one that the bank accepted.
  expect(find(CURRENT).name).toBe('Boutique');
  expect(readAlert()).toMatch(/^Une erreur est apparue/);
});

test('of two new names the bank keeps the later one, however slow the first is', async () => {
  // Only the first PATCH is held back, by 300 ms. Sent side by side, 'Atelier' would be stored
  // first and then overwritten by the late 'Boutique'; the queue that accountsSagas keeps for each
  // account prevents this.
  await app.sandbox.fail({ method: 'PATCH', path: '*', delay: 300, once: true });
  const account = find(CURRENT);
  await Promise.all(['Boutique', 'Atelier'].map((name) => app.run(updateAccount({ ...account, name }))));
  // Read from the sandbox and not from the store, since the order in which the bank has stored the
  // names is what counts.
  const accounts: BankAccount[] = await app.sandbox.state('accounts');
  expect(accounts.find(({ id }) => id === CURRENT)?.name).toBe('Atelier');
});

describe('a removed account', () => {
  test('takes its transactions along; one that can’t be removed stays', async () => {
    await app.run(fetchTransactions({ accountId: CURRENT }));
    await app.sandbox.fail({ method: 'DELETE', path: '*', status: 500, once: true });
    await expect(app.run(deleteAccount({ accountId: CURRENT }))).rejects.toThrow();
    expect(find(CURRENT)).toBeDefined();

    await app.run(deleteAccount({ accountId: CURRENT }));
    expect(find(CURRENT)).toBeUndefined();
    expect(app.getState().transactions).not.toHaveProperty(CURRENT);
  });

  // Neither row brings a successful answer to the DELETE, yet the run has to resolve: no catch
  // stands here, so a rejection would fail the test. An account that is already gone is what the
  // customer wanted.
  test.each([
    ['when the answer gets lost', { lost: true, carriedOut: true }],
    ['when another phone has removed it', { status: 404 }],
  ])('is gone %s', async (_case, failure) => {
    await app.sandbox.fail({ method: 'DELETE', path: '*', ...failure });
    await app.run(deleteAccount({ accountId: CURRENT }));
    expect(find(CURRENT)).toBeUndefined();
  });
});

describe('a load that was asked for before', () => {
  // A function, because the table below is built before any account is loaded; the account can
  // only be looked up while the test runs.
  const renamed = () => updateAccount({ ...find(CURRENT), name: 'Boutique' });
  test.each([
    ['another account was picked', fetchAccounts, () => setActiveAccount({ accountId: CURRENT })],
    ['an account was removed', fetchAccounts, () => deleteAccount({ accountId: OCEANE })],
    ['an account was renamed', fetchAccounts, renamed],
    ['its account was renamed', () => fetchAccount({ accountId: CURRENT }), renamed],
  ])('%s changes nothing of that', async (_case, load, change) => {
    // The request arrives at once and only its reply is late, so the reply still describes the
    // accounts as they were before the change.
    await app.sandbox.fail({ method: 'GET', path: '/bank/accounts*', replyDelay: 300, once: true });
    const before = await countRequests();
    const loading = app.run(load());
    // Waits until the sandbox has counted the GET. Without this the change might overtake the
    // load, and the load would no longer be the older of the two.
    while ((await countRequests()) === before) await new Promise(setImmediate);
    await app.run(change());
    // Taken between the change and the end of the load: when the late reply has arrived, list and
    // active id must still equal this.
    const { list, activeAccountId } = app.getState().accounts;
    await loading;
    expect(app.getState().accounts).toMatchObject({ list, activeAccountId });
  });
});

describe('the download of the IBAN document', () => {
  test('brings the own account’s while another one is active', async () => {
    await app.run(setActiveAccount({ accountId: CURRENT }));
    // The payload names no account, so the document must be that of the own account and not of the
    // active one. The request path checked below proves which one was asked for.
    await app.run(exportAccountDetails({}));
    expect(shownFiles).toEqual([{ name: 'rib.pdf', address: expect.stringMatching(/^%PDF/) }]);
    expect((await app.sandbox.requests()).map(({ path }) => path)).toContain(`/bank/accounts/${OWN}/rib`);
  });

  test.each([
    ['is missing', () => app.sandbox.fail({ path: '*/rib', status: 404 }), 'Les informations'],
    [
      'needs credentials that are gone',
      () => secureStorage.write('auth0_credentials', ''),
      'Les informations',
    ],
    [
      'would be of an account that the customer has not opened',
      async () => {
        // Signs in a customer without an own account; the expectation two lines on makes sure of
        // that, as the case would prove nothing otherwise.
        await app.signIn('ines@mail.example');
        await app.run(fetchAccounts());
        expect(selectInternalAccount(app.getState())).toBeUndefined();
      },
      'Une erreur est apparue',
    ],
  ])('opens nothing and says so when it %s', async (_case, prepare, text) => {
    await prepare();
    // Whether the run rejects doesn't matter here, only that no file is shown and the alert has
    // the right text.
    await app.run(exportAccountDetails({})).catch(() => {});
    expect(shownFiles).toEqual([]);
    expect(readAlert()).toContain(text);
  });
});

test('a status may count as several things at once, or as none', () => {
  // Three digits for each status, in the order synchronized, syncing, failed. RUNNING is in the
  // first two lists but not in the third, which gives '110'; a status in none of them gives '000'.
  const meanings = Object.values(EnumAccountStatuses).map((status) => [
    status,
    [isAccountSynchronized(status), isAccountSyncing(status), isAccountFailed(status)].map(Number).join(''),
  ]);
  expect(Object.fromEntries(meanings)).toMatchObject({
    SUCCESS: '100',
    RUNNING: '110',
    FAILED: '101',
    NEVER: '010',
    DISCONNECTED: '001',
    NEW_CHANNEL_AVAILABLE: '000',
  });
  // An account without a status counts as synchronised, so that it isn't reported as out of step.
  expect([isAccountSynchronized(undefined), isAccountSynchronized(null)]).toEqual([true, true]);
});
