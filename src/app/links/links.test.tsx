/*
 * Sends links through the navigators and compares the open screens, written as one string, with
 * what is expected. `showNavigators` mounts the navigators and gives the store; a test signs in or
 * out through that store, and `open` passes a URL to the listener captured from `followLinks`. So
 * the navigators must be mounted before a link can be opened. Brackets in the string hold what is
 * nested in a screen, and a space separates a page from the one above it.
 */
import { act } from '@testing-library/react-native';
import { useEffect } from 'react';
import { selectTavixWidgetResponse } from '@/business/bank/accounts/accountsSelectors';
import { setCorporate, setSelectedOffer } from '@/business/corporate/corporateSlice';
import type { CorporateOffer } from '@/business/corporate/corporateTypes';
import { setNotification } from '@/business/notifications/notificationSlice';
import { setMessages } from '@/business/sca/scaSlice';
import type { ScaMessage } from '@/business/sca/scaTypes';
import { UserApi } from '@/business/user/UserApi';
import { forgetFormerUser, signOut } from '@/business/user/userActions';
import { setSignInSuccess } from '@/business/user/userSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { setUpdateAvailable } from '@/core/updates/updateAvailableSlice';
import { getLaunchLink } from '@/platform/links';
import { fillScreen } from '@/testing/emptyScreens';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { getUrlParams } from './getUrlParams';

/**
 * Set when the navigators subscribe to links. The name must begin with `mock`: Jest lifts
 * `jest.mock` above the imports and refuses other outside variables in its factory.
 */
let mockOpen: (url: string) => void;
jest.mock('@/platform/links', () => ({
  getLaunchLink: jest.fn(async () => null),
  followLinks: (onLink: (url: string) => void) => {
    mockOpen = onLink;
    return () => {};
  },
}));
const OFFER = { services: [{ id: 'paymentTerminal', type: 'SERVICE', category: 'FINANCING_PAYMENT' }] };

beforeEach(() => jest.useFakeTimers());

/** Opens a link, and lets what it leads to come later. */
function open(url: string) {
  act(() => mockOpen(url));
  act(() => void jest.advanceTimersByTime(10));
}

/**
 * `inTabs('TABBAR_BANK', 'CARD_MAIN')` gives `APP(APP_LANDING TABBAR(TABBAR_BANK) CARD_MAIN)`: the
 * further pages lie above the tabs, not within one.
 */
const inTabs = (tab: string, ...pages: string[]) =>
  `APP(${['APP_LANDING', `TABBAR(${tab})`, ...pages].join(' ')})`;
const START = 'APP(APP_LANDING)';

// A path has to match to its last character: `/comptes` opens the bank tab, but `/comptes/` and
// `/comptes?depuis=courriel` end differently and leave the start screen as it was. The transfer
// form is a modal, so it stands outside `APP`, and the tabs aren't opened for it.
test.each([
  ['/accueil', inTabs('TABBAR_HOME')],
  ['/comptes', inTabs('TABBAR_BANK')],
  ['/comptes/virements', `${START} MODAL_TRANSFER_CREATE`],
  ['/comptes/carte', inTabs('TABBAR_BANK', 'CARD_MAIN')],
  ['/comptes/prelevements', inTabs('TABBAR_BANK', 'MANDATES')],
  ['/comptes/cheque', inTabs('TABBAR_BANK', 'CHEQUE_ROOT(CHEQUE_ONBOARDING)')],
  ['/facturation/documents', inTabs('TABBAR_INVOICE(INVOICE_MAIN)')],
  ['/facturation/clients', inTabs('TABBAR_INVOICE(INVOICE_MAIN)')],
  [
    '/facturation/parametres/mentions-generales',
    inTabs('TABBAR_INVOICE(INVOICE_MAIN)', 'INVOICE_PARAMETERS', 'INVOICE_PARAMETERS_GENERAL_INFORMATION'),
  ],
  ['/services', inTabs('TABBAR_SERVICES')],
  ['/services/terminal-paiement', inTabs('TABBAR_SERVICES', 'SERVICES_ROOT(SERVICES_ZETTLE)')],
  ['/services/mutuelle-simplis', START],
  ['/services/inconnu', START],
  ['/services/', START],
  ['/comptes/', START],
  ['/comptes?depuis=courriel', START],
])('a signed-in user opens %s', (path, screens) => {
  const store = showNavigators();
  act(() => {
    store.dispatch(setSelectedOffer(OFFER as CorporateOffer));
    store.dispatch(setSignInSuccess());
  });
  open(`https://www.zelto.example${path}`);
  expect(openScreens()).toBe(screens);
});

// Both links give the same string in the table above, so the tab that they ask for has to be read
// from the focused route.
test.each([
  ['documents', 'INVOICE'],
  ['clients', 'CUSTOMER'],
])('the invoicing link to %s asks for its tab', (path, initialTab) => {
  const store = showNavigators();
  act(() => void store.dispatch(setSignInSuccess()));
  open(`zelto://facturation/${path}`);
  expect(JSON.stringify(navigationRef.getCurrentRoute()?.params)).toContain(`"initialTab":"${initialTab}"`);
});

// Signing in runs the waiting link, which is then remembered as followed. The second sign-in meets
// the same link object and leaves the screens alone.
test('a link waits for the sign-in, and is then followed once', () => {
  const store = showNavigators();
  open('https://www.zelto.example/comptes');
  expect(openScreens()).toBe(START);

  act(() => void store.dispatch(setSignInSuccess()));
  expect(openScreens()).toBe(inTabs('TABBAR_BANK'));

  jest.spyOn(UserApi, 'signOut').mockResolvedValue({} as never);
  act(() => void store.dispatch(signOut()));
  act(() => void store.dispatch(setSignInSuccess()));
  expect(openScreens()).toBe('APP(APP_LANDING SIGNIN_EMAIL)');
});

test('the link that started the application is followed too', async () => {
  jest.mocked(getLaunchLink).mockResolvedValueOnce('https://www.zelto.example/#/confirmation-email');
  showNavigators();
  // Nothing is opened by hand here: the launch link comes from a promise, which settles within
  // this empty `act`.
  await act(async () => {});
  expect(openScreens()).toBe(`${START} MODAL_SIGN_UP_SUCCESS`);
});

test('links of the e-mails to somebody who is not signed in', () => {
  const store = showNavigators();
  open('zelto://confirmation-changement-mot-de-passe');
  expect(openScreens()).toBe(`${START} MODAL_RESET_PASSWORD_SUCCESS`);

  // The page for a changed password takes the place of the modal on top, here the support page;
  // the one opened before stays below.
  act(() => navigationRef.navigate('MODAL_CONTACT_SUPPORT'));
  open('zelto://confirmation-changement-mot-de-passe');
  expect(openScreens()).toBe(`${START} MODAL_RESET_PASSWORD_SUCCESS MODAL_RESET_PASSWORD_SUCCESS`);

  act(() => navigationRef.navigate('APP'));
  act(() => void store.dispatch(setCorporate({ corporate: {} as never })));
  open('zelto://confirmation-email');
  expect(openScreens()).toBe(START);
});

// `Redirections` isn't rendered during a required update, so nothing follows this link, though the
// user is signed in.
test('no link leads past a required update', () => {
  const store = showNavigators();
  act(() => void store.dispatch(setSignInSuccess()));
  act(() => void store.dispatch(setUpdateAvailable({ updateRequired: true })));
  open('zelto://comptes/virements');
  expect(openScreens()).toBe('APP(MAJOR_UPDATE_REQUIRED)');
});

test('as long as an order runs, neither a link nor a push closes its page', async () => {
  // Each order leaves its `resolve` here and stays pending until the test calls it.
  const answers: (() => void)[] = [];
  fillScreen('MANDATE_ADD_MODAL', () => {
    const [order, ordering] = useAsync(() => new Promise<void>((resolve) => void answers.push(resolve)));
    useNoWayBack(ordering);
    useEffect(() => void order(), [order]);
    return null;
  });
  const store = showNavigators();
  const message = { messageId: 'm1' } as ScaMessage;
  const push = (redirectionId: string) =>
    act(() => void store.dispatch(setNotification({ redirectionId, params: message })));
  act(() => void store.dispatch(setSignInSuccess()));
  act(() => void store.dispatch(setMessages([message])));
  await act(async () => navigationRef.navigate('MANDATE_ADD_MODAL'));

  // While the order runs, the first link and the push open nothing. The connector's link opens no
  // page either, but its answer is stored by an effect of its own. The validation push is let
  // through, since its modal opens above the page and closes nothing.
  open('https://www.zelto.example/comptes');
  push('transactionDetails');
  open('zelto://tavix?connection_id=12&result=ok');
  expect(openScreens()).toBe(`${START} MANDATE_ADD_MODAL`);
  expect(selectTavixWidgetResponse(store.getState())?.result).toBe('ok');
  push('scaOperation');
  expect(openScreens()).toBe(`${START} MANDATE_ADD_MODAL MODAL_SCA_ACTION_VALIDATION`);
  act(() => navigationRef.goBack());

  // The link from before was dropped, not put off: it counts as followed although nothing opened.
  // So a new one is opened once the order has ended.
  await act(async () => answers[0]());
  open('https://www.zelto.example/comptes');
  expect(openScreens()).toBe(inTabs('TABBAR_BANK'));
});

test('an order in a tab that the customer has left holds neither a link nor a push', async () => {
  const answers: (() => void)[] = [];
  fillScreen('TABBAR_BANK', () => {
    const [order, ordering] = useAsync(() => new Promise<void>((resolve) => void answers.push(resolve)), {
      onSuccess: () => {},
    });
    useNoWayBack(ordering);
    useEffect(() => void order(), [order]);
    return null;
  });
  const store = showNavigators();
  act(() => void store.dispatch(setSignInSuccess()));
  const goToTab = (screen: 'TABBAR_HOME' | 'TABBAR_BANK') =>
    act(async () => navigationRef.navigate('APP', { screen: 'TABBAR', params: { screen } }));
  await goToTab('TABBAR_BANK');
  // A modal above the tabs doesn't change which tab is in front below it, so the order in
  // TABBAR_BANK still holds the link.
  await act(async () => navigationRef.navigate('MODAL_CONTACT_SUPPORT'));
  open('https://www.zelto.example/accueil');
  expect(openScreens()).toBe(`${inTabs('TABBAR_BANK')} MODAL_CONTACT_SUPPORT`);

  await goToTab('TABBAR_HOME');
  await act(async () => answers[0]());
  open('https://www.zelto.example/facturation/documents');
  expect(openScreens()).toBe(inTabs('TABBAR_INVOICE(INVOICE_MAIN)'));
  // There the outcome has waited.
  await act(async () => void store.dispatch(setNotification({ redirectionId: 'transactionDetails' })));
  expect(openScreens()).toBe(inTabs('TABBAR_BANK'));
});

test('the answer of the connector is kept, whoever is signed in', () => {
  const store = showNavigators();
  open('zelto://tavix?connection_id=12');
  expect(selectTavixWidgetResponse(store.getState())).toBeNull();
  // The query is found behind `#` too, and values stay encoded: `a%20b` is kept as it is.
  open('https://localhost/#/tavix?status=success&connection_id=12&result=ok&queue_id=a%20b');
  expect(selectTavixWidgetResponse(store.getState())).toEqual({
    result: 'ok',
    status: 'success',
    connectionId: '12',
    queueId: 'a%20b',
  });
  // What came for the former user is none of the next one's business.
  act(() => void store.dispatch(forgetFormerUser()));
  // Signing in doesn't store the answer again, though this link is still the last one.
  act(() => void store.dispatch(setSignInSuccess()));
  expect(selectTavixWidgetResponse(store.getState())).toBeNull();
});

// Of a repeated name the last value counts, an empty value is kept, and what follows `#` isn't
// part of the value before it. A name runs up to the next `=`, which makes `flag&one` a single
// name.
test.each([
  ['zelto://a?one=1&two=&one=3#end', { one: '3', two: '' }],
  ['https://a.example/b', {}],
  ['zelto://a?flag&one=1', { 'flag&one': '1' }],
])('the parameters of %s', (url, params) => {
  expect(getUrlParams(url)).toEqual(params);
});
