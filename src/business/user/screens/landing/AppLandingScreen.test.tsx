/*
 * Runs the landing screen inside the real navigators and checks where the user ends up. The stored
 * username decides that: without one the screen stays, with one it fills in the sign-in form and
 * may push the sign-in screen. Storage is read asynchronously, so each test on this has to wait
 * before it looks at the open screens.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, screen, waitFor } from '@testing-library/react-native';
import { StatusBar } from 'react-native';
import { resetToSignIn } from '@/core/navigation/navigationHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import { UserStorage } from '@/core/storage/UserStorage';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';

const EMAIL = 'camille@mail.example';

collectReports();
// Starts each test with nothing stored, or an address kept by one test would send on the new user
// of another.
beforeEach(() => AsyncStorage.clear());

test('a new user stays on the landing screen', async () => {
  showNavigators();
  // Staying put can't be waited for. The 50 ms give the storage read time to end, as a push that
  // came later would go unnoticed.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(openScreens()).toBe('APP(APP_LANDING)');
});

test.each([
  ['goes on to the sign-in screen', () => {}, 'APP(APP_LANDING SIGNIN_EMAIL)'],
  [
    'does so under the modal that a link has opened',
    () => navigationRef.navigate('MODAL_RESET_PASSWORD_SUCCESS'),
    'APP(APP_LANDING SIGNIN_EMAIL) MODAL_RESET_PASSWORD_SUCCESS',
  ],
  [
    'stays on the page opened meanwhile',
    () => navigationRef.navigate('APP_SIGNUP'),
    'APP(APP_LANDING APP_SIGNUP(SIGN_UP_NAME))',
  ],
])('whoever has signed in here before %s', async (_case, move, screens) => {
  await UserStorage.storeUsername(EMAIL);
  const store = showNavigators();
  // Moves before the stored address has been read, so the landing screen may no longer be in front
  // when it arrives.
  act(move);
  // The form is filled just before the screen decides on the push, so this also marks the moment
  // of that decision.
  await waitFor(() => expect(store.getState().forms.signInForm.email).toBe(EMAIL));
  expect(openScreens()).toBe(screens);

  // The welcome runs once per mount. Coming back to the same landing screen must not push the
  // sign-in again.
  act(() => navigationRef.navigate('APP_LANDING'));
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(openScreens()).toBe('APP(APP_LANDING)');
});

test('after a sign-out the address is filled in, and the user still counts as signed out', async () => {
  await UserStorage.storeUsername(EMAIL);
  showNavigators();
  // The reset puts the sign-in screen on top itself. A second `SIGNIN_EMAIL` in the list below
  // would mean that the landing screen had pushed one too.
  act(resetToSignIn);
  await waitFor(() => expect(screen.getByTestId('emailInput').props.value).toBe(EMAIL));
  expect(openScreens()).toBe('APP(APP_LANDING SIGNIN_EMAIL)');
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ isLogOut: true });
});

test('the status bar can be read again after a look at the sign-up', () => {
  const setBarStyle = jest.spyOn(StatusBar, 'setBarStyle');
  showNavigators();
  act(() => navigationRef.navigate('APP_SIGNUP'));
  expect(setBarStyle).toHaveBeenLastCalledWith('light-content');
  act(() => navigationRef.goBack());
  expect(setBarStyle).toHaveBeenLastCalledWith('dark-content');
});
