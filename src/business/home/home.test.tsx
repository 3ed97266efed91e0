/*
 * Tests the home tab with a started application whose requests go to a sandbox. Some tests show
 * the navigators and move between the tabs, others render only the notices or a hook inside
 * `wrapper`. The sandbox is told which requests fail, wait or never end, and its log of requests
 * shows what was asked for. One application serves the whole run, so each test begins by signing
 * in anew.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import type { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
import { setAccountStatus, setAccountsReady } from '@/business/bank/accounts/accountsSlice';
import { fetchCorporateLifecycle, fetchUserCorporate } from '@/business/corporate/corporateActions';
import { setFetchingCorporate } from '@/business/corporate/corporateSlice';
import { HomeNotices } from '@/business/home/components/notices/HomeNotices';
import { useNextNotifications } from '@/business/home/hooks/useNextNotifications';
import { fetchInAppNotifications } from '@/business/notifications/inAppNotificationsActions';
import { setTdaeInformation, setTdaeRecords } from '@/business/tdae/tdaeSlice';
import type { TdaeCorporateInfo, TdaeRecord } from '@/business/tdae/tdaeTypes';
import { enterApplication } from '@/business/user/enterApplication';
import { signIn, signOut } from '@/business/user/userActions';
import { selectAlert } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { type Application, startApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../sandbox/personas';

const OWN = '/bank/accounts/account-10000004';
/**
 * The amount as it is drawn, sign and grouping included.
 */
const BALANCE = '+9 875';
const NOTIFICATIONS = '/tools/in-app-notifications';

let app: Application;
collectReports();
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.stop());
// Sign-out comes before the reset and sign-in after it. The exact counts of requests below rely on
// this fresh start.
beforeEach(async () => {
  await app.run(signOut());
  await app.sandbox.reset();
  await app.signIn('thomas@mail.example');
});

/**
 * Inside an async `act`, so that the effects set off by the move have been flushed before the next
 * line.
 */
const go = (name: 'TABBAR' | 'TABBAR_HOME' | 'TABBAR_BANK' | 'TABBAR_INVOICE') =>
  act(async () => navigationRef.navigate(name));
/**
 * Counts by the exact path; a path with a star would find nothing here.
 */
const count = async (path: string) =>
  (await app.sandbox.requests()).filter((request) => request.path === path).length;
const wrapper = ({ children }: { children: ReactNode }) => (
  <Provider store={app.store}>
    <NavigationContainer>{children}</NavigationContainer>
  </Provider>
);

/**
 * Fills the store for tests that do not go through the entry into the application. The accounts
 * are marked ready only after the three requests have ended.
 */
async function load() {
  await Promise.all([fetchUserCorporate(), fetchCorporateLifecycle(), fetchAccounts()].map(app.run));
  app.store.dispatch(setAccountsReady('READY'));
}

test('a look at the bank tab during the first refresh leaves the balance, and so does a failed one', async () => {
  await load();
  // The delay keeps the first refresh under way while the tabs change.
  await app.sandbox.fail({ path: OWN, delay: 300 });
  showNavigators(app.store);
  await go('TABBAR');
  // The account is still being refreshed: no figures yet.
  expect(screen.queryByText(BALANCE)).toBeNull();
  await go('TABBAR_BANK');
  await go('TABBAR_HOME');
  await screen.findByText(BALANCE);

  await app.sandbox.fail({ path: OWN, status: 500 });
  // Taken before the tabs change, so that a higher count proves a second refresh.
  const before = await count(OWN);
  await go('TABBAR_BANK');
  await go('TABBAR_HOME');
  await waitFor(async () => expect(await count(OWN)).toBeGreaterThan(before));
  // Waits until the failure has reached the store; checked earlier, the balance would prove
  // nothing.
  await waitFor(() => expect(app.getState().accounts.list[0].status).toBe('ZELTO_ERROR'));
  screen.getByText(BALANCE);
  // The failed refresh brings neither the tile for a broken connection nor an alert.
  expect(screen.queryByText('Connectez votre banque')).toBeNull();
  expect(selectAlert(app.getState()).title).toBeNull();
});

test('the balance waits for no connected bank, nor for the notifications or the invoices', async () => {
  // These requests never get an answer, so the balance can appear only if nothing on its way waits
  // for them.
  for (const path of ['/bank/accounts/account-thomas-atelier*', NOTIFICATIONS, '/invoice/*']) {
    await app.sandbox.fail({ path, never: true });
  }
  showNavigators(app.store);
  const phone = { deviceName: '', deviceSerialNumber: '' };
  // Signs in again although `beforeEach` has done so: this time the loading meets the requests
  // that hang.
  await act(() => app.run(signIn({ username: 'thomas@mail.example', password: PASSWORD, ...phone })));
  await act(async () => enterApplication(app.store.dispatch, ['TABBAR']));
  await screen.findByText(BALANCE);
});

test('the tab loads what it shows when the company has come; the offer of a card opens once', async () => {
  await app.sandbox.act('set-next-action', { corporateId: 'corporate-thomas', nextAction: 'card_order' });
  await load();
  // Marks the company as being fetched, which makes the loads on focus return at once. The offer
  // of the card does not look at this flag and opens all the same.
  app.store.dispatch(setFetchingCorporate(true));
  showNavigators(app.store);
  await go('TABBAR');
  expect(openScreens()).toMatch(/ MODAL_CARD_ORDER_AVAILABLE$/);
  await act(async () => navigationRef.goBack());
  expect(await count(NOTIFICATIONS)).toBe(0);
  // The flag is part of the focus callback's dependencies: its change runs the loads again, though
  // the tab never left the front.
  act(() => void app.store.dispatch(setFetchingCorporate(false)));
  await waitFor(async () => expect(await count(NOTIFICATIONS)).toBe(1));
  // The offer belongs to the first appearance of the tab, not to its focus, so coming back must
  // not open it again.
  await go('TABBAR_BANK');
  await go('TABBAR_HOME');
  expect(openScreens()).not.toContain('MODAL');
});

test('the tab asks for the declarations each time it comes to the front, until it has them', async () => {
  const declarations = '/services/corporate-thomas/tdae';
  // First the reads of the information, then those of the records.
  const reads = async () => [await count(`${declarations}/info`), await count(`${declarations}/records`)];
  const comeBack = async () => {
    await go('TABBAR_BANK');
    await go('TABBAR_HOME');
  };
  await app.sandbox.act('set-declaration', { corporateId: 'corporate-thomas', status: 'Accepted' });
  // Each of the two paths fails a single time, which spreads the loading over three visits.
  await app.sandbox.fail({ path: `${declarations}/info`, status: 500, once: true });
  await app.sandbox.fail({ path: `${declarations}/records`, status: 500, once: true });
  await load();
  showNavigators(app.store);
  await go('TABBAR');
  // First visit: the information fails, and the records are not asked for.
  await waitFor(async () => expect(await reads()).toEqual([1, 0]));
  await comeBack();
  // Second visit: the information comes, the records fail, and there is no tile yet.
  await waitFor(async () => expect(await reads()).toEqual([2, 1]));
  expect(screen.queryByText('DÉCLARATION URSSAF')).toBeNull();
  // Third visit: only the records are read again, which makes [2, 2], and the tile appears. The
  // fourth visit adds no request.
  await comeBack();
  await screen.findByText('DÉCLARATION URSSAF');
  await comeBack();
  expect(await reads()).toEqual([2, 2]);
  expect(selectAlert(app.getState()).title).toBeNull();
});

test('a page that was scrolled and closed leaves no shadow under the headers of the tabs', async () => {
  await load();
  showNavigators(app.store);
  await go('TABBAR');
  await act(async () => navigationRef.navigate('HOME_SETTINGS_MAIN'));
  const contentOffset = { x: 0, y: 120 };
  // Scrolls the settings page by 120, enough to be away from its top when it is closed.
  fireEvent.scroll(screen.getByTestId('SCROLLVIEW'), { nativeEvent: { contentOffset } });
  await act(async () => navigationRef.goBack());
  for (const [tab, title] of [['TABBAR_HOME', /^Bon/] as const, ['TABBAR_INVOICE', 'Facturation'] as const]) {
    await go(tab);
    let header = screen.getByRole('heading', { name: title }).parent;
    // Climbs from the title to the nearest ancestor with a shadow.
    while (!StyleSheet.flatten(header?.props.style)?.boxShadow) header = header!.parent;
    // A colour that ends in `,0)` is fully transparent: the shadow is set but not visible.
    expect(StyleSheet.flatten(header!.props.style).boxShadow).toMatch(/,0\)$/);
  }
});

test('near the end of the list one page loads at a time, and one that fails is asked for again', async () => {
  // The first page, and the first request of the count.
  await app.run(fetchInAppNotifications());
  const { result } = renderHook(useNextNotifications, { wrapper });
  // Three calls at once, as scrolling near the end produces them; they may cost one request
  // together.
  const scroll = () => act(async () => void (await Promise.all([1, 2, 3].map(result.current.loadNext))));
  await app.sandbox.fail({ path: NOTIFICATIONS, status: 500, once: true });
  await scroll();
  // The first page and the failed one make 2, and the failure has ended the loading.
  expect([await count(NOTIFICATIONS), result.current.isLoading]).toEqual([2, false]);
  // The failed page is asked for again as request 3, the page after it is request 4. The last
  // scroll finds nothing more to load and leaves the count at 4.
  await scroll();
  await scroll();
  expect(await count(NOTIFICATIONS)).toBe(4);
  await scroll();
  expect(await count(NOTIFICATIONS)).toBe(4);
});

const CONNECT = 'Connectez votre banque';
const RECONNECT = 'Veuillez reconnecter votre banque';

test.each<[EnumAccountStatuses, string | undefined]>([
  ['SUCCESS', undefined],
  ['ZELTO_ERROR', undefined],
  ['AUTH_FAILED', CONNECT],
  ['NEW_CHANNEL_AVAILABLE', RECONNECT],
])('what a connection with the status %s asks for', async (status, text) => {
  await app.run(fetchAccounts());
  // Sets the status straight in the store, without a refresh by the bank.
  app.store.dispatch(setAccountStatus({ id: 'account-thomas-atelier', status }));
  render(<HomeNotices />, { wrapper });
  // Looks for both texts, so a second tile fails the test as well as a wrong one.
  expect([CONNECT, RECONNECT].filter((each) => screen.queryByText(each))).toEqual(text ? [text] : []);
  // The heading comes and goes with the tiles.
  expect(screen.queryAllByText('NOTIFICATIONS')).toHaveLength(text ? 1 : 0);
});

/**
 * A record of 2024 that is still to be declared; the cast allows the other fields to be left out.
 */
const record = (fields: Partial<TdaeRecord>) =>
  ({ state: 'InProgress', status: 'NotDeclared', year: 2024, ...fields }) as TdaeRecord;
const FIRST_QUARTER = record({ periodicity: 'Quarterly', trimester: 1 });

// March and April differ in the form before a vowel, two records share one text, and a record
// without a rhythm leaves the title alone.
test.each<[TdaeRecord[], string | undefined]>([
  [[FIRST_QUARTER], 'Déclarer votre 1er trimestre 2024'],
  [[record({ periodicity: 'Monthly', month: 3 })], 'Déclarer votre mois de mars 2024'],
  [[record({ periodicity: 'Monthly', month: 4 })], 'Déclarer votre mois d’avril 2024'],
  [[FIRST_QUARTER, FIRST_QUARTER], 'Plusieurs périodes sont à déclarer'],
  [[record({ periodicity: 'Undefined' })], undefined],
])('the declaration of %j', (records, description) => {
  // The company has changed its rhythm meanwhile.
  app.store.dispatch(setTdaeInformation({ status: 'Accepted', periodicity: 'Monthly' } as TdaeCorporateInfo));
  // The quarterly record must keep its quarter although the company is now monthly.
  app.store.dispatch(setTdaeRecords(records));
  render(<HomeNotices />, { wrapper });
  // The pattern also catches an unexpected description, so the last case proves that none is
  // drawn.
  const texts = screen.getAllByText(/^(DÉCLARATION|Déclarer|Plusieurs)/).map(({ props }) => props.children);
  expect(texts).toEqual(['DÉCLARATION URSSAF', ...(description ? [description] : [])]);
});
