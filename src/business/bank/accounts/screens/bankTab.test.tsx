/*
 * Runs the bank tab inside the application's real navigators, against a sandbox that plays the
 * back end. `enter` has to come before anything is looked for on the screen: it signs in, loads
 * the data and draws the navigators. After that the tests move by `navigationRef`, dispatch to the
 * store or press what is drawn, and check texts, the active account or the requests made. Failures
 * and delays are set per path in the sandbox, and their place before or after `enter` decides
 * which load they hit.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { deleteAccount, fetchAccounts, setActiveAccount } from '@/business/bank/accounts/accountsActions';
import { selectActiveAccountId } from '@/business/bank/accounts/accountsSelectors';
import { setAccountStatus, setAccountsReady } from '@/business/bank/accounts/accountsSlice';
import { fetchTransactions } from '@/business/bank/transactions/transactionsActions';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import { fetchCorporateLifecycle, fetchUserCorporate } from '@/business/corporate/corporateActions';
import { fetchCorporateOffer } from '@/business/user/userActions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';

// The application's sheet of actions lies over all pages.
jest.mock('@/app/navigators/RootNavigator', () => {
  // `requireActual` is needed twice: Jest lifts this mock above the imports, so they can't be used
  // in it, and a plain `require` of the navigator would give the mock itself.
  const { RootNavigator } = jest.requireActual('@/app/navigators/RootNavigator');
  const { ActionsSheetContainer } = jest.requireActual('@/ui/list/actionsSheet/ActionsSheetContainer');
  return {
    RootNavigator: () => (
      <ActionsSheetContainer>
        <RootNavigator />
      </ActionsSheetContainer>
    ),
  };
});

const OWN = 'account-10000001';
const BANKS = ['account-camille-courant', 'account-camille-epargne', 'account-camille-oceane'];
const transactionsOf = (id: string) => `/bank/accounts/${id}/transactions`;

const app = shareApplication();
collectReports();

// Asynchronous throughout: what React still has to draw when a synchronous `act` ends waits for the next change.
const go = (name: 'TABBAR' | 'TABBAR_HOME' | 'TABBAR_BANK', params?: object) =>
  act(async () => navigationRef.navigate(name as 'TABBAR', params as never));

/**
 * The order matters: the three loads need the session, and the navigators are drawn only once the
 * accounts are in the store and marked as ready.
 */
async function enter(name = 'camille') {
  await app.signIn(`${name}@mail.example`);
  await Promise.all([fetchUserCorporate(), fetchCorporateLifecycle(), fetchAccounts()].map(app.run));
  app.store.dispatch(setAccountsReady('READY'));
  showNavigators(app.store);
  await go('TABBAR');
}

const activeId = () => selectActiveAccountId(app.getState());
/**
 * Without an id `params` is undefined, which is an opening that asks for no particular account.
 */
const openTab = (accountId?: string) =>
  go('TABBAR_BANK', { screen: 'BANK_ACCOUNTS', params: accountId && { accountId } });
const choose = (accountId: string) =>
  act(async () => void app.store.dispatch(setActiveAccount({ accountId })));
/** Long enough for the sandbox to answer. */
const sleep = () => new Promise((resolve) => setTimeout(resolve, 200));
const pause = () => act(sleep);
const loadSomethingElse = () =>
  act(async () => void app.store.dispatch(fetchTransactions({ accountId: BANKS[2] })));

// The choice made before the first opening is lost to the own account, while the one made before
// the second opening stays.
test('only the first opening chooses the account: the first one, or the one that was asked for', async () => {
  await enter();
  await choose(BANKS[0]);
  expect(activeId()).toBe(BANKS[0]);
  await openTab();
  await waitFor(() => expect(activeId()).toBe(OWN));

  await go('TABBAR_HOME');
  await choose(BANKS[1]);
  await openTab();
  await screen.findByText('Informations');
  expect(activeId()).toBe(BANKS[1]);
});

test('the tab opened on an account shows that one', async () => {
  await enter();
  await openTab(BANKS[1]);
  await screen.findByText('Informations');
  expect(activeId()).toBe(BANKS[1]);
});

// The failure has no `once`, so it lasts until `stopFailing`: the first press of the button fails
// again, and only the second one brings the transactions.
test('a failed refresh stays with its account, until the button loads it again', async () => {
  await enter();
  await openTab();
  await screen.findByText('Virement');
  // Set only after the first load has been drawn, so that it hits the refresh and not the opening.
  await app.sandbox.fail({ path: transactionsOf(OWN), status: 500 });
  await act(async () => {
    // The invoicing tab has a list, too.
    screen.UNSAFE_getAllByType(FlatList)[0].props.onRefresh();
    await sleep();
  });
  await screen.findByText('Oups');
  // The earlier transactions must not stay in sight beside the error.
  expect(screen.queryByText('Virement')).toBeNull();

  // Going to another account and back must neither lose the error nor carry it over to the other
  // one.
  await choose(BANKS[0]);
  await screen.findByText('Galerie Lumière');
  await choose(OWN);
  fireEvent.press(await screen.findByText('Actualiser'));
  // A spinner stands in its place until the load has failed again.
  const button = await screen.findByText('Actualiser');
  expect(screen.getByText('Oups')).toBeOnTheScreen();
  await app.sandbox.stopFailing();
  fireEvent.press(button);
  await screen.findByText('Virement');
});

// Two ways to a failed state are tried: a load that really fails while the tab isn't in front, and
// a status that is put into the store by hand.
test('what has failed behind another tab is loaded when this one comes to the front', async () => {
  await app.sandbox.fail({ path: transactionsOf(OWN), status: 500 });
  await enter();
  await pause();
  // Lifted before the opening, so that a load made by the opening can succeed.
  await app.sandbox.stopFailing();
  await openTab();
  await screen.findByText('Virement');
  expect(screen.queryByText('Oups')).toBeNull();

  await go('TABBAR_HOME');
  await pause();
  await act(async () => void app.store.dispatch(setAccountStatus({ id: OWN, status: 'REQUEST_TIMED_OUT' })));
  await openTab();
  await screen.findByText('Virement');
});

test('pulling the list down also brings what is new on the card above it', async () => {
  await enter();
  await openTab(BANKS[0]);
  await screen.findByText('Galerie Lumière');
  // Changes the account in the sandbox only. The store learns of it if the pull asks for the
  // account as well as for its transactions.
  await app.sandbox.act('set-account', { id: BANKS[0], status: 'PASSWORD_CHANGE_REQUIRED' });
  await act(async () => screen.UNSAFE_getAllByType(FlatList)[0].props.onRefresh());
  await screen.findByText('Un nouveau mot de passe est nécessaire');
});

test('a transfer that was just made is in sight; nothing else scrolls the list', async () => {
  await enter();
  await openTab();
  await screen.findByText('Virement');
  // Put on the prototype, so the calls of all lists are counted, whichever one is drawn. The empty
  // implementation keeps them from really scrolling.
  const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset').mockImplementation();
  // Each round makes one transfer, then leaves the tab and comes back. The count is 1 after the
  // first transfer and still 1 after the return, then 2 and still 2.
  for (const transfers of [1, 2]) {
    await act(async () => navigationRef.navigate('MODAL_TRANSFER_CONFIRM'));
    fireEvent.press(screen.getByText('Voir la transaction'));
    await waitFor(() => expect(scroll).toHaveBeenCalledTimes(transfers));
    fireEvent.press(screen.getByRole('button', { name: 'Accueil' }));
    await pause();
    fireEvent.press(screen.getByRole('button', { name: 'Comptes' }));
    await pause();
    expect(scroll).toHaveBeenCalledTimes(transfers);
  }
});

test('a next page that fails is missed at the end of the list, and can be asked for again', async () => {
  await enter();
  await openTab();
  await screen.findByText('Virement');
  const count = () => app.getState().transactions[OWN]?.data.length;
  // Waits for the first 40, or the single failure set next could be used up by an earlier load.
  await waitFor(() => expect(count()).toBe(40));
  await app.sandbox.fail({ path: transactionsOf(OWN), status: 500, once: true });
  await act(async () => screen.UNSAFE_getAllByType(FlatList)[0].props.onEndReached());
  fireEvent.press(await screen.findByText('Réessayer'));
  // The repeated request adds 20 transactions to the 40 that were kept.
  await waitFor(() => expect(count()).toBe(60));
  expect(screen.queryByText('Réessayer')).toBeNull();
});

test('a load whose place another one takes begins again, and the button of the panel is free', async () => {
  await enter();
  // The delay keeps this load under way long enough for another account's load to take its place.
  await app.sandbox.fail({ path: transactionsOf(BANKS[0]), delay: 200 });
  await openTab(BANKS[0]);
  await screen.findByText('Informations');
  await loadSomethingElse();
  expect(screen.queryByText(/^Vos prochaines opérations/)).toBeNull();
  await screen.findByText('Galerie Lumière');

  await app.sandbox.stopFailing();
  // This one fails the account itself, not its transactions, and only once.
  await app.sandbox.fail({ path: `/bank/accounts/${BANKS[0]}`, status: 500, once: true });
  await choose(BANKS[0]);
  await screen.findByText('Oups');
  // The load that the button starts gets no answer, so the test can't pass by that load simply
  // finishing in time.
  await app.sandbox.fail({ path: transactionsOf(BANKS[0]), never: true });
  fireEvent.press(screen.getByText('Actualiser'));
  await loadSomethingElse();
  await screen.findByText('Galerie Lumière');
});

// Each row holds the end of the test's name, what the customer does while the answer is pending,
// and the screens expected after it. The `$` in two patterns demands that nothing has opened on
// top of the accounts.
test.each<[string, () => unknown, RegExp]>([
  ['open', () => {}, /CHEQUE_ROOT/],
  [
    'don’t once the sheet is closed',
    () => fireEvent.press(screen.getByLabelText('Fermer')),
    /BANK_ACCOUNTS\)\)\)$/,
  ],
  [
    'don’t once the customer was elsewhere',
    async () => {
      // Ends on the same screen as it began: having been away is enough to keep the cheques from
      // opening.
      await go('TABBAR_HOME');
      await openTab();
    },
    /BANK_ACCOUNTS\)\)\)$/,
  ],
])('cheques on a slow connection %s', async (_case, meanwhile, screens) => {
  // Replaced by the `resolve` of the promise below, so that the test itself decides when the
  // answer arrives.
  let answer = (_form: object) => {};
  const form = new Promise<object>((resolve) => {
    answer = resolve;
  });
  const load = jest.spyOn(CorporateApi, 'getChecksFormUrl').mockReturnValueOnce(form as never);
  await enter();
  // It includes cheques.
  await act(() => app.run(fetchCorporateOffer()));
  await openTab();
  fireEvent.press(await screen.findByText('Autres'));
  fireEvent.press(await screen.findByText('Chèques'));
  // The request must be under way before the customer does anything else, or the case would test
  // no pending answer.
  await waitFor(() => expect(load).toHaveBeenCalled());
  await meanwhile();
  answer({});
  await pause();
  expect(openScreens()).toMatch(screens);
});

test('what the customer has confirmed at the bank is noticed by itself', async () => {
  await app.sandbox.act('set-account', { id: BANKS[0], status: 'USER_ACTION_REQUIRED' });
  await enter();
  await openTab(BANKS[0]);
  await screen.findByText('Votre banque attend une confirmation');
  // Changed in the sandbox alone. Nothing is dispatched or pressed afterwards, so the screen has
  // to find out by asking again, which is why the wait below is so long.
  await app.sandbox.act('set-account', { id: BANKS[0], status: 'SUCCESS' });
  await screen.findByText('Galerie Lumière', {}, { timeout: 15_000 });
});

// Deletes the active account at index 1 and expects the one at index 2 to follow, not the own
// account.
test('an account that is gone gives way to the card in front', async () => {
  await enter();
  await openTab(BANKS[1]);
  await screen.findByText('Informations');
  await act(() => app.run(deleteAccount({ accountId: BANKS[1] })));
  await waitFor(() => expect(activeId()).toBe(BANKS[2]));
  await screen.findByText('Votre compte est déconnecté');
});

test('without any account the list is asked for once at each opening', async () => {
  await enter('hugo');
  // Compares the whole path, so requests for one account or its transactions don't count.
  const count = async () =>
    (await app.sandbox.requests()).filter(({ path }) => path === '/bank/accounts').length;
  // `enter` has already asked for the list, so only what comes on top of that is measured.
  const before = await count();
  // The first opening must give `before + 1`, the second `before + 2`. The pause leaves time for a
  // surplus request to show up.
  for (const opening of [1, 2]) {
    await openTab();
    await pause();
    expect(await count()).toBe(before + opening);
    await go('TABBAR_HOME');
  }
});
