/*
 * Runs the connector through the real store and navigators, with the bank APIs mocked and time
 * faked. A test opens the page step, plays the page's messages or a link's answer into it, lets
 * time pass and looks at the screens that are open. The store and the mocks' usual answers are set
 * anew before each test, so a test that needs another answer sets it before the call it is meant
 * for.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { store as createStore } from '@/app/store';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { setAccounts, setTavixWidgetResponse } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount, TavixWidgetResponse } from '@/business/bank/accounts/accountsTypes';
import { aggregationApi } from '@/business/bank/accounts/aggregationApi';
import { setProviders, setSelectedProviderId } from '@/business/bank/accounts/aggregationSlice';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import { setCorporate, setSelectedOffer } from '@/business/corporate/corporateSlice';
import type { Corporate, CorporateOffer } from '@/business/corporate/corporateTypes';
import { setAuthenticatedUser } from '@/business/user/userSlice';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';

/** Without a service there is no tab for them. */
const OFFER = { services: [{ id: 'paymentTerminal', type: 'SERVICE', category: 'FINANCING_PAYMENT' }] };
const PAGE = { widgetURL: 'https://connector.example/page?session=opens-the-bank' };
const ADDING = { type: 'add_connection' };
/**
 * This account belongs to "verger" while "horizon" is the bank chosen last, so a test can tell
 * which of the two a screen names.
 */
const RENEWING = { type: 'edit_credentials', accountId: 'account' };
const ACCOUNT = {
  id: 'account',
  source: 'external',
  name: '',
  iban: '',
  createdAt: '2024-01-01',
  providerId: 'verger',
};
const IDS = { connection_id: 'connection', queue_id: 'queue' };
/**
 * The same two ids as the page spells them above, in the form that the synchronisation is called
 * with.
 */
const CONNECTION = { connectionId: 'connection', queueId: 'queue' };
const ANSWER = { result: 'success', status: 'success', ...CONNECTION } as TavixWidgetResponse;

const PAGES = 'APP(APP_LANDING)';
/**
 * Screens stand in the order they were opened, with the steps of a navigator in brackets after its
 * name.
 */
const CONNECTOR = `${PAGES} MODAL_ADD_AGGREGATED_ACCOUNT(AGGREGATED_WIDGET)`;
const TROUBLE = `${CONNECTOR} MODAL_TECHNICAL_ERROR`;
const ADDED = `${PAGES} MODAL_ADD_AGGREGATED_ACCOUNT(AGGREGATED_WIDGET AGGREGATED_ACCOUNT_CREATION_SUCCEED)`;
const RENEWED = ADDED.replace('CREATION', 'RESYNC');

const reports = collectReports();
let store: ReturnType<typeof createStore>;
let getAddress: jest.SpyInstance;
let synchronise: jest.SpyInstance;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  const accounts = [ACCOUNT as BankAccount];
  getAddress = jest.spyOn(aggregationApi, 'getTavixAddConnectionWidget').mockResolvedValue(PAGE);
  jest.spyOn(aggregationApi, 'getTavixEditConnectionWidget').mockResolvedValue(PAGE);
  synchronise = jest.spyOn(aggregationApi, 'postTavixSyncAccounts').mockResolvedValue(accounts);
  jest.spyOn(accountsApi, 'getAccounts').mockResolvedValue(accounts);
  jest.spyOn(accountsApi, 'getAccount').mockResolvedValue(accounts[0]);
  store = createStore();
  store.dispatch(setAccounts(accounts));
  store.dispatch(
    setProviders({
      providers: ['horizon', 'verger'].map((id) => ({
        id,
        name: `Bank ${id}`,
        logoUrl: `https://${id}.example`,
      })),
    }),
  );
  store.dispatch(setSelectedProviderId('horizon'));
});

/** Lets time pass. What has changed is drawn first, and may start timers of its own. */
async function wait(seconds: number) {
  // With wait(13) the clock moves by 0 and then by 13,000 ms; in a single stride, a timer set by
  // the first redraw could start when the time is already over.
  await act(() => jest.advanceTimersByTimeAsync(0));
  await act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
}
const getPage = () => screen.UNSAFE_queryByType('WebView' as never);
const fire = (event: string, nativeEvent: object) => fireEvent(getPage()!, event, nativeEvent);
/** All of them arrive before anything is drawn. */
const tell = (...messages: unknown[]) =>
  act(async () => {
    // Fetched once, because the first message may take the page away while the rest are still on
    // their way to it.
    const page = getPage()!;
    for (const message of messages) {
      // A string goes out as it is, which lets a test send something that is no JSON.
      const data = typeof message === 'string' ? message : JSON.stringify(message);
      fireEvent(page, 'message', { nativeEvent: { data } });
    }
  });
/**
 * Gives back a step to run later, so it can stand in the table below; the fields passed override
 * those of a complete, successful answer.
 */
const answer = (fields: object) => () =>
  act(async () => void store.dispatch(setTavixWidgetResponse({ ...ANSWER, ...fields })));

async function open(params: object = ADDING) {
  showNavigators(store);
  act(() =>
    navigationRef.navigate('MODAL_ADD_AGGREGATED_ACCOUNT', { screen: 'AGGREGATED_WIDGET', params } as never),
  );
  // This second counts towards the page's time limit: a wait of 13 makes 14 in all, one of 15
  // makes 16.
  await wait(1);
}

const STARTED = { eventName: 'synchronization_start', ...IDS };
/**
 * Carries no queue id, so the one in the expected call can only come from STARTED.
 */
const SYNCED = { eventName: 'synchronization_success', connection_id: 'connection' };
const CONSENTED = { eventName: 'consent_for_accounts_success', connection_id: 'connection' };
const FAILED = { eventName: 'consent_for_accounts_failure' };

// Both rows send the same two events in opposite order, because adding ends with the consent and
// renewing with the synchronisation.
test.each([
  ['adds a bank', ADDING, SYNCED, CONSENTED, ADDED],
  ['renews a connection', RENEWING, CONSENTED, SYNCED, RENEWED],
])('the page %s', async (_, params, progress, done, screens) => {
  await open(params);
  await tell(STARTED, progress);
  // The event that ends the other kind of connection must not end this one.
  expect(synchronise).not.toHaveBeenCalled();
  // Told twice, yet the single call expected below shows that the end is handled once.
  await tell(done, done);
  expect(getPage()).toBeNull();
  await wait(200);
  expect(synchronise.mock.calls).toEqual([[CONNECTION]]);
  expect(openScreens()).toBe(screens);
  // Neither the bank chosen last nor none: that of the account.
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ id: 'account', logo: 'https://verger.example' });
});

test.each([
  [{ ...FAILED, event_status: 'AUTH_FAILED' }, 'MODAL_TAVIX_FAILED'],
  [{ ...FAILED, event_status: 'USER_ACTION_REQUIRED' }, 'MODAL_TAVIX_USER_ACTION_REQUIRED'],
  [{ ...FAILED, event_status: 'PASSWORD_CHANGE_REQUIRED' }, 'MODAL_TAVIX_PASSWORD_CHANGE_REQUIRED'],
  [{ ...FAILED, event_status: 'TOO_MANY_ATTEMPTS' }, 'MODAL_TAVIX_TOO_MANY_ATTEMPTS'],
  [{ ...FAILED, event_status: 'SERVICE_UNAVAILABLE' }, 'MODAL_TAVIX_SERVICE_UNAVAILABLE'],
])('%p opens %s, and nothing follows', async (event, modal) => {
  await open(RENEWING);
  await tell(STARTED, event, event);
  await wait(200);
  // The modal has taken the connector's place, so closing it does not lead back to the page.
  expect(openScreens()).toBe(`${PAGES} ${modal}`);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({
    name: 'Bank verger',
    logo: 'https://verger.example',
  });
});

type Step = () => unknown;

/**
 * Holds just for the next call, ahead of the mock's lasting answer, and is set when the step runs,
 * not when the table is built.
 */
const neverAnswer = (spy: jest.SpyInstance) => () => spy.mockReturnValueOnce(new Promise(() => {}));

// The clock of a synchronisation runs from its start event: 119 seconds are allowed, 120 are too
// many. Another progress event stops it, as the row with challenge_enter alone shows, and a new
// start sets it going again. Accounts or transactions that never come do not keep the success
// away: it is there after 6 seconds.
test.each<[string, Step[], string]>([
  ['a page that takes its time', [() => wait(13)], CONNECTOR],
  ['a silent page', [() => wait(15)], `${PAGES} MODAL_TAVIX_WIDGET_ERROR`],
  ['a page that says anything', [() => tell('Bonjour'), () => wait(200)], CONNECTOR],
  [
    'a synchronisation that stands still',
    [
      () => tell(STARTED),
      () => wait(119),
      () => tell({ eventName: 'challenge_enter' }, STARTED),
      () => wait(120),
    ],
    `${PAGES} MODAL_TECHNICAL_ERROR`,
  ],
  [
    'one that moves',
    [() => tell(STARTED), () => wait(119), () => tell({ eventName: 'challenge_enter' }), () => wait(200)],
    CONNECTOR,
  ],
  ['a failure without a status', [() => tell(STARTED, FAILED), () => wait(200)], TROUBLE],
  ['an end without a connection', [() => tell({ eventName: 'consent_for_accounts_success' })], TROUBLE],
  [
    'a synchronisation that fails',
    [() => synchronise.mockRejectedValue(new Error()), () => tell(CONSENTED)],
    TROUBLE,
  ],
  [
    'one whose accounts are never listed',
    [neverAnswer(jest.spyOn(accountsApi, 'getAccounts')), () => tell(CONSENTED), () => wait(6)],
    ADDED,
  ],
  [
    'one whose transactions never come',
    [neverAnswer(jest.spyOn(transactionsApi, 'getTransactions')), () => tell(CONSENTED), () => wait(6)],
    ADDED,
  ],
  ['one without accounts', [() => synchronise.mockResolvedValue([]), () => tell(CONSENTED)], TROUBLE],
  ['a link that brings a success', [answer({})], ADDED],
  ['a link after that success', [() => tell(CONSENTED), () => wait(0), answer({})], ADDED],
  ['a link that brings a refusal', [answer({ status: 'error' })], TROUBLE],
  ['a link without the synchronisation', [answer({ queueId: undefined })], TROUBLE],
  ['a link whose synchronisation fails', [() => synchronise.mockResolvedValue([]), answer({})], TROUBLE],
])('where %s leads', async (_, steps, screens) => {
  await open();
  for (const step of steps) await step();
  // Lets promises settle and the last change be drawn before the screens are read.
  await wait(0);
  expect(openScreens()).toBe(screens);
});

test('an answer that came while nobody listened makes the page needless', async () => {
  await answer({})();
  await open();
  await wait(20);
  expect(getAddress).not.toHaveBeenCalled();
  expect(synchronise.mock.calls).toEqual([[CONNECTION]]);
  expect(openScreens()).toBe(ADDED);
  // Emptied once used, or the next connector opened could take the same answer for its own.
  expect(store.getState().accounts.tavixWidgetResponse).toBeNull();
});

test.each([
  ['a success', CONSENTED],
  ['a failure', FAILED],
])('whoever comes back from %s finds a new page', async (_, event) => {
  await open();
  await tell(STARTED, event);
  await wait(1);
  act(() => navigationRef.goBack());
  await wait(1);
  expect(getAddress).toHaveBeenCalledTimes(2);
  await tell({ ...CONSENTED, connection_id: 'other' });
  // The queue id told on the first page is not carried over: the new page has sent none, so it is
  // empty.
  expect(synchronise).toHaveBeenLastCalledWith({ connectionId: 'other', queueId: '' });
});

test('nobody leaves while the accounts of a connected bank come', async () => {
  // setTimeout hands its third argument to resolve, so the account arrives after 5 seconds.
  synchronise.mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 5000, [ACCOUNT])));
  await open();
  await tell(CONSENTED);
  act(() => navigationRef.goBack());
  // Still within those 5 seconds, so going back has no effect.
  expect(openScreens()).toBe(CONNECTOR);
  await wait(10);
  expect(openScreens()).toBe(ADDED);
});

test('in the opening of an offer of tools alone, the way back from a connected bank leads on', async () => {
  store.dispatch(setSelectedOffer({ offerType: 'STRICTLY_MANAGEMENT_TOOLS' } as CorporateOffer));
  const user = { id: 'hugo', email: 'hugo@mail.example', emailVerified: true, phoneNumber: '+33639980001' };
  store.dispatch(setAuthenticatedUser({ user: user as AuthenticatedUser }));
  store.dispatch(setCorporate({ corporate: { siren: '000000018', subBankId: '1' } as Corporate }));
  showNavigators(store);
  act(() => navigationRef.navigate('APP', { screen: 'ONBOARDING_AGGREGATION' }));
  const step = { screen: 'AGGREGATED_WIDGET', params: ADDING };
  act(() => navigationRef.navigate('MODAL_ADD_AGGREGATED_ACCOUNT', step as never));
  await wait(1);
  await tell(CONSENTED);
  await wait(1);
  expect(openScreens()).toContain('AGGREGATED_ACCOUNT_CREATION_SUCCEED');
  // Goes through resumeSignIn, which opens the app's entry and signs in, and the customer lands on
  // a further onboarding step.
  act(() => navigationRef.goBack());
  await wait(1);
  expect(openScreens()).toContain('ONBOARDING_SEPA');
});

test('the declaration of turnover goes on where it was left', async () => {
  store.dispatch(setSelectedOffer(OFFER as CorporateOffer));
  await open({ ...RENEWING, redirectToTDAE: true, sortKey: 'may' });
  await tell(SYNCED);
  await wait(1);
  // The declaration takes the place of the success screen, with sortKey handed through to it.
  expect(openScreens()).toMatch(/TABBAR_SERVICES\(.*TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION\)+$/);
  expect(JSON.stringify(navigationRef.getCurrentRoute()?.params)).toContain('"sortKey":"may"');
});

test('no report tells of a session, or of more than the known fields of an event', async () => {
  await open();
  // The session stands in the query, and both events below carry this address, so a report that
  // copied it whole would fail the last check.
  const url = `${PAGE.widgetURL}#result=error`;
  fire('error', { nativeEvent: { code: -2, description: 'Unreachable', url } });
  fire('navigationStateChange', { url });
  // The login is not among the four fields that readConnectorEvent keeps, so it must not turn up
  // in a report.
  await tell({ ...FAILED, login: 'camille-at-the-bank' });
  const all = reports.join();
  expect(all).toContain('onError callback');
  expect(all).toContain('onNavigationStateChange callback');
  expect(all).toContain('consent_for_accounts_failure');
  expect(all).not.toMatch(/opens-the-bank|camille-at-the-bank/);
});
