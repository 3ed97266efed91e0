/*
 * Drives the approval of a request through the real navigators, from opening the modal to the
 * result, with the functions of the vendor's SDK replaced by mocks. Most tests build a message
 * with `makeMessage`, open it, press an answer, type the PIN and compare the open screens as one
 * string. Others cover a second request that arrives midway, the vendor's errors, a fingerprint
 * and the way amounts are written.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { MessageDetails } from '@/business/sca/components/MessageDetails';
import type { ScaMessage } from '@/business/sca/scaTypes';
import { navigationRef } from '@/core/navigation/navigationRef';
import { scaSdk } from '@/platform/sca-sdk';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';

// The phone can read a finger in each test, so the stored setting BIOMETRICS_SCA_ACTIVATED decides
// between finger and PIN.
jest.mock('@/platform/biometrics', () => ({ hasBiometrics: async () => true }));
collectReports();

const START = 'APP(APP_LANDING)';
const SIGN_DATA = { beneficiaryName: 'Bois du Littoral', amount: '150.5', merchantName: 'Shop' };

/**
 * The id is the type itself, so two messages of different types count as different requests, which
 * the tests with a second request rely on. Without a type, `details` is undefined and the spread
 * adds nothing: neither `type` nor `signDataConverted` is there.
 */
function makeMessage(type?: string, signData: object = SIGN_DATA): ScaMessage {
  const details = type && { type, signDataConverted: signData };
  return { messageId: type ?? 'unreadable', timestamp: 1, ...details } as ScaMessage;
}

const answers = { approveMessage: jest.fn(), rejectMessage: jest.fn() };

// `mockReset` clears the counts and the answers of the test before, and has to precede the new
// default. The empty list stands for a vendor with nothing more waiting when the screen fetches
// again.
beforeEach(async () => {
  await AsyncStorage.setItem('BIOMETRICS_SCA_ACTIVATED', 'false');
  answers.approveMessage.mockReset().mockResolvedValue('OK');
  answers.rejectMessage.mockReset().mockResolvedValue('OK');
  Object.assign(scaSdk, answers, { getNewMessages: async () => {}, getMessages: async () => '[]' });
});

const open = (modirumMessage: ScaMessage) =>
  act(() => navigationRef.navigate('MODAL_SCA_ACTION_VALIDATION', { modirumMessage }));
const press = async (name: RegExp) => fireEvent.press(await screen.findByRole('button', { name }));

/**
 * Submits after five digits first, which must send nothing, or the tests that count calls would
 * find one too many. The sixth digit and the button then send the answer.
 */
async function typePin() {
  const field = await screen.findByTestId('scaPinCode-input');
  fireEvent.changeText(field, '73016');
  fireEvent(field, 'submitEditing');
  fireEvent.changeText(field, '730164');
  await press(/^Valider$/);
}

/**
 * Waits until the landing page and the given modal are what is open. An empty string means that no
 * modal is left: the expected text is then `START` without a trailing space.
 */
const endsWith = (modal: string) =>
  waitFor(() => expect(openScreens()).toBe(`${START}${modal && ` ${modal}`}`));

test.each([
  ['login', 'MODAL_CONNECTION_SUCCESS', 'MODAL_CONNECTION_REJECTED'],
  ['addBeneficiary', 'MODAL_ADD_BENEFICIARY_SUCCESS', 'MODAL_ADD_BENEFICIARY_REJECTED'],
  ['paymentRequest', 'MODAL_TRANSFER_SUCCESS', 'MODAL_TRANSFER_REJECTED'],
  ['onlinePayment', 'MODAL_ONLINE_PAYMENT_SUCCESS', 'MODAL_ONLINE_PAYMENT_REJECTED'],
])('%s: the answer is sent once, and leads to its result', async (type, accepted, refused) => {
  showNavigators();
  open(makeMessage(type));
  await press(/^Confirmer/);
  await typePin();
  await endsWith(accepted);
  // Closes the first result, so that the second round starts from the landing page again.
  act(() => navigationRef.goBack());
  open(makeMessage(type));
  await press(/^Refuser/);
  await typePin();
  await endsWith(refused);
  // Counted over both rounds: one approval from the first and one refusal from the second.
  expect(answers.approveMessage).toHaveBeenCalledTimes(1);
  expect(answers.rejectMessage).toHaveBeenCalledTimes(1);
});

test.each([
  ['addBeneficiary', /^Confirmer/, 'OK', /Si vous avez fermé la page .* recommencez/],
  ['paymentRequest', /^Confirmer/, 'OK', /Si vous avez fermé la page .* regardez d'abord vos opérations/],
  ['paymentRequest', /^Refuser/, 'OK', /Rien ne sera débité pour cette demande/],
  ['paymentRequest', /^Confirmer/, 'Error: Timeframe exceeded', /Rien ne sera débité pour cette demande/],
])('%s, left over: after %s and "%s", nobody is led to pay twice', async (type, answer, result, text) => {
  // Here the vendor's failure is a text that the promise resolves to, not a rejection. The
  // refusing row doesn't use this mock, and keeps the 'OK' of `beforeEach`.
  answers.approveMessage.mockResolvedValue(result);
  showNavigators();
  open(makeMessage(type));
  await press(answer);
  await typePin();
  await screen.findByText(text);
});

// Going back from the PIN step closes the modal over the tab that was open. Closing at the first
// step leads to the home tab instead.
test.each([
  [[/^Refuser/, /^Retour$/], 'TABBAR_BANK(BANK_ACCOUNTS)'],
  [[/^Fermer$/], 'TABBAR_HOME(Home)'],
])('%s: the request closes, and still waits', async (buttons, tab) => {
  showNavigators();
  // Starts on a tab other than home, as the two ways out would look alike otherwise.
  act(() => navigationRef.navigate('TABBAR', { screen: 'TABBAR_BANK' }));
  open(makeMessage('login'));
  for (const name of buttons) await press(name);
  await waitFor(() => expect(openScreens()).toBe(`APP(APP_LANDING TABBAR(${tab}))`));
  expect(answers.rejectMessage).not.toHaveBeenCalled();
});

test('another request takes the place of the one on the screen, secret code and all', async () => {
  showNavigators();
  open(makeMessage('onlinePayment'));
  await press(/^Confirmer/);
  await screen.findByTestId('scaPinCode-input');
  open(makeMessage('paymentRequest'));
  await screen.findByText('Un virement attend votre confirmation');
  // VERIFY_PINCODE is gone from the steps, so the code can't be typed for the new request before
  // it has been read.
  await endsWith('MODAL_SCA_ACTION_VALIDATION(SCA_ACTION_VALIDATION)');
});

test('another request that comes while an answer is sent hides nothing of its outcome', async () => {
  // A placeholder until the promise below is made: its executor runs at once and puts the real
  // `resolve` here.
  let finish = (_answer: string) => {};
  answers.approveMessage.mockReturnValue(new Promise((resolve) => (finish = resolve)));
  showNavigators();
  open(makeMessage('onlinePayment'));
  await press(/^Confirmer/);
  await typePin();
  open(makeMessage('paymentRequest'));
  await screen.findByText('Un virement attend votre confirmation');
  await act(async () => finish('OK'));
  // The second request lies on top of the first. Going back uncovers the result that arrived
  // beneath it in the meantime.
  act(() => navigationRef.goBack());
  await endsWith('MODAL_ONLINE_PAYMENT_SUCCESS');
});

// A missing type and an unknown one are treated alike, even though the second comes with sign
// data. After the refusal the modal closes without a result.
test.each([undefined, 'somethingNew'])('a request of the type %s can only be refused', async (type) => {
  showNavigators();
  open(makeMessage(type));
  await screen.findByText('Demande en attente de confirmation');
  expect(screen.queryByRole('button', { name: /^Confirmer/ })).toBeNull();
  await press(/^Refuser/);
  await typePin();
  await endsWith('');
  expect(answers.rejectMessage).toHaveBeenCalledTimes(1);
});

/**
 * Both steps are still there, so the user can type the code again.
 */
const STAYS = 'MODAL_SCA_ACTION_VALIDATION(SCA_ACTION_VALIDATION VERIFY_PINCODE)';

// Columns: the vendor's error, where it leads after a PIN, and where after a finger. A wrong PIN
// can be corrected on the spot; the same error after a finger ends in the technical one. An expiry
// and a network failure lead to the same place either way.
describe.each([
  ['Exception: Verification failed', STAYS, 'MODAL_TECHNICAL_ERROR'],
  ['DEVICE NOT ENROLLED', STAYS, 'MODAL_TECHNICAL_ERROR'],
  ['ACCOUNT LOCKED due to too many failed attempts.', 'MODAL_SCA_BLOCKED', 'MODAL_TECHNICAL_ERROR'],
  ['Timeframe exceeded', 'MODAL_TRANSFER_EXPIRED', 'MODAL_TRANSFER_EXPIRED'],
  ['Network Error', 'MODAL_TECHNICAL_ERROR', 'MODAL_TECHNICAL_ERROR'],
])('the vendor says "%s"', (text, byPin, byFinger) => {
  // Runs after the outer `beforeEach`, and so replaces its 'OK'.
  beforeEach(() => answers.approveMessage.mockRejectedValue(new Error(text)));

  test('to a PIN', async () => {
    showNavigators();
    open(makeMessage('paymentRequest'));
    await press(/^Confirmer/);
    await typePin();
    await endsWith(byPin);
    // The screens are the same before the vendor's answer and after it, so the message is what
    // proves that the error got here.
    if (byPin === STAYS) await screen.findByText(/^Ce code de sécurité est incorrect/);
  });

  test('to a finger', async () => {
    await AsyncStorage.setItem('BIOMETRICS_SCA_ACTIVATED', 'true');
    scaSdk.getBiometricOtp = async () => 'otp';
    showNavigators();
    open(makeMessage('paymentRequest'));
    await press(/^Confirmer/);
    await endsWith(byFinger);
    // The failed approval must not be sent a second time by itself.
    expect(answers.approveMessage).toHaveBeenCalledTimes(1);
  });
});

test('a finger that is recognised after the step was left approves nothing', async () => {
  await AsyncStorage.setItem('BIOMETRICS_SCA_ACTIVATED', 'true');
  let recognise = (_otp: string) => {};
  const prompt = jest.fn(() => new Promise<string>((resolve) => (recognise = resolve)));
  scaSdk.getBiometricOtp = prompt;
  showNavigators();
  open(makeMessage('paymentRequest'));
  await press(/^Confirmer/);
  // `recognise` does nothing until the prompt has been called, so leaving any sooner would test
  // nothing.
  await waitFor(() => expect(prompt).toHaveBeenCalled());
  act(() => navigationRef.goBack());
  await act(async () => recognise('otp'));
  expect(answers.approveMessage).not.toHaveBeenCalled();
});

// The amount may have a comma or a point, and is shown with two decimals. Zero, words and a
// missing amount show nothing. A missing currency counts as euros, and CHF, unlike USD, stays as
// its code.
test.each<[string, object, string]>([
  ['paymentRequest', { amount: '1234,5' }, '1 234,50€'],
  ['paymentRequest', { amount: '0' }, ''],
  ['paymentRequest', { amount: 'douze' }, ''],
  ['paymentRequest', {}, ''],
  ['onlinePayment', { amount: '12.50', currency: 'USD' }, '12,50$'],
  ['onlinePayment', { amount: '12.50', currency: 'CHF' }, '12,50CHF'],
  ['onlinePayment', { amount: '12.50' }, '12,50€'],
])('%s of %j shows the amount "%s"', (type, signData, amount) => {
  render(<MessageDetails message={makeMessage(type, signData)} />);
  // Finds the texts made of digits and spaces or ending in €, $ or the F of CHF, and joins them,
  // as the amount may be split over several. Special spaces, such as the one between thousands,
  // are made plain before comparing.
  const pieces = screen.queryAllByText(/^[\d\s]+$|[€$F]$/).map(({ children }) => children.join(''));
  expect(pieces.join('').replace(/\s/g, ' ')).toBe(amount);
});
