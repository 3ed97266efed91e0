/*
 * Tests the way of a push notification from the phone's raw data to the screen it opens, and the
 * registration of the phone's token. The reading is tested as a plain function; the rest runs in
 * one started application with a sandbox for a back end, which all tests share. Each test
 * therefore begins signed out, with a reset sandbox and no reports, and has to put back the mocks
 * it changes for good. Screens are compared as one line of text that shows how the navigators are
 * nested.
 */
import { setSelectedOffer } from '@/business/corporate/corporateSlice';
import type { CorporateOffer } from '@/business/corporate/corporateTypes';
import '@/testing/emptyScreens';
import { act, waitFor } from '@testing-library/react-native';
import * as Notifications from 'expo-notifications';
import { Platform } from 'react-native';
import { setAccounts } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { fetchUserCorporate } from '@/business/corporate/corporateActions';
import { selectNotification } from '@/business/notifications/notificationSelectors';
import { type Redirection, setNotification } from '@/business/notifications/notificationSlice';
import { readPushNotification } from '@/business/notifications/readPushNotification';
import { setMessages } from '@/business/sca/scaSlice';
import type { ScaMessage } from '@/business/sca/scaTypes';
import { getAuthorization, signOut } from '@/business/user/userActions';
import { setAuthenticatedUser, setSignInSuccess } from '@/business/user/userSlice';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { navigationRef } from '@/core/navigation/navigationRef';
import { setUpdateAvailable } from '@/core/updates/updateAvailableSlice';
import { pushNotifications } from '@/platform/push-notifications';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { type Application, startApplication } from '@/testing/startApplication';

/** Without a service there is no tab for them. */
const OFFER = { services: [{ id: 'paymentTerminal', type: 'SERVICE', category: 'FINANCING_PAYMENT' }] };
const MESSAGE = { messageId: 'm1' } as ScaMessage;
const OPERATION = { redirectionId: 'scaOperation', params: { messageId: 'm1' } };
/**
 * What is left when a notification names no target, and also what the slice holds after a reset.
 */
const NOTHING = { redirectionId: undefined, params: {} };
const authMessage = { messageId: 'm1' };

let app: Application;
const reports = collectReports();
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.stop());
// Signing out clears the redirection but not `isOpened`, so the tests compare `redirectionId`
// where an earlier test may have opened something.
beforeEach(async () => {
  await app.run(signOut());
  await app.sandbox.reset();
  // Emptied in place, because `reports` is the one array made before the tests.
  reports.splice(0);
});

// On Android the operation arrives as JSON text in `message` and goes before a `redirectionId`
// beside it: the third case says "home" and still leads to the operation. Text that is no JSON, or
// is "null", falls back to the plain fields.
test.each<[string, unknown, Redirection]>([
  ['a plain push', { redirectionId: 'card', params: { a: 1 } }, { redirectionId: 'card', params: { a: 1 } }],
  ['one without parameters', { redirectionId: 'card' }, { redirectionId: 'card', params: {} }],
  ['an operation to approve', { message: JSON.stringify({ authMessage }), redirectionId: 'home' }, OPERATION],
  ['an operation without an id', { message: '{"authMessage":{}}' }, NOTHING],
  ['"null" for a message', { message: 'null', redirectionId: 'home' }, { redirectionId: 'home', params: {} }],
  ['no JSON', { message: '{', redirectionId: 'home' }, { redirectionId: 'home', params: {} }],
  ['no data', undefined, NOTHING],
])('Android reads %s', (_case, data, expected) => {
  // Replaced for this test alone: the iPhone cases below rely on the platform that the test
  // environment sets.
  const platform = jest.replaceProperty(Platform, 'OS', 'android');
  expect(readPushNotification({ data })).toEqual(expected);
  platform.restore();
});

// The columns are `data`, `alert` and the expected result. Without `userInteraction: 1` the result
// is `undefined`, which differs from `NOTHING`: the first was not opened, the second was opened
// but names no target. An alert that is mere text has no `data` and gives `NOTHING`.
test.each<[string, unknown, unknown, Redirection | undefined]>([
  [
    'a plain push',
    { userInteraction: 1 },
    { data: { redirectionId: 'card' } },
    { redirectionId: 'card', params: {} },
  ],
  ['an operation to approve', { userInteraction: 1, authMessage }, undefined, OPERATION],
  ['an operation without an id', { userInteraction: 1, authMessage: {} }, 'text', NOTHING],
  ['one that only arrived', { authMessage }, undefined, undefined],
  ['no data', undefined, undefined, undefined],
])('an iPhone reads %s', (_case, data, alert, expected) => {
  expect(readPushNotification({ data, alert })).toEqual(expected);
});

/** What the phone hands over for a notification with this content from Apple's service. */
const respond = (payload: object) =>
  ({ notification: { request: { content: {}, trigger: { type: 'push', payload } } } }) as never;

test('the notification that started the application counts once, and a newer one goes first', async () => {
  // Has to be in place before the navigators are shown, as the launch notification is picked up
  // only then.
  const launch = respond({ aps: { alert: { data: { redirectionId: 'card' } } } });
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(launch);
  const { redirectionId } = selectNotification(app.getState());
  expect(redirectionId).toBeUndefined();
  showNavigators(app.store);
  await waitFor(() => expect(selectNotification(app.getState()).redirectionId).toBe('card'));

  // The handler that the application registered last. Calling it stands for a press on a
  // notification while the application runs.
  const [open] = jest.mocked(Notifications.addNotificationResponseReceivedListener).mock.lastCall!;
  // This one has no `userInteraction` in its payload, yet counts as opened, because it comes
  // through the listener for responses.
  act(() => open(respond({ authMessage, aps: {} })));
  expect(selectNotification(app.getState())).toEqual({ ...OPERATION, isOpened: true });
  // The mock still returns the launch notification here. Showing the navigators a second time must
  // not bring it back after the sign-out.
  await act(() => app.run(signOut()));
  showNavigators(app.store);
  // Lets pending promises finish; otherwise the check below could pass merely because nothing had
  // been read yet.
  await act(async () => {});
  expect(selectNotification(app.getState()).redirectionId).toBeUndefined();
  // The mocked value outlives this test, and the next navigators would find the notification
  // again.
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(null);
});

test('a press on a notification counts once, also when Android brings the application back with it', async () => {
  // The identifier stays "push" throughout, so only `date` tells one notification from another.
  const start = (date: number) => {
    const notification = { date, request: { identifier: 'push', content: { data: {} }, trigger: null } };
    jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue({ notification } as never);
    return pushNotifications.getLaunchNotification();
  };
  // The second call hands over the same notification as the first and gets `undefined`. The third
  // has a new date and counts again, despite the same identifier.
  expect([await start(1), await start(1), await start(2)]).toEqual([
    expect.anything(),
    undefined,
    expect.anything(),
  ]);
  jest.mocked(Notifications.getLastNotificationResponse).mockReturnValue(null);
});

/**
 * Builds the expected text: `inTabs('TABBAR_BANK', 'MANDATES')` gives `APP(APP_LANDING
 * TABBAR(TABBAR_BANK) MANDATES)`. Pages stand beside the tabs, not inside them.
 */
const inTabs = (tab: string, ...pages: string[]) =>
  `APP(${['APP_LANDING', `TABBAR(${tab})`, ...pages].join(' ')})`;
const HOME = inTabs('TABBAR_HOME');

async function showTabs() {
  showNavigators(app.store);
  await act(async () => navigationRef.navigate('TABBAR'));
}
/** Long enough for the pages that come one after the other. */
const open = (redirection: Redirection) =>
  act(async () => {
    app.store.dispatch(setNotification(redirection));
    await new Promise((resolve) => setTimeout(resolve, 20));
  });

// The last two stay on the home tab: "scaOperation" comes without a `messageId` here, and
// "unknown" is no known redirection. Both must still be cleared, or they would linger in the
// store.
test.each([
  ['home', HOME],
  ['urssafOffer', inTabs('TABBAR_SERVICES(SERVICES_TDAE)')],
  ['transactionDetails', inTabs('TABBAR_BANK')],
  ['SEPADirectDebits', inTabs('TABBAR_BANK', 'MANDATES')],
  ['card', inTabs('TABBAR_BANK', 'CARD_MAIN')],
  ['cardLimit', inTabs('TABBAR_BANK', 'APP_CARD_CEILINGS')],
  ['cardOrderConfirmModal', `${HOME} MODAL_CARD_ORDERED`],
  ['validatedAccount', `${HOME} MODAL_KYC_VALIDATED_IDENTIFICATION`],
  ['scaOperation', HOME],
  ['unknown', HOME],
])('a push "%s" opens its screens, and is done with', async (redirectionId, screens) => {
  await showTabs();
  await open({ redirectionId, params: {} });
  // The user has not finished signing in, so the redirection waits in the store and no screen
  // changes.
  expect(openScreens()).toBe(HOME);
  // The offer goes in before the sign-in succeeds, so that the services tab exists by the time the
  // redirection is followed.
  await act(async () => {
    app.store.dispatch(setSelectedOffer(OFFER as CorporateOffer));
    app.store.dispatch(setSignInSuccess());
  });
  await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
  expect(openScreens()).toBe(screens);
  expect(selectNotification(app.getState()).redirectionId).toBeUndefined();
});

test('the same push opens its page again from another tab', async () => {
  await showTabs();
  act(() => void app.store.dispatch(setSignInSuccess()));
  // Each round starts from the invoices. The second passes only if an identical redirection leads
  // to the bank tab once more.
  for (const _time of [1, 2]) {
    await act(async () => navigationRef.navigate('TABBAR_INVOICE'));
    await open({ redirectionId: 'transactionDetails' });
    expect(openScreens()).toBe(inTabs('TABBAR_BANK'));
  }
});

test('an operation opens once this phone knows it; a required update comes before all', async () => {
  await showTabs();
  act(() => void app.store.dispatch(setSignInSuccess()));
  await open(OPERATION);
  // The operation waits for "m1"; a list with only "other" in it must not open anything.
  act(() => void app.store.dispatch(setMessages([{ ...MESSAGE, messageId: 'other' }])));
  expect(openScreens()).toBe(HOME);
  act(() => void app.store.dispatch(setUpdateAvailable({ updateRequired: true })));
  // Now the message is known, but the required update holds the modal back. The redirection is
  // kept meanwhile and is followed as soon as the update is no longer required.
  act(() => void app.store.dispatch(setMessages([MESSAGE])));
  expect(openScreens()).not.toContain('MODAL');
  act(() => void app.store.dispatch(setUpdateAvailable({ updateRequired: false })));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'MODAL_SCA_ACTION_VALIDATION',
    params: { modirumMessage: MESSAGE },
  });
});

test('a push about the card has the cards read anew', async () => {
  await app.signIn('camille@mail.example');
  const account = { id: 'account-10000001', source: 'internal', createdAt: '2026-01-01' } as BankAccount;
  app.store.dispatch(setAccounts([account]));
  app.store.dispatch(setSignInSuccess());
  await showTabs();
  await open({ redirectionId: 'card' });
  // The cards come by request, which may end after `open` has returned, hence the wait. Which
  // cards arrive does not matter here.
  await waitFor(() => expect(app.getState().cards.list).not.toEqual([]));
});

describe('the phone’s token', () => {
  // The phones that the sandbox has noted for push notifications, each with its token and the user
  // who sent it.
  const readPhones = () => app.sandbox.state('pushPhones');

  // The token is held back in one case only: the user is enrolled and this is not the main phone.
  // Without an enrolment `isMainDevice` is false as well, but the token is sent.
  test.each<[string, Partial<AuthenticatedUser>, boolean]>([
    ['no main phone', { isEnrolled: false, isMainDevice: false }, true],
    ['this main phone', { isEnrolled: true, isMainDevice: true }, true],
    ['another main phone', { isEnrolled: true, isMainDevice: false }, false],
  ])('of a user with %s', async (_case, claims, isSent) => {
    await app.signIn('camille@mail.example');
    // Overrides the two claims of the signed-in user before the authorization reads them.
    app.store.dispatch(
      setAuthenticatedUser({ user: { ...app.getState().user.authenticatedUser!, ...claims } }),
    );
    await app.run(getAuthorization());
    expect(await readPhones()).toEqual(
      isSent ? [{ token: 'push-token', sentBy: 'camille@mail.example' }] : [],
    );
  });

  test('goes to the strong authentication, too, where the company has it', async () => {
    await app.signIn('sacha@mail.example');
    // Whether the company has the feature is read from the store, so the company must be loaded
    // before the authorization.
    await app.run(fetchUserCorporate());
    await app.run(getAuthorization());
    const paths = (await app.sandbox.requests()).map(({ path }) => path);
    expect(paths).toContain('/vendors/sca/push-tokens');
  });

  test('a refusal is reported and goes no further', async () => {
    await app.signIn('camille@mail.example');
    // Both mocks reject just once, so later calls are not affected. `app.run` has to resolve all
    // the same, which shows that the failure does not reach the caller.
    jest.mocked(Notifications.requestPermissionsAsync).mockRejectedValueOnce(new Error('not allowed'));
    jest.mocked(Notifications.getDevicePushTokenAsync).mockRejectedValueOnce(new Error('no credentials'));
    await app.run(getAuthorization());
    expect(reports.join()).toContain('no credentials');
    expect(await readPhones()).toEqual([]);
  });
});
