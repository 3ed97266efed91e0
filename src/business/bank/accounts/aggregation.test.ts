import { selectAccounts } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import {
  fetchProviders,
  getTavixAddConnectionWidget,
  getTavixEditConnectionWidget,
  tavixSyncAccounts,
} from '@/business/bank/accounts/aggregationActions';
import { selectMainProviders, selectProvidersFromName } from '@/business/bank/accounts/aggregationSelectors';
import type { ConnectorAddress } from '@/business/bank/accounts/aggregationTypes';
import { selectTransactionMonths } from '@/business/bank/transactions/transactionsSelectors';
import { selectAlert } from '@/core/alerts/alertSlice';
import { shareApplication } from '@/testing/startApplication';

const app = shareApplication('camille@mail.example');

test('a bank is listed once, and its branches under its name', async () => {
  await app.run(fetchProviders());
  expect(selectMainProviders(app.getState())).toHaveLength(7);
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
  const query = new URL(widgetURL).searchParams;
  return { queueId: query.get('queue_id')!, connectionId: query.get('connection_id')! };
}

const countLoaded = ({ id }: BankAccount) =>
  selectTransactionMonths(app.getState(), { accountId: id }).flatMap(({ data }) => data).length;

test('a new connection brings its accounts and their transactions', async () => {
  const connection = readConnection(await app.run(getTavixAddConnectionWidget({ providerId: 'etoile' })));
  const synced = await app.run<BankAccount[]>(tavixSyncAccounts(connection));
  expect(synced.map(({ status, providerId }) => [status, providerId])).toEqual([
    ['RUNNING', 'etoile'],
    ['RUNNING', 'etoile'],
  ]);
  expect(synced.map(countLoaded)).toEqual([20, 20]);
  expect(selectAccounts(app.getState()).filter((account) => countLoaded(account))).toHaveLength(2);
});

test('one failed load fails the whole synchronisation of a renewed connection', async () => {
  const accountId = 'account-camille-courant';
  const connection = readConnection(await app.run(getTavixEditConnectionWidget({ accountId })));
  await app.sandbox.fail({ path: `/bank/accounts/${accountId}/transactions`, status: 500, once: true });
  await expect(app.run(tavixSyncAccounts(connection))).rejects.toThrow('Error on Fetch Transactions : ');
  expect(selectAlert(app.getState()).title).toMatch(/^Une erreur est apparue/);
});
