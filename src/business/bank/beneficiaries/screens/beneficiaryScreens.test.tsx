/*
 * Drives the beneficiary screens through the real navigators and store against a sandbox bank,
 * with the camera replaced by a stub. The tests concentrate on timing: answers that come after the
 * form has changed or closed, camera readings that arrive late, and double presses. Helpers open a
 * form or hold back an answer, and the outcome is read from the receiver, the open screens or the
 * visible text. Each test starts with loaded accounts and the tab bar.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { StatusBar } from 'react-native';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { beneficiariesApi } from '@/business/bank/beneficiaries/beneficiariesApi';
import { resetProcess, setReceiver } from '@/business/bank/transfers/transferPageSlice';
import { selectReceiver } from '@/business/bank/transfers/transfersSelectors';
import { signIn, signOut } from '@/business/user/userActions';
import { selectAlert } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { TextCameraProps } from '@/platform/text-camera/textCameraTypes';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../../../sandbox/personas';

/**
 * Holds the callback of the camera rendered last, so a test can play the part of the camera by
 * calling `camera.read` with a text.
 */
const camera: { read?: TextCameraProps['onText'] } = {};
jest.mock('@/platform/text-camera', () => ({
  TextCamera({ onText }: TextCameraProps) {
    camera.read = onText;
    return null;
  },
}));
jest.mock('@/platform/pictures', () => ({ mayUseCamera: async () => true }));

const FRENCH = 'FR7630006000011234567890189';
const BELGIAN = 'BE68539007547034';

const app = shareApplication('camille@mail.example');
collectReports();
beforeEach(async () => {
  // The sagas that create, change or delete a beneficiary select the internal account from the
  // store, so the accounts have to be there first.
  await app.run(fetchAccounts());
  showNavigators(app.store);
  act(() => navigationRef.navigate('TABBAR'));
});

const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.press(button(name));
/**
 * Screens are separated by spaces and nested ones stand in parentheses: `MODAL_TRANSFER_CREATE(A
 * B)` gives `B)`, whereas a single step gives `MODAL_TRANSFER_CREATE(A)`. An exact match with the
 * latter therefore also proves that no other step is open beneath.
 */
const lastScreen = () => openScreens().split(' ').at(-1);
const readReceiver = () => selectReceiver(app.getState());

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

async function typeBeneficiary() {
  act(() => navigationRef.navigate('MODAL_TRANSFER_CREATE', { screen: 'CREATE_TRANSFER_ADD_BENEFICIARY' }));
  type('Nom du titulaire du compte', 'Anaïs Le Goff');
  // Typed in lower case, which the form must accept as a valid IBAN.
  type('IBAN', BELGIAN.toLowerCase());
  await waitFor(() => expect(button('Suivant')).toBeEnabled());
}

/** Keeps back the bank's next answer to this call until the test asks for it. */
function holdAnswer(name: 'getIbanValidation' | 'postBeneficiaryV2') {
  let release = () => {};
  // The executor runs immediately, so `release` already is the promise's `resolve` when it is
  // returned below.
  const held = new Promise<void>((resolve) => (release = resolve));
  // Fetched before the spy takes its place, so that `send` is the real call and not the mock.
  const send = beneficiariesApi[name] as (...values: unknown[]) => Promise<never>;
  const call = jest.spyOn(beneficiariesApi, name).mockImplementationOnce(async (...values: unknown[]) => {
    // The request goes out without delay and just its answer is kept back: the bank has done its
    // part while the application still waits. Later calls aren't held, since the mock applies
    // once.
    const answer = await send(...values);
    await held;
    return answer;
  });
  return { isAsked: () => waitFor(() => expect(call).toHaveBeenCalled()), release };
}

async function renameBeneficiary() {
  act(() => navigationRef.navigate('BENEFICIARY_LIST'));
  fireEvent.press(await screen.findByText('Hélène Ménard'));
  press('Modifier');
  await waitFor(() => expect(button('Enregistrer')).toBeEnabled());
}

test.each([
  ['a new beneficiary', typeBeneficiary, 'Suivant', 'Indiquez le nom du titulaire du compte.'],
  ['a saved one', renameBeneficiary, 'Enregistrer', 'Indiquez un nom.'],
])('spaces alone are no name for %s', async (_case, open, save, text) => {
  await open();
  // Three spaces are a text with a length but no name. Leaving the field brings up the message,
  // and the button has to stay disabled.
  type('Nom du titulaire du compte', '   ');
  fireEvent(screen.getByLabelText('Nom du titulaire du compte'), 'blur');
  await screen.findByText(text);
  expect(button(save)).toBeDisabled();
});

describe('a new beneficiary', () => {
  test('goes on with the IBAN that was checked, whatever is typed meanwhile', async () => {
    await typeBeneficiary();
    const check = holdAnswer('getIbanValidation');
    press('Suivant');
    await check.isAsked();
    // Changes the field while the check of the Belgian IBAN is under way. If the form read its
    // field again after the answer, the French IBAN would go on with a Belgian bank's BIC.
    type('IBAN', FRENCH);
    check.release();
    await screen.findByText('Banque des Quatre Vents', { exact: false });
    // The lower case shows that the receiver gets the IBAN as it was typed.
    expect(readReceiver()).toMatchObject({ iban: BELGIAN.toLowerCase(), bic: 'QVTSBEPPXXX' });
  });

  test('changes nothing when its step was left during the check', async () => {
    await typeBeneficiary();
    await app.sandbox.fail({ path: '*/rib/validate/*', delay: 300 });
    press('Suivant');
    press('Fermer');
    // Twice the delay of 300 ms, so the answer has had time to arrive after the step was closed.
    // Checking earlier would pass without proving anything.
    await act(() => new Promise((resolve) => setTimeout(resolve, 600)));
    expect(readReceiver()).toBeNull();
    expect(openScreens()).not.toContain('MODAL');
  });

  test.each([
    [{ status: 400, code: 'unsupported_sepa' }, /ne reçoit pas de virements SEPA/],
    [{ status: 400, code: 'another_code' }, /semble invalide/],
  ])('that the bank refuses with %j is told why below the IBAN', async (failure, text) => {
    await typeBeneficiary();
    await app.sandbox.fail({ path: '*/rib/validate/*', ...failure });
    fireEvent(screen.getByLabelText('IBAN'), 'blur');
    press('Suivant');
    await screen.findByText(text);
    expect(button('Suivant')).toBeDisabled();
    // Without a new IBAN, too, one may try again.
    fireEvent(screen.getByLabelText('IBAN'), 'blur');
    await waitFor(() => expect(button('Suivant')).toBeEnabled());
  });

  // None of these failures says that the IBAN is wrong, so they raise an alert and put no message
  // below the field. That includes 408, although it is a 4xx status like the refusals above.
  test.each([{ lost: true }, { status: 503 }, { status: 408 }])(
    'whose IBAN could not be checked (%j) can be tried again at once',
    async (failure) => {
      await typeBeneficiary();
      await app.sandbox.fail({ path: '*/rib/validate/*', ...failure });
      press('Suivant');
      await waitFor(() => expect(selectAlert(app.getState()).title).toBe('L’IBAN n’a pas pu être vérifié'));
      expect(screen.queryByText(/semble invalide/)).toBeNull();
      await app.sandbox.stopFailing();
      // The button becomes usable again with neither a new IBAN nor a blur, unlike after a
      // refusal.
      await waitFor(() => expect(button('Suivant')).toBeEnabled());
      press('Suivant');
      await screen.findByText('Banque des Quatre Vents', { exact: false });
    },
  );

  describe('proved by SMS', () => {
    async function typeCode() {
      // Only a true sign-in can be asked for an SMS code.
      await app.run(signIn({ username: 'camille@mail.example', password: PASSWORD }));
      // Stands in for the earlier steps of the funnel, as the validation step takes the
      // beneficiary from the store.
      app.store.dispatch(setReceiver({ nameAccount: 'Anaïs Le Goff', iban: BELGIAN }));
      act(() =>
        navigationRef.navigate('MODAL_TRANSFER_CREATE', { screen: 'CREATE_TRANSFER_VALIDATE_BENEFICIARY' }),
      );
      // The assertion throws while no code has been sent, which makes `waitFor` try again.
      const code = await waitFor(async () => {
        const [sent] = await app.sandbox.state('smsCodes');
        expect(sent).toBeDefined();
        return sent.code;
      });
      fireEvent.changeText(screen.getAllByLabelText('Code').at(-1)!, code);
    }

    test('holds the customer until it is created; then the arrow leads to the list', async () => {
      // Must be in place before the code is typed, because an accepted code starts the creation by
      // itself.
      const creation = holdAnswer('postBeneficiaryV2');
      await typeCode();
      await creation.isAsked();
      // Closing has no effect while the creation runs. After the release the arrow works again and
      // leaves the list as the sole step of the funnel.
      press('Fermer');
      expect(lastScreen()).toMatch(/CREATE_TRANSFER_VALIDATE_BENEFICIARY/);
      creation.release();
      await screen.findByText('Bénéficiaire ajouté');
      press('Retour');
      await waitFor(() => expect(lastScreen()).toBe('MODAL_TRANSFER_CREATE(CREATE_TRANSFER_BENEFICIARY)'));
    });

    test('and held back for an approval is not called created', async () => {
      // The reply has a `scaAction` and no `iban`, so the screen replaces itself with the error
      // modal instead of showing success.
      jest
        .spyOn(beneficiariesApi, 'postBeneficiaryV2')
        .mockResolvedValueOnce({ scaAction: { id: '1', status: 'PENDING' } });
      await typeCode();
      await waitFor(() => expect(lastScreen()).toBe('MODAL_TECHNICAL_ERROR'));
    });
  });
});

test('a text that arrives late does not change the IBAN that was found', async () => {
  const setIban = jest.fn();
  act(() => navigationRef.navigate('MODAL_SCAN_IBAN', { setIban }));
  await waitFor(() => expect(camera.read).toBeDefined());
  // Keeps the first camera's callback, whereas `camera.read` changes with each render.
  const read = camera.read!;
  act(() => read(BELGIAN));
  // The Belgian IBAN was found first, so this reading is ignored. After the retry the French one
  // is found, and the old callback's Belgian text comes too late in turn. One call of `setIban`,
  // with the French IBAN, must remain.
  act(() => read(FRENCH));
  press('Non, réessayer');
  act(() => camera.read!(FRENCH));
  act(() => read(BELGIAN));
  press('Oui, l’utiliser');
  expect(setIban.mock.calls).toEqual([[FRENCH]]);
  expect(openScreens()).not.toContain('MODAL');
});

test('an IBAN that was refused leaves time to close the camera, and is then found again', async () => {
  act(() => navigationRef.navigate('MODAL_SCAN_IBAN', { setIban: jest.fn() }));
  await waitFor(() => expect(camera.read).toBeDefined());
  act(() => camera.read!(FRENCH));
  // The spy passes through to the real clock until a value is set, so the next reading comes right
  // after the refusal and is ignored.
  const now = jest.spyOn(Date, 'now');
  press('Non, réessayer');
  act(() => camera.read!(FRENCH));
  expect(lastScreen()).toBe('MODAL_SCAN_IBAN');
  // The argument is evaluated first, so the clock stands still five seconds after the real time.
  // The same IBAN is then accepted again.
  now.mockReturnValue(Date.now() + 5000);
  act(() => camera.read!(FRENCH));
  expect(lastScreen()).toBe('MODAL_SCAN_IBAN_FOUND');
  now.mockRestore();
});

test('the form stays when a closing camera still reads, or an IBAN is confirmed with two quick presses', async () => {
  const FORM = 'MODAL_TRANSFER_CREATE(CREATE_TRANSFER_ADD_BENEFICIARY)';
  act(() => navigationRef.navigate('MODAL_TRANSFER_CREATE', { screen: 'CREATE_TRANSFER_ADD_BENEFICIARY' }));
  const openCamera = async () => {
    // Cleared so that the wait below ends with the newly opened camera and not with the callback
    // of the one before.
    camera.read = undefined;
    act(() => navigationRef.navigate('MODAL_SCAN_IBAN', { setIban: jest.fn() }));
    await waitFor(() => expect(camera.read).toBeDefined());
    return camera.read!;
  };

  const setBarStyle = jest.spyOn(StatusBar, 'setBarStyle');
  const read = await openCamera();
  expect(setBarStyle).toHaveBeenLastCalledWith('light-content');
  act(() => navigationRef.goBack());
  // The status bar turning dark again shows that the camera screen has gone; the reading that
  // follows must not open anything above the form.
  await waitFor(() => expect(setBarStyle).toHaveBeenLastCalledWith('dark-content'));
  act(() => read(BELGIAN));
  expect(lastScreen()).toBe(FORM);

  const readAgain = await openCamera();
  act(() => readAgain(BELGIAN));
  // The handler is taken once and called directly, since the button might no longer be found after
  // the first press.
  const { onPress } = screen.UNSAFE_getByProps({ label: 'Oui, l’utiliser' }).props;
  // Both presses fall into one `act`, before the screen can react to the first. If each of them
  // went back, the second would close the form as well.
  act(() => {
    onPress();
    onPress();
  });
  expect(lastScreen()).toBe(FORM);
});

test('beneficiaries that don’t load aren’t called none', async () => {
  // The failed load must offer a retry, as an empty list would wrongly say that there are no
  // beneficiaries.
  await app.sandbox.fail({ path: '*/beneficiaries', status: 500 });
  act(() => navigationRef.navigate('BENEFICIARY_LIST'));
  const retry = await screen.findByRole('button', { name: 'Réessayer' });
  await app.sandbox.stopFailing();
  fireEvent.press(retry);
  await screen.findByText('Hélène Ménard');
});

test('a beneficiary is found by either apostrophe', async () => {
  const beneficiaries = ["Ferme de l'Étang", 'Hélène Ménard'].map((nameAccount) => ({
    id: nameAccount,
    accountId: 'account-10000001',
    iban: '',
    nameAccount,
  }));
  jest.spyOn(beneficiariesApi, 'getBeneficiaries').mockResolvedValueOnce(beneficiaries);
  act(() => navigationRef.navigate('BENEFICIARY_LIST'));
  await screen.findByText('Hélène Ménard');
  // The stored name has a straight apostrophe and a capital É, the search a curly one and a small
  // é. The other name vanishing proves that the filter has run, and `getByText` throws if the
  // match was lost.
  type('Qui est le bénéficiaire ?', 'l’é');
  await waitFor(() => expect(screen.queryByText('Hélène Ménard')).toBeNull());
  screen.getByText("Ferme de l'Étang");
});

test('the details of nobody lead back to the list, but not after the sign-out', async () => {
  act(() => navigationRef.navigate('BENEFICIARY_LIST'));
  fireEvent.press(await screen.findByText('Hélène Ménard'));
  // The details lie directly above the list, so the pattern ends with both names.
  expect(openScreens()).toMatch(/BENEFICIARY_LIST BENEFICIARY_DETAILS\)$/);
  // As a transfer does that was begun here and led to the list of beneficiaries.
  act(() => void app.store.dispatch(resetProcess()));
  await waitFor(() => expect(openScreens()).toMatch(/BENEFICIARY_LIST\)$/));

  fireEvent.press(await screen.findByText('Hélène Ménard'));
  // Signing out also takes away the beneficiary on show, but leading back to the list here would
  // open a customer's screen after the session has ended.
  await act(() => app.run(signOut()));
  expect(openScreens()).not.toContain('BENEFICIARY');
});
