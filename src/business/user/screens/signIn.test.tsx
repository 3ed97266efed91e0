/*
 * Covers the sign-in form from the first submit to the home screen, with passwords and with
 * biometrics, in the real navigators and against the sandbox. Before each test the user is signed
 * out and the sandbox, the storage, the update state and the biometrics mocks are set back. Many
 * tests slow down or fail one request, act while the sign-in is under way, and then compare the
 * open screens and the store. Two strings, for the home screen and for the form, serve as the
 * usual ends.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { signIn, signOut } from '@/business/user/userActions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { UserStorage } from '@/core/storage/UserStorage';
import { setUpdateAvailable } from '@/core/updates/updateAvailableSlice';
import { askForBiometrics, hasBiometrics } from '@/platform/biometrics';
import { scaSdk } from '@/platform/sca-sdk';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { type Application, startApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../../sandbox/personas';

// The factory gives bare mocks without any answer; `beforeEach` supplies the defaults, a phone
// without biometrics and a prompt that succeeds.
jest.mock('@/platform/biometrics', () => ({ hasBiometrics: jest.fn(), askForBiometrics: jest.fn() }));

/**
 * Screens as `openScreens` prints them: nested routes in parentheses, those of one stack side by
 * side with the front one last. In `FORM` the landing page thus lies beneath the sign-in.
 */
const HOME = 'APP(TABBAR(TABBAR_HOME(Home)))';
const FORM = 'APP(APP_LANDING SIGNIN_EMAIL)';

let app: Application;
collectReports();
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.stop());
// The sign-out comes first, so whatever it still requests or stores is gone after the reset and
// the clearing.
beforeEach(async () => {
  await app.run(signOut());
  await app.sandbox.reset();
  await AsyncStorage.clear();
  app.store.dispatch(
    setUpdateAvailable({ updateRequired: false, isCheckingUpdate: false, update: undefined }),
  );
  jest.mocked(hasBiometrics).mockResolvedValue(false);
  // `mockReset` also forgets the calls so far, on which the counts of prompts rely.
  jest.mocked(askForBiometrics).mockReset().mockResolvedValue(undefined);
});

// A modal may lie over the form.
const find = (testID: string) => screen.getByTestId(testID, { includeHiddenElements: true });
const textIn = (name: string) => find(`${name}Input`).props.value;
/** The form has checked a text before the next one comes, as on a phone. */
const type = (name: string, text: string) =>
  act(async () => void fireEvent.changeText(find(`${name}Input`), text));

/**
 * Waits for the button, which is free only once the form accepts both texts, and returns right
 * after the press. How the sign-in ends is for the caller to await.
 */
async function submit(name: string, password = PASSWORD) {
  await type('email', `${name}@mail.example`);
  await type('password', password);
  await waitFor(() => expect(find('signInBtn')).toBeEnabled());
  fireEvent.press(find('signInBtn'));
}

function openForm(params?: { isLogOut: boolean }) {
  showNavigators(app.store);
  act(() => navigationRef.navigate('SIGNIN_EMAIL', params));
}

test('a submit waits until the phone is known, and takes what is typed by then', async () => {
  // A placeholder until the promise below is created. Its executor runs at once and puts `resolve`
  // here, so the test decides when the serial number is known.
  let answer = (_: string) => {};
  jest.spyOn(scaSdk, 'getDeviceSerialNumber').mockReturnValueOnce(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  openForm();
  // The wrong password is replaced while the submit still waits. Reaching the home screen proves
  // that the later text was sent.
  await submit('camille', 'wrong');
  expect(find('signInBtn')).toBeBusy();
  await type('password', PASSWORD);
  // The log was emptied before the test, so not a single request may have left before the serial
  // number is there.
  expect(await app.sandbox.requests()).toEqual([]);
  answer('4711');
  await waitFor(() => expect(openScreens()).toBe(HOME));
  expect(await UserStorage.getScaDeviceInfo()).toMatchObject({ deviceSerialNumber: '4711' });
});

test.each([
  ['a wrong password', 'camille', 'wrong', undefined, /^Adresse e-mail inconnue/, FORM],
  ['a locked account', 'maud', PASSWORD, undefined, null, `${FORM} MODAL_SIGNIN_TOO_MANY_ATTEMPTS`],
  // The load tells its own failure first.
  ['a failed load', 'camille', PASSWORD, '/bank/accounts', /^Une erreur est apparue/, FORM],
])('%s leaves the form as it is', async (_case, name, password, path, title, screens) => {
  if (path) await app.sandbox.fail({ path, status: 500, code: 'required' });
  openForm();
  await submit(name, password);
  await waitFor(() => expect(find('signInBtn')).toBeEnabled());
  expect(openScreens()).toBe(screens);
  // A null title passes through `&&` unchanged and so demands that there is no alert. Otherwise
  // the pattern has to match.
  expect(app.getState().alert.title).toEqual(title && expect.stringMatching(title));
  expect([textIn('email'), textIn('password')]).toEqual([`${name}@mail.example`, password]);
});

test('iPhones neither correct the address, nor learn the password once it is shown', () => {
  openForm();
  fireEvent.press(screen.getByRole('button', { name: 'Afficher le mot de passe' }));
  expect(find('passwordInput').props.secureTextEntry).toBe(false);
  // Checked with the password in plain view, when `secureTextEntry` no longer keeps the keyboard
  // from treating it as ordinary text.
  expect(['email', 'password'].map((name) => find(`${name}Input`).props.autoCorrect)).toEqual([false, false]);
});

test('the space that keyboards put behind a completed address is no mistake', async () => {
  openForm();
  await type('password', PASSWORD);
  await type('email', 'camille@mail.example ');
  await waitFor(() => expect(find('signInBtn')).toBeEnabled());
  fireEvent.press(find('signInBtn'));
  await waitFor(() => expect(openScreens()).toBe(HOME));
});

test('biometrics are offered once, and a "no" is an answer', async () => {
  jest.mocked(hasBiometrics).mockResolvedValue(true);
  openForm();
  await submit('camille');
  fireEvent.press(await screen.findByRole('button', { name: 'Pas pour le moment' }));
  await waitFor(() => expect(openScreens()).toBe(HOME));
  await act(() => app.run(signOut()));
  // The sign-out has led back to the form. This time no answer is given, so an offer that came
  // again would keep the home screen from opening.
  await submit('camille');
  await waitFor(() => expect(openScreens()).toBe(HOME));
});

test('a finger shown after the sign-out lets nobody in', async () => {
  // Same pattern as for the serial number: the prompt stays open until `show` is called, here
  // after the sign-out.
  let show = () => {};
  const shown = new Promise<void>((resolve) => {
    show = resolve;
  });
  jest.mocked(hasBiometrics).mockResolvedValue(true);
  jest.mocked(askForBiometrics).mockReturnValue(shown);
  openForm();
  await submit('camille');
  fireEvent.press(await screen.findByRole('button', { name: 'Oui' }));
  await act(() => app.run(signOut()));
  await act(async () => show());
  expect(openScreens()).toBe(FORM);
});

test('the offer of an update outlives the sign-in that runs beneath it', async () => {
  openForm();
  // Slows the load down so that the update is announced while the sign-in still runs. The modal
  // must then lie above the home screen and not be swept away by it.
  await app.sandbox.fail({ path: '/corporate/*', delay: 100 });
  await submit('camille');
  const update = { latestVersion: '1.1.0', storeUrl: 'https://store.example' };
  act(() => void app.store.dispatch(setUpdateAvailable({ update })));
  await waitFor(() => expect(openScreens()).toBe(`${HOME} MODAL_UPDATE_AVAILABLE`));
});

test('a slow sign-in that is left brings nobody, and leaves alone whoever has begun to sign up', async () => {
  openForm();
  await app.sandbox.fail({ path: '/bank/accounts', delay: 500 });
  await submit('camille');
  // A loaded corporate shows that the sign-in is halfway: signed in, but with the accounts still
  // on their way.
  await waitFor(() => expect(app.getState().corporate.corporate).not.toBeNull());
  act(() => navigationRef.goBack());
  act(() => navigationRef.navigate('APP_SIGNUP'));
  fireEvent.changeText(await screen.findByTestId('firstnameInput'), 'Zoé');
  // 700 ms outlast the 500 ms of the held-up reply, so the late end of the sign-in has had its
  // chance to disturb the new page.
  await act(() => new Promise((resolve) => setTimeout(resolve, 700)));
  expect(openScreens()).toMatch(/APP_SIGNUP\(SIGN_UP_NAME\)\)$/);
  expect(screen.getByTestId('firstnameInput').props.value).toBe('Zoé');
  const { accounts, corporate, user } = app.getState();
  // The corporate had been loaded before the user left, so this also proves that it was removed
  // again.
  expect([user.authenticatedUser, corporate.corporate, accounts.list]).toEqual([null, null, []]);
});

test('a sign-in goes on while a modal above it opens and closes', async () => {
  openForm();
  await app.sandbox.fail({ path: '/bank/accounts', delay: 300 });
  await submit('camille');
  act(() => navigationRef.navigate('MODAL_CONTACT_SUPPORT'));
  await waitFor(() => expect(app.getState().corporate.corporate).not.toBeNull());
  // Closes just the modal. Unlike in the test before, the form itself stays open, so the sign-in
  // must not be given up.
  act(() => navigationRef.goBack());
  await waitFor(() => expect(openScreens()).toBe(HOME));
  expect(app.getState().user.authenticatedUser).not.toBeNull();
});

test('whoever is back on the form, after the steps behind it, is nobody', async () => {
  openForm();
  await submit('elise');
  await waitFor(() => expect(openScreens()).toBe(`${FORM} MODAL_CONNECTION_REQUEST`));
  expect(app.getState().corporate.corporate).not.toBeNull();
  act(() => navigationRef.goBack());
  // Read without waiting: leaving the steps must clear the user and the corporate at once.
  const { corporate, user } = app.getState();
  expect([user.authenticatedUser, corporate.corporate]).toEqual([null, null]);
});

test('nobody gets past an update that is required at the last moment', async () => {
  openForm();
  await submit('camille');
  // The update becomes required within the question for biometrics, which the sign-in asks late,
  // after its requests. The mock can be changed after the press because those replies are still to
  // come.
  jest.mocked(hasBiometrics).mockImplementation(async () => {
    app.store.dispatch(setUpdateAvailable({ updateRequired: true }));
    return false;
  });
  await waitFor(() => expect(openScreens()).toBe('APP(MAJOR_UPDATE_REQUIRED)'));
  expect(app.getState().user.signInSuccess).toBe(false);
});

/**
 * What differs from the situation in which the prompt opens; the test fills in the rest. The
 * number in each row is how many prompts are expected at first.
 */
type Situation = { isLogOut?: boolean; isCheckingUpdate?: boolean; isWanted?: boolean };

test.each<[string, Situation, number]>([
  ['opens by itself', {}, 1],
  ['not while the user has just signed out', { isLogOut: true }, 0],
  ['not before the check for an update has ended', { isCheckingUpdate: true }, 0],
  ['not when the user declined', { isWanted: false }, 0],
])('the prompt for a finger or a face: %s', async (_case, situation, prompts) => {
  const { isLogOut = false, isCheckingUpdate = false, isWanted = true } = situation;
  jest.mocked(hasBiometrics).mockResolvedValue(true);
  // The prompt is turned down, so no sign-in follows and the form stays for the checks below.
  jest.mocked(askForBiometrics).mockRejectedValue(new Error('user_cancel'));
  await UserStorage.setSignInBiometricsActivated(isWanted);
  app.store.dispatch(setUpdateAvailable({ isCheckingUpdate }));
  openForm({ isLogOut });
  // That something does not happen can't be awaited, so the prompt gets 50 ms in which it could
  // open.
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(askForBiometrics).toHaveBeenCalledTimes(prompts);
  // The button depends on the user's wish alone. It is there after a sign-out and during the check
  // for an update as well, though no prompt opens by itself.
  expect(screen.queryAllByRole('button', { name: 'Connexion biométrique' })).toHaveLength(isWanted ? 1 : 0);
  act(() => void app.store.dispatch(setUpdateAvailable({ isCheckingUpdate: false })));
  // With the check ended, the prompt that was held back comes, so 0 turns into 1. In the other
  // rows the count stays, which rules out a second prompt.
  await waitFor(() => expect(askForBiometrics).toHaveBeenCalledTimes(isCheckingUpdate ? 1 : prompts));
});

test('a finger signs in from the stored credentials, until they are refused', async () => {
  jest.mocked(hasBiometrics).mockResolvedValue(true);
  // This sign-in stores the credentials, and they outlast the sign-out. The form then asks for the
  // finger by itself and reaches the home screen without a password.
  await app.run(signIn({ username: 'camille@mail.example', password: PASSWORD }));
  await UserStorage.setSignInBiometricsActivated(true);
  await app.run(signOut());
  openForm();
  await waitFor(() => expect(openScreens()).toBe(HOME));

  // From here on the stored credentials are refused. The user is told to sign in again, and the
  // button that would only fail once more disappears.
  await app.sandbox.act('revoke-refresh-tokens', { email: 'camille@mail.example' });
  await act(() => app.run(signOut()));
  fireEvent.press(await screen.findByRole('button', { name: 'Connexion biométrique' }));
  await waitFor(() => expect(app.getState().alert.title).toMatch('Veuillez vous reconnecter'));
  expect(screen.queryByRole('button', { name: 'Connexion biométrique' })).toBeNull();
  expect(textIn('password')).toBe('');
});

test('a finger opens nothing once somebody else has typed their password', async () => {
  jest.mocked(hasBiometrics).mockResolvedValue(true);
  await app.run(signIn({ username: 'camille@mail.example', password: PASSWORD }));
  await UserStorage.setSignInBiometricsActivated(true);
  await app.run(signOut());
  openForm({ isLogOut: true });
  const finger = await screen.findByRole('button', { name: 'Connexion biométrique' });
  // Fails a single load: thomas gets through with his password but is left on the form. The finger
  // pressed next must not bring back camille, whose credentials were stored before.
  await app.sandbox.fail({ path: '/bank/accounts', status: 500, once: true });
  await submit('thomas');
  await waitFor(() => expect(app.getState().alert.title).toMatch('Une erreur est apparue'));
  fireEvent.press(finger);
  await waitFor(() => expect(app.getState().alert.title).toMatch('Veuillez vous reconnecter'));
  expect(openScreens()).toBe(FORM);
});

test('a finger is not asked for while a password signs in: the two ways would end each other', async () => {
  jest.mocked(hasBiometrics).mockResolvedValue(true);
  // A promise that never settles, like a prompt nobody answers. The password has to lead to the
  // home screen all the same.
  jest.mocked(askForBiometrics).mockReturnValue(new Promise(() => {}));
  await UserStorage.storeUsername('camille@mail.example');
  await UserStorage.setSignInBiometricsActivated(true);
  openForm({ isLogOut: true });
  const finger = await screen.findByRole('button', { name: 'Connexion biométrique' });
  await submit('camille');
  fireEvent.press(finger);
  await waitFor(() => expect(openScreens()).toBe(HOME));
  // Leaves time for a belated end of the sign-in, which would remove the user from the store
  // again.
  await act(() => new Promise((resolve) => setTimeout(resolve, 100)));
  expect(app.getState().user.authenticatedUser).not.toBeNull();
});
