import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { deleteAccount, fetchAccounts, setActiveAccount } from '@/business/bank/accounts/accountsActions';
import { selectActiveAccountId } from '@/business/bank/accounts/accountsSelectors';
import { setAccountsReady } from '@/business/bank/accounts/accountsSlice';
import { fetchTransactions } from '@/business/bank/transactions/transactionsActions';
import { fetchCorporateLifecycle, fetchUserCorporate } from '@/business/corporate/corporateActions';
import { signOut } from '@/business/user/userActions';
import { TutorialsStorage } from '@/core/storage/TutorialsStorage';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { showNavigators } from '@/testing/showNavigators';
import { type Application, startApplication } from '@/testing/startApplication';

const OWN = 'account-10000001';
const BANKS = ['account-camille-courant', 'account-camille-epargne', 'account-camille-oceane'];
const transactionsOf = (id: string) => `/bank/accounts/${id}/transactions`;

let app: Application;
collectReports();
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.stop());
beforeEach(async () => {
  await app.run(signOut());
  await app.sandbox.reset();
  await TutorialsStorage.setHasSeen('TRANSFR_NEW_FEATURES_TUTORIAL');
});

async function enter(name = 'camille') {
  await app.signIn(`${name}@mail.example`);
  await Promise.all([fetchUserCorporate(), fetchCorporateLifecycle(), fetchAccounts()].map(app.run));
  app.store.dispatch(setAccountsReady('READY'));
  showNavigators(app.store);
  act(() => navigationRef.navigate('TABBAR'));
}

const activeId = () => selectActiveAccountId(app.getState());
const openTab = (accountId?: string) =>
  act(() =>
    navigationRef.navigate('TABBAR_BANK', {
      screen: 'BANK_ACCOUNTS',
      params: accountId ? { accountId } : undefined,
    }),
  );
const choose = (accountId: string) =>
  act(async () => void app.store.dispatch(setActiveAccount({ accountId })));
/** Long enough for the sandbox to answer, and for React to draw it. */
const pause = () => act(() => new Promise((resolve) => setTimeout(resolve, 200)));
const loadSomethingElse = () =>
  act(async () => void app.store.dispatch(fetchTransactions({ accountId: BANKS[2] })));

test('only the first opening chooses the account: the first one, or the one that was asked for', async () => {
  await enter();
  await choose(BANKS[0]);
  expect(activeId()).toBe(BANKS[0]);
  openTab();
  await waitFor(() => expect(activeId()).toBe(OWN));

  act(() => navigationRef.navigate('TABBAR_HOME'));
  await choose(BANKS[1]);
  openTab();
  await screen.findByText('Informations');
  expect(activeId()).toBe(BANKS[1]);
});

test('the tab opened on an account shows that one', async () => {
  await enter();
  openTab(BANKS[1]);
  await screen.findByText('Informations');
  expect(activeId()).toBe(BANKS[1]);
});

test('a failed refresh stays with its account, until the button loads it again', async () => {
  await enter();
  openTab();
  await screen.findByText('Galerie Lumière');
  await app.sandbox.fail({ path: transactionsOf(OWN), status: 500 });
  // The home tab can be pulled, too.
  act(() => screen.UNSAFE_getAllByType(RefreshControl).at(-1)?.props.onRefresh());
  await screen.findByText('Oups');
  expect(screen.queryByText('Virement')).toBeNull();

  await choose(BANKS[0]);
  await screen.findByText('Galerie Lumière');
  await choose(OWN);
  await pause();
  fireEvent.press(screen.getByText('Actualiser'));
  await pause();
  expect(screen.getByText('Oups')).toBeOnTheScreen();
  await app.sandbox.stopFailing();
  fireEvent.press(screen.getByText('Actualiser'));
  await screen.findByText('Virement');
});

test('a load whose place another one takes begins again, and the button of the panel is free', async () => {
  await enter();
  await app.sandbox.fail({ path: transactionsOf(BANKS[0]), delay: 200 });
  openTab(BANKS[0]);
  await screen.findByText('Informations');
  await loadSomethingElse();
  expect(screen.queryByText(/^Vos prochaines opérations/)).toBeNull();
  await screen.findByText('Galerie Lumière');

  await app.sandbox.stopFailing();
  await app.sandbox.fail({ path: `/bank/accounts/${BANKS[0]}`, status: 500, once: true });
  await choose(BANKS[0]);
  await screen.findByText('Oups');
  await app.sandbox.fail({ path: transactionsOf(BANKS[0]), never: true });
  fireEvent.press(screen.getByText('Actualiser'));
  await loadSomethingElse();
  await screen.findByText('Galerie Lumière');
});

test('an account that is gone gives way to the card in front', async () => {
  await enter();
  openTab(BANKS[1]);
  await screen.findByText('Informations');
  await act(() => app.run(deleteAccount({ accountId: BANKS[1] })));
  await waitFor(() => expect(activeId()).toBe(BANKS[2]));
  await screen.findByText('Votre compte est déconnecté');
});

test('without any account the list is asked for once at each opening', async () => {
  await enter('hugo');
  const count = async () =>
    (await app.sandbox.requests()).filter(({ path }) => path === '/bank/accounts').length;
  const before = await count();
  for (const opening of [1, 2]) {
    openTab();
    await pause();
    expect(await count()).toBe(before + opening);
    act(() => navigationRef.navigate('TABBAR_HOME'));
  }
});
