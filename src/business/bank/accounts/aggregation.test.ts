/*
 * Follows a connection to another bank from the list of providers to the loaded transactions,
 * against the sandbox back end. The usual path is to ask for the connector's address, read the
 * connection from it and hand that to tavixSyncAccounts, which resolves with the accounts of the
 * connection. The failing cases turn on one question: once the bank has carried out the
 * synchronisation, it counts, however much of the rest goes wrong.
 */
import { fetchAccounts, setActiveAccount } from '@/business/bank/accounts/accountsActions';
import { ADD_AGGREGATED_ACCOUNT_ID } from '@/business/bank/accounts/accountsConstants';
import { selectAccounts, selectActiveAccountId } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import {
  fetchProviders,
  getTavixAddConnectionWidget,
  getTavixEditConnectionWidget,
  tavixSyncAccounts,
} from '@/business/bank/accounts/aggregationActions';
import { selectMainProviders, selectProvidersFromName } from '@/business/bank/accounts/aggregationSelectors';
import { setSelectedProviderId } from '@/business/bank/accounts/aggregationSlice';
import type { ConnectorAddress } from '@/business/bank/accounts/aggregationTypes';
import { selectTransactionMonths } from '@/business/bank/transactions/transactionsSelectors';
import { selectAlert } from '@/core/alerts/alertSlice';
import { shareApplication } from '@/testing/startApplication';

const app = shareApplication('camille@mail.example');

test('a bank is listed once, and its branches under its name', async () => {
  await app.run(fetchProviders());
  expect(selectMainProviders(app.getState())).toHaveLength(7);
  // The filtered list takes the place of the full one: three entries are left of seven. A bank
  // with branches is a single entry of type 'branch', and its branches are found by its name.
  await app.run(fetchProviders({ filter: 'ManagementToolsOnboarding' }));
  expect(selectMainProviders(app.getState()).map(({ name, type }) => [name, type])).toEqual([
    ['Crédit Horizon', 'single'],
    ['Le Verger', 'single'],
    ['Crédit Montfleur', 'branch'],
  ]);
  const branches = selectProvidersFromName(app.getState(), { name: 'Crédit Montfleur' });
  expect(branches.map(({ name, type }) => [name, type])).toEqual([
    ['Montfleur Nord', 'single'],
    ['Montfleur Cévennes', 'single'],
    ['Montfleur Rhône', 'single'],
  ]);
});

/** Goes through the connector's page as far as its address tells. */
function readConnection({ widgetURL }: ConnectorAddress) {
  // The tests never open the page. Both ids already stand in the query of its address, and they
  // are all that the synchronisation needs.
  const query = new URL(widgetURL).searchParams;
  return { queueId: query.get('queue_id')!, connectionId: query.get('connection_id')! };
}

/**
 * Transactions are grouped by month, so the months are flattened to count them all.
 */
const countLoaded = ({ id }: BankAccount) =>
  selectTransactionMonths(app.getState(), { accountId: id }).flatMap(({ data }) => data).length;

test('a new connection brings its accounts and their transactions', async () => {
  const connection = readConnection(await app.run(getTavixAddConnectionWidget({ providerId: 'etoile' })));
  const synced = await app.run<BankAccount[]>(tavixSyncAccounts(connection));
  expect(synced.map(({ status, providerId }) => [status, providerId])).toEqual([
    ['RUNNING', 'etoile'],
    ['RUNNING', 'etoile'],
  ]);
  // The accounts are still RUNNING, yet their transactions must be there when the action resolves.
  // The next line shows that no other account had any loaded.
  expect(synced.map(countLoaded)).toEqual([20, 20]);
  expect(selectAccounts(app.getState()).filter((account) => countLoaded(account))).toHaveLength(2);
});

const ADDED = () => getTavixAddConnectionWidget({ providerId: 'etoile' });
/** Its account is there already, but no longer synchronised. */
const RENEWED = () => getTavixEditConnectionWidget({ accountId: 'account-camille-oceane' });
const SYNC = '/bank/accounts/tavix-sync-accounts';

test.each(['account-camille-epargne', ADD_AGGREGATED_ACCOUNT_ID])(
  'a renewed connection leaves %s in front',
  async (accountId) => {
    // Has to come before the account is picked, as loading the list makes the own account active.
    await app.run(fetchAccounts());
    await app.run(setActiveAccount({ accountId }));
    await app.run(tavixSyncAccounts(readConnection(await app.run(RENEWED()))));
    expect(selectActiveAccountId(app.getState())).toBe(accountId);
  },
);

describe('a connection that the customer has made', () => {
  // In the first two rows the bank does its work and only the answer is lost; in the last two the
  // synchronisation succeeds and a later load fails. All four must resolve with accounts.
  test.each([
    ['its answer is lost', ADDED, { path: SYNC, lost: true, carriedOut: true }],
    ['the answer of its renewal is lost', RENEWED, { path: SYNC, lost: true, carriedOut: true }],
    ['the list of accounts doesn’t load', ADDED, { path: '/bank/accounts', status: 500 }],
    ['the transactions don’t load', ADDED, { path: '*/transactions', status: 500 }],
  ])('counts when %s', async (_case, getWidget, failure) => {
    const connection = readConnection(await app.run(getWidget()));
    // Set up only after the address has been fetched, so that the failure hits the synchronisation
    // and what follows it.
    await app.sandbox.fail(failure);
    const synced = await app.run<BankAccount[]>(tavixSyncAccounts(connection));
    expect(synced).not.toHaveLength(0);
    // Holds even when the list can't be loaded: the accounts of the connection must reach the
    // store all the same.
    expect(selectAccounts(app.getState())).toEqual(expect.arrayContaining(synced));
    // What is missing is told.
    expect(selectAlert(app.getState()).title !== null).toBe(failure.path !== SYNC);
  });

  test.each([
    ['new', ADDED],
    ['renewed', RENEWED],
  ])('doesn’t count, though %s, when the bank was never asked for its accounts', async (_case, getWidget) => {
    const connection = readConnection(await app.run(getWidget()));
    // Without `carriedOut` the request never gets to the bank. There is nothing to count then, not
    // even for a renewal, whose account was there before.
    await app.sandbox.fail({ path: SYNC, lost: true });
    await expect(app.run(tavixSyncAccounts(connection))).rejects.toThrow();
    expect(selectAlert(app.getState()).title).not.toBeNull();
  });

  test('is looked for before the bank is connected once more', async () => {
    await app.run(fetchProviders());
    app.store.dispatch(setSelectedProviderId('etoile'));
    const connect = async () => app.run(tavixSyncAccounts(readConnection(await app.run(ADDED()))));
    // The bank connects the accounts, but both the answer and the list that would show them are
    // lost. The application can't tell what happened, so the first attempt rejects.
    await app.sandbox.fail({ path: SYNC, lost: true, carriedOut: true });
    await app.sandbox.fail({ path: '/bank/accounts', lost: true });
    await expect(connect()).rejects.toThrow();

    await app.sandbox.stopFailing();
    await connect();
    const accounts: BankAccount[] = await app.sandbox.state('accounts');
    // Read from the bank's side. A connection to this provider brings two accounts, so a second
    // one made without looking first would leave four.
    expect(accounts.filter(({ providerId }) => providerId === 'etoile')).toHaveLength(2);
  });
});
