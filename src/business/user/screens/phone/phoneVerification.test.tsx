/*
 * Runs the phone verification screens in the real navigators and store, against a sandbox that
 * plays the back end. One application serves all tests, and before each of them the sandbox is
 * reset, the old alert removed, lina signed in and the number screen opened. A test then sends a
 * code, reads it from the messages the sandbox has kept and types it in. Delays and failures are
 * set in the sandbox just before the step they should hit.
 */
import { act, configure, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { signIn } from '@/business/user/userActions';
import { deleteAlertMessage } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { type Application, startApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../../../sandbox/personas';

// Each screen waits for true replies, which take their time on a busy machine.
configure({ asyncUtilTimeout: 10_000 });
// One wait may take up to 10 seconds and a test strings several together, so Jest's own limit has
// to lie well above that.
jest.setTimeout(30_000);

let app: Application;
collectReports();
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.stop());
// The store outlives each test. Without the dispatch, an alert from the test before could satisfy
// or break the checks on `alert.title`.
beforeEach(async () => {
  await app.sandbox.reset();
  app.store.dispatch(deleteAlertMessage());
  await app.run(signIn({ username: 'lina@mail.example', password: PASSWORD }));
  showNavigators(app.store);
  act(() => navigationRef.navigate('PHONE_NUMBER_VERIFICATION'));
});

/**
 * Returns right after the press, without waiting for a reply. Callers wait for the code field, or
 * for the alert, themselves.
 */
async function sendCode(typed = '0612345678') {
  fireEvent.changeText(await screen.findByTestId('phoneNumberInput'), typed);
  fireEvent.press(screen.getByTestId('sendCodeBtn'));
}

/**
 * Takes the first message and its first six digits in a row. It throws while there is no message,
 * so call it once the code field has appeared.
 */
async function readCode(): Promise<string> {
  const [{ text }] = await app.sandbox.state('messages');
  return text.match(/\d{6}/)[0];
}

const countChecks = async () =>
  (await app.sandbox.requests()).filter(({ path }) => path === '/corporate/phone').length;

test('a code that is submitted twice is checked once, keeps the user there meanwhile, and leads on', async () => {
  await sendCode();
  // The slow reply keeps the check open long enough for the second submit and the attempt to go
  // back to fall into it.
  await app.sandbox.fail({ path: '/corporate/phone', replyDelay: 200 });
  const input = await screen.findByTestId('fieldCodeBtn-input');
  const text = await readCode();
  // Six typed digits start the check by themselves, as the tests below rely on. The
  // `submitEditing` after it is therefore the second submit of the same code.
  fireEvent.changeText(input, text);
  fireEvent(input, 'submitEditing', { nativeEvent: { text } });
  await screen.findByText('Nous vérifions votre code…');
  act(() => navigationRef.goBack());
  await screen.findByText('Votre numéro de téléphone est vérifié');
  expect(await countChecks()).toBe(1);
  // With the record as it was before, the user would be sent here again. Nor does the next page lead back here.
  await waitFor(() => expect(openScreens()).toBe('APP(APP_LANDING ONBOARDING_CORPORATE(LEGAL_PLACE))'));
});

test('a refused code leaves empty boxes, and on the way back the number is still there', async () => {
  await sendCode();
  const input = await screen.findByTestId('fieldCodeBtn-input');
  await app.sandbox.fail({ path: '/auth0/oauth/token', delay: 200 });
  // Makes sure that the code is wrong: "000000", unless just that was sent, in which case
  // "000001".
  fireEvent.changeText(input, (await readCode()) === '000000' ? '000001' : '000000');
  await screen.findByText('Nous vérifions votre code…');
  expect((await screen.findByTestId('fieldCodeBtn-input')).props.value).toBe('');
  expect(app.getState().alert.title).toBeNull();
  // This button only leads back to the number; sending again is a step of its own there.
  fireEvent.press(screen.getByRole('button', { name: 'Renvoyer le code' }));
  expect((await screen.findByTestId('phoneNumberInput')).props.value).toBe('0612345678');
});

// The first failure hits the request that checks the code, the second the one that stores the
// number after the code has been accepted. Both must end in the general alert.
test.each([
  ['could not be checked', { path: '/auth0/oauth/token', lost: true }],
  ['proves a number that the back end refuses', { path: '/corporate/phone', status: 409 }],
])('nobody looks for a mistake in a code that %s', async (_case, failure) => {
  await sendCode();
  const input = await screen.findByTestId('fieldCodeBtn-input');
  await app.sandbox.fail(failure);
  fireEvent.changeText(input, await readCode());
  await waitFor(() => expect(app.getState().alert.title).toMatch(/^Une erreur est apparue/));
});

test('a number is called invalid when the field is left, but not before one was typed', async () => {
  const input = await screen.findByTestId('phoneNumberInput');
  const countErrors = () => screen.queryAllByText(/apparait comme invalide/).length;
  fireEvent(input, 'blur');
  expect(countErrors()).toBe(0);
  // Two digits of the ten that a French number with its leading 0 has.
  fireEvent.changeText(input, '06');
  fireEvent(input, 'blur');
  expect(countErrors()).toBe(1);
});

test('the field shows without the look-up, and a failed SMS is told', async () => {
  // The screen opened before the test has already started its look-up. It is left and opened again
  // so that the failures set in between take effect.
  act(() => navigationRef.goBack());
  await app.sandbox.fail({ path: '/auth0/userinfo', status: 500 });
  await app.sandbox.fail({ path: '/auth0/mfa/*', status: 500 });
  act(() => navigationRef.navigate('PHONE_NUMBER_VERIFICATION'));
  await sendCode();
  await waitFor(() => expect(app.getState().alert.title).toMatch('veuillez réessayer dans quelques minutes'));
  expect(screen.getByTestId('phoneNumberInput').props.value).toBe('0612345678');
  expect(screen.getByTestId('sendCodeBtn')).toBeEnabled();
});
