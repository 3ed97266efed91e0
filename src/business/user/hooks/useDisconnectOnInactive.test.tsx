/*
 * Checks the sign-out after inactivity through the whole rendered application, with a fake clock
 * and a fake AppState. Each test puts a user in the store, opens a screen, lets time pass and then
 * compares the open screens. Time passes in two ways: wait moves the clock and fires due timers,
 * while goAway moves the clock alone between two changes of AppState.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import * as Notifications from 'expo-notifications';
import { AppState, type AppStateStatus, Linking } from 'react-native';
import { Provider } from 'react-redux';
import { RootNavigator } from '@/app/navigators/RootNavigator';
import { store as createStore } from '@/app/store';
import { PanProvider } from '@/business/user/components/PanProvider';
import { UserApi } from '@/business/user/UserApi';
import { setAuthenticatedUser, setSignInSuccess } from '@/business/user/userSlice';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { openScreens } from '@/testing/showNavigators';

/**
 * Has no emailVerified. After too long in the background such a user gets a fresh five minutes, so
 * the tests that expect a sign-out on return add emailVerified: true.
 */
const USER = { email: 'camille@mail.example' } as AuthenticatedUser;
const SIGNED_OUT = 'APP(APP_LANDING SIGNIN_EMAIL)';

collectReports();
let setAppState: (state: AppStateStatus) => void;
let store: ReturnType<typeof createStore>;

beforeEach(() => {
  // Has to come before the render, or the application would start its timer on the real clock.
  jest.useFakeTimers();
  jest.spyOn(UserApi, 'signOut').mockResolvedValue(undefined as never);
  // Stands in for the platform's own list, so that setAppState can call whoever is subscribed at
  // that moment. The event's type is ignored: a listener for another type would be called too.
  const listeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, change) => {
    const listener = change as (state: AppStateStatus) => void;
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
  setAppState = (state) => {
    // Set before the listeners run, so that code reading AppState.currentState agrees with the
    // state they are given.
    Object.assign(AppState, { currentState: state });
    act(() => {
      for (const listener of listeners) listener(state);
    });
  };
  store = createStore();
  render(
    <Provider store={store}>
      <PanProvider>
        <RootNavigator />
      </PanProvider>
    </Provider>,
  );
  act(() => void store.dispatch(setAuthenticatedUser({ user: USER })));
});

const wait = (seconds: number) => act(() => void jest.advanceTimersByTime(seconds * 1000));
const open = (name: string) => act(() => navigationRef.navigate(name as 'TABBAR'));
const isSignedOut = () => openScreens() === SIGNED_OUT;

test('five minutes after the last touch or the last new user record', () => {
  open('CARD_MAIN');
  // Each wait stops one second short of the limit. The sign-out at the end therefore comes 300
  // seconds after the new record, though 897 seconds had already passed since the first one.
  wait(299);
  // The handler restarts the timer, and its false leaves the touch to the views beneath.
  expect(fireEvent(screen.root, 'startShouldSetResponderCapture')).toBe(false);
  wait(299);
  // A screen that polls the user keeps them signed in, though nothing changes.
  act(() => void store.dispatch(setAuthenticatedUser({ user: { ...USER } })));
  wait(299);
  expect(isSignedOut()).toBe(false);
  wait(1);
  expect(isSignedOut()).toBe(true);
  expect(store.getState().user.authenticatedUser).toBeNull();
});

// The first three are in front of routes that the hook leaves alone, so the screens stay as they
// were. The support modal is not among those routes and shows that a modal alone protects nobody.
test.each([
  ['APP_LANDING', 'APP(APP_LANDING)'],
  ['APP_SIGNUP', 'APP(APP_LANDING APP_SIGNUP(SIGN_UP_NAME))'],
  ['MODAL_CONNECTION_REQUEST', 'APP(APP_LANDING) MODAL_CONNECTION_REQUEST'],
  ['MODAL_CONTACT_SUPPORT', SIGNED_OUT],
])('in front of %s', (name, screens) => {
  open(name);
  wait(301);
  expect(openScreens()).toBe(screens);
});

describe('back from the background, where timers stand still', () => {
  function goAway(seconds: number) {
    setAppState('background');
    // Moves Date.now without firing timers, as a phone does that halts them in the background.
    jest.setSystemTime(Date.now() + seconds * 1000);
    setAppState('active');
  }

  test('whoever was away for too long is signed out at once', () => {
    act(() => void store.dispatch(setAuthenticatedUser({ user: { ...USER, emailVerified: true } })));
    open('CARD_MAIN');
    goAway(200);
    expect(isSignedOut()).toBe(false);
    // 200 seconds away leave 100 on the timer, so 99 more are not enough.
    wait(99);
    expect(isSignedOut()).toBe(false);
    // 200 + 99 + 1 makes 300: no time is left, and the sign-out comes on return, without a timer.
    goAway(1);
    expect(isSignedOut()).toBe(true);
  });

  test.each([
    [
      'link',
      () => {
        // This open is the listener that was given to Linking, and hides the helper of the same
        // name.
        for (const [, open] of jest.mocked(Linking.addEventListener).mock.calls) {
          open({ url: 'https://www.zelto.example/comptes/carte' });
        }
      },
    ],
    [
      'push notification',
      () => {
        const [open] = jest.mocked(Notifications.addNotificationResponseReceivedListener).mock.lastCall!;
        const payload = { aps: { alert: { data: { redirectionId: 'card' } } }, userInteraction: 1 };
        open({ notification: { request: { content: {}, trigger: { type: 'push', payload } } } } as never);
      },
    ],
  ])('the %s that brings somebody back after too long waits for the sign-in', (_, arrive) => {
    const signIn = () => {
      act(() => void store.dispatch(setAuthenticatedUser({ user: { ...USER, emailVerified: true } })));
      act(() => void store.dispatch(setSignInSuccess()));
    };
    signIn();
    open('MANDATES');
    setAppState('background');
    // One second over the limit, so the return to active signs out.
    jest.setSystemTime(Date.now() + 301_000);
    // Phones tell of it before they tell that the application is in front.
    act(arrive);
    setAppState('active');
    wait(1);
    expect(isSignedOut()).toBe(true);
    // Nothing opens the card page again after this: the target has to have outlasted the sign-out.
    signIn();
    wait(1);
    expect(openScreens()).toContain('CARD_MAIN');
  });

  test.each([
    ['nobody is signed in', null, 'MODAL_RESET_PASSWORD_SUCCESS'],
    ['the new user has been to their mailbox', { ...USER, emailVerified: false }, 'MODAL_SIGN_UP_SUCCESS'],
  ])('the page stays for another five minutes when %s', (_, user, name) => {
    act(() => void store.dispatch(setAuthenticatedUser({ user: user as AuthenticatedUser })));
    open(name);
    // Far beyond the limit, yet without a verified address the return only restarts the timer: 299
    // seconds later the page is still there, and one more ends it.
    goAway(1000);
    wait(299);
    expect(isSignedOut()).toBe(false);
    wait(1);
    expect(isSignedOut()).toBe(true);
  });
});
