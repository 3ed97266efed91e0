/*
 * Drives the enrolment from sign-in to the tabs, with the real screens and store against a sandbox
 * that plays the back end. The helpers sign in, read the SMS from the sandbox, type codes and tell
 * which page is in front. The tests then compare open pages, counted requests and stored state.
 * Only the biometrics are replaced for all of them, as no prompt can appear here.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { setNotification } from '@/business/notifications/notificationSlice';
import * as mfaCalls from '@/business/user/identity/mfaCalls';
import { signIn } from '@/business/user/userActions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { UserStorage } from '@/core/storage/UserStorage';
import { askForBiometrics } from '@/platform/biometrics';
import { BiometricsRefusal } from '@/platform/biometrics/BiometricsRefusal';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../../../sandbox/personas';

jest.mock('@/platform/biometrics', () => ({ askForBiometrics: jest.fn(), hasBiometrics: async () => false }));
// Far above Jest's default of five seconds, since each test goes through many screens and
// requests.
jest.setTimeout(60_000);

/**
 * The pages open before the modal. Closing the modal or failing in it has to lead back to exactly
 * these.
 */
const START = 'APP(APP_LANDING ENROLLMENT_START)';
const PHONE = { path: '/auth0/oauth/token', method: 'POST' };

const app = shareApplication();

/**
 * The sign-in has to come first, as the navigators are shown on the store it fills. Ends with the
 * enrolment modal opening, not with its first step ready: callers wait for what they need.
 */
async function open() {
  await app.run(signIn({ username: 'sacha@mail.example', password: PASSWORD }));
  showNavigators(app.store);
  act(() => navigationRef.navigate('ENROLLMENT_START'));
  fireEvent.press(await screen.findByRole('button', { name: 'Sécuriser mon compte' }));
}

/**
 * Compares the end of the path only, whatever stands before it.
 */
const countRequests = async (end: string) =>
  (await app.sandbox.requests()).filter(({ path }) => path.endsWith(end)).length;

/**
 * Until the SMS has arrived there is no first message, so the callback throws and waitFor tries
 * again.
 */
async function readCode(): Promise<string> {
  return waitFor(async () => (await app.sandbox.state('messages'))[0].text.match(/\d{6}/)[0]);
}

const type = async (testID: string, code: string) =>
  fireEvent.changeText(await screen.findByTestId(`${testID}-input`), code);
const press = async (name: string) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * Takes the last name within the modal: MODAL_ENROLL_DEVICE(ENROLLMENT_VERIFY_PHONE
 * ENROLLMENT_ACCEPT) gives ENROLLMENT_ACCEPT. Gives undefined if the modal isn't the last thing
 * open, for example under an error.
 */
const pageInFront = () => openScreens().match(/MODAL_ENROLL_DEVICE\((?:.* )?(\w+)\)$/)?.[1];
const isOn = (page: string) => waitFor(() => expect(pageInFront()).toBe(page));

test('a code that is submitted twice is checked once, and nothing leads back to it', async () => {
  await open();
  const code = await readCode();
  // Requests made before the code is typed don't count, so only the difference is compared below.
  const before = await countRequests('/oauth/token');
  await type('smsCode', code);
  // Typing the sixth digit already starts the check; the keyboard's submit comes on top of it.
  fireEvent(screen.getByTestId('smsCode-input'), 'submitEditing', { nativeEvent: { text: code } });
  await isOn('ENROLLMENT_ACCEPT');
  expect((await countRequests('/oauth/token')) - before).toBe(1);
  await press('Fermer');
  expect(openScreens()).toBe(START);
});

test('without an SMS there is no code to wait for', async () => {
  await app.sandbox.act('switch-second-factor');
  await open();
  await waitFor(() => expect(openScreens()).toBe(`${START} MODAL_TECHNICAL_ERROR`));
});

// The last column is the step on which the user stays with an error text. Where it is undefined,
// the modal gives way to the technical error.
test.each([
  ['a wrong code', undefined, 'ENROLLMENT_VERIFY_PHONE'],
  ['no token in the answer', { data: undefined, status: 200 }, 'ENROLLMENT_VERIFY_PHONE'],
  ['a fault of the provider', { status: 503 }, undefined],
  ['a lost connection', { lost: true }, undefined],
])('%s', async (_name, failure, page) => {
  await open();
  const code = await readCode();
  // Looks for the key and not its value, since data is undefined here. This answer succeeds
  // without a token, so the call itself is replaced, while the other failures come from the
  // sandbox.
  if (failure && 'data' in failure) {
    jest.spyOn(mfaCalls, 'requestMfaOobToken').mockResolvedValueOnce({ ...failure, headers: {} } as never);
  } else if (failure) await app.sandbox.fail({ ...PHONE, ...failure });
  // Without a planned failure the code itself is made wrong: the last digit goes up by one, and 9
  // becomes 0, so 482139 is typed as 482130. It always differs and keeps its six digits.
  await type('smsCode', failure ? code : code.replace(/.$/, (digit) => String((Number(digit) + 1) % 10)));
  if (page) {
    await screen.findByText('Ce code est incorrect');
    expect(pageInFront()).toBe(page);
  } else await waitFor(() => expect(openScreens()).toBe(`${START} MODAL_TECHNICAL_ERROR`));
});

/**
 * Both pages use the same test ID, so the second entry has to wait until the page has changed.
 */
async function chooseCode(code: string) {
  await isOn('ENROLLMENT_CODE_CREATION');
  await type('newCode', code);
  await isOn('ENROLLMENT_CODE_VALIDATION');
  await type('newCode', code);
  await isOn('ENROLLMENT_SCA_BIOMETRICS');
}

test('the settings name the main phone, though the sign-in missed it', async () => {
  await app.sandbox.fail({ path: '/sca/devices', status: 500, once: true });
  await app.run(signIn({ username: 'elise@mail.example', password: PASSWORD }));
  // Makes sure that the one planned failure has been used up before the settings open.
  await waitFor(async () => expect(await countRequests('/devices')).toBe(1));
  showNavigators(app.store);
  act(() => navigationRef.navigate('SETTINGS_USER_SETTINGS'));
  await screen.findByText('Téléphone d’Élise');
});

test('whoever goes back to choose another code registers the phone anew, and then finds what they came for', async () => {
  // A former owner of the phone approved with a finger.
  await UserStorage.setScaBiometricsActivated(true);
  await open();
  await type('smsCode', await readCode());
  await press('Choisir cet appareil');
  await chooseCode('730164');
  await press('Retour');
  await chooseCode('730165');
  // One registration for each confirmed code. The second must win, as the PIN checked below shows.
  expect(await countRequests('/sca/phones')).toBe(2);
  expect(await app.sandbox.state('mainPhones')).toContainEqual(
    expect.objectContaining({ userId: 'user-sacha', pin: '730165' }),
  );

  jest.mocked(askForBiometrics).mockRejectedValueOnce(new BiometricsRefusal('authentication_failed'));
  await press('Oui');
  // The button is enabled again only once the refusal has been handled. Checking the alert earlier
  // would prove nothing.
  await waitFor(() => expect(screen.getByRole('button', { name: 'Oui' })).toBeEnabled());
  expect(app.getState().alert.title).toBeFalsy();
  jest.mocked(askForBiometrics).mockRejectedValueOnce(new Error('the prompt has broken'));
  await press('Oui');
  await waitFor(() => expect(app.getState().alert.title).toBeTruthy());

  await press('Pas pour le moment');
  await isOn('ENROLLMENT_SUCCESS');
  // Declining writes nothing, so the former owner's choice must have been cleared earlier in the
  // enrolment.
  expect(await UserStorage.getScaBiometricsActivated()).toBe(false);
  // Opened before the sign-in, which it waits for.
  act(() => void app.store.dispatch(setNotification({ redirectionId: 'transactionDetails' })));
  // The cross does the same as the button.
  await press('Fermer');
  // The tabs come first within APP, so the landing and start pages are gone.
  await waitFor(() => expect(openScreens()).toMatch(/^APP\(TABBAR\(TABBAR_BANK/));
  expect(app.getState().user.authenticatedUser).toMatchObject({ isEnrolled: true, isMainDevice: true });
});
