/*
 * Drives the rendered screens of a transfer against a sandbox bank, from the typed amount to the
 * screen that tells the outcome. Before a test the accounts are fetched, the navigators are
 * rendered and the tab bar is opened; a test then opens one step directly and acts on it by its
 * labels, buttons and texts. What it checks is the text shown, the navigators' open screens, the
 * store or the requests that reached the sandbox. The summary tests also fill in a receiver and an
 * amount, since they skip the steps that would ask for them.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { InputAccessoryView } from 'react-native';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { AccountLimitsRessourceId } from '@/business/bank/accounts/accountsConstants';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { setAccount, setAccountLimit, setAccounts } from '@/business/bank/accounts/accountsSlice';
import type { AccountLimit } from '@/business/bank/accounts/accountsTypes';
import { fetchBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesActions';
import { selectBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesSelectors';
import { resetProcess, setAmount, setReceiver } from '@/business/bank/transfers/transferPageSlice';
import { transfersApi } from '@/business/bank/transfers/transfersApi';
import { selectTransfer } from '@/business/bank/transfers/transfersSelectors';
import { signOut } from '@/business/user/userActions';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';

const app = shareApplication('camille@mail.example');
collectReports();
beforeEach(async () => {
  await app.run(fetchAccounts());
  showNavigators(app.store);
  act(() => navigationRef.navigate('TABBAR'));
});

type Step = `CREATE_TRANSFER_${'AMOUNT' | 'LABEL' | 'SUMMARY'}`;
/**
 * Navigation renders new screens, so it runs in `act`; the queries that follow then find the step
 * already there.
 */
const openStep = (step: Step) => act(() => navigationRef.navigate('MODAL_TRANSFER_CREATE', { screen: step }));
const button = (name: string) => screen.getByRole('button', { name });
const readTransfer = () => selectTransfer(app.getState());

describe('an amount with 1 300 euros on the account', () => {
  const limit = (resourceId: string, remaining?: number) =>
    ({ resourceId, parametersRule: { remaining } }) as AccountLimit;
  // An argument that is left out gives a limit whose `remaining` is undefined, so `limits(0)`
  // means nothing left for today and no figure for the month.
  const limits = (day?: number, month?: number) => [
    limit(AccountLimitsRessourceId.DAILY_LIMIT, day),
    limit(AccountLimitsRessourceId.MONTHLY_LIMIT, month),
  ];
  const BALANCE = 'Solde du compte Compte professionnel : 1 300,00€';
  const CEILING = 'Ce montant dépasse votre plafond de virement.';

  // The columns are the typed text, the limits, the text shown, the remark and the amount stored,
  // with null for none. A third decimal is dropped, so 12,345 becomes 12.34. With 1300,01 both the
  // balance and the limits are exceeded, and the missing 0,01€ is what the customer reads. An
  // amount of 60 fails on a remaining 50 whether that is the daily or the monthly limit, while 40
  // passes both. A remaining 0 counts as a limit, not as a missing one.
  test.each<[string, AccountLimit[], string, string, number | null]>([
    ['1234.5', [], '1 234,5', BALANCE, 1234.5],
    ['1 234,50', [], '1 234,50', BALANCE, 1234.5],
    ['1\u202f234,50\u00a0€', [], '1 234,50', BALANCE, 1234.5],
    ['12,345', [], '12,34', BALANCE, 12.34],
    ['.50', [], '0,50', BALANCE, 0.5],
    // Refused, a first comma would leave the digits behind it as euros.
    [',', [], '0,', BALANCE, null],
    ['1300', [], '1 300', BALANCE, 1300],
    ['1300,01', limits(50, 50), '1 300,01', 'Il manque sur votre compte : 0,01€', null],
    ['60', limits(50, 200), '60', CEILING, null],
    ['60', limits(200, 50), '60', CEILING, null],
    ['40', limits(50, 200), '40', BALANCE, 40],
    ['1', limits(0), '1', CEILING, null],
    ['0,00', [], '0,00', BALANCE, null],
    ['-5', [], '', BALANCE, null],
    ['1,2,3', [], '', BALANCE, null],
  ])('%s with the limits %j', async (typed, accountLimits, shown, remark, stored) => {
    // The bank's own limits can't be read here, so the ones dispatched below are what the amount
    // is measured against.
    await app.sandbox.fail({ path: '*/limits', status: 500 });
    const account = selectInternalAccount(app.getState())!;
    app.store.dispatch(setAccount({ ...account, balance: 1300 }));
    openStep('CREATE_TRANSFER_AMOUNT');
    fireEvent.changeText(screen.getByLabelText('Montant'), typed);
    // Limits that come after the amount count as well.
    act(() => void app.store.dispatch(setAccountLimit(accountLimits)));

    // Rows with an empty text skip this check; the remark, the button and the stored amount still
    // show that the input was not taken.
    if (shown) screen.getByText(shown);
    screen.getByText(remark);
    if (stored) expect(button('Suivant')).toBeEnabled();
    else expect(button('Suivant')).toBeDisabled();
    // The keyboard's key leads no further than the button.
    fireEvent(screen.getByLabelText('Montant'), 'submitEditing');
    // An amount that was never set is undefined in the store, and becomes null here to match the
    // table.
    expect(readTransfer().amount ?? null).toBe(stored);
  });
});

// An iPhone uses a field's view again, and ties no buttons to it that bear the name of the former ones.
test.each([
  ['AMOUNT', 'Montant'],
  ['LABEL', 'Libellé du virement'],
] as const)('the buttons above the keyboard come back with the step %s', (step, name) => {
  // Opens the step, checks that the buttons' view carries the id that the field refers to, and
  // goes back, so that the next call opens the step anew.
  const openIt = () => {
    openStep(`CREATE_TRANSFER_${step}`);
    const { inputAccessoryViewID } = screen.getByLabelText(name).props;
    expect(screen.UNSAFE_getByType(InputAccessoryView).props.nativeID).toBe(inputAccessoryViewID);
    act(() => navigationRef.goBack());
    return inputAccessoryViewID;
  };
  expect(openIt()).not.toBe(openIt());
});

describe('the summary', () => {
  // Runs after the outer `beforeEach`, whose accounts it needs. The first beneficiary becomes the
  // receiver, and the tests below rely on that being Hélène Ménard.
  beforeEach(async () => {
    const { id: accountId } = selectInternalAccount(app.getState())!;
    await app.run(fetchBeneficiaries({ accountId }));
    app.store.dispatch(setReceiver(selectBeneficiaries(app.getState())[0]));
    app.store.dispatch(setAmount(20));
  });

  test('holds the customer until the bank has answered, and sends one transfer', async () => {
    await app.sandbox.fail({ method: 'POST', path: '*', delay: 300 });
    openStep('CREATE_TRANSFER_SUMMARY');
    // The handler is taken once and called twice within one `act`, so the second call comes before
    // a new render could disable the button. A guard that lives in the rendered state alone would
    // let two transfers through.
    const { onPress } = screen.UNSAFE_getByProps({ label: 'Valider' }).props;
    act(() => {
      onPress();
      onPress();
    });
    fireEvent.press(button('Fermer'));
    fireEvent.press(screen.getByText('Hélène Ménard'));
    // The pattern is tied to the end of the text: the summary has to be the last screen open, so
    // neither press above has led away from it.
    expect(openScreens()).toMatch(/MODAL_TRANSFER_CREATE\(CREATE_TRANSFER_SUMMARY\)$/);

    await screen.findByText('Votre virement de 20,00€ à Hélène Ménard est parti.');
    const sent = (await app.sandbox.requests()).filter(({ path }) => path.endsWith('/payment-requests'));
    expect(sent).toHaveLength(1);
  });

  test('a request for approval that comes while it is sent closes alone, and hides no outcome', async () => {
    await app.sandbox.fail({ method: 'POST', path: '*/payment-requests', delay: 300 });
    openStep('CREATE_TRANSFER_SUMMARY');
    fireEvent.press(button('Valider'));
    const modirumMessage = { messageId: '1', timestamp: 1 };
    act(() => navigationRef.navigate('MODAL_SCA_ACTION_VALIDATION', { modirumMessage }));
    // This press closes the approval's screen while the answer is still 300 ms away; the outcome
    // must appear all the same.
    fireEvent.press(button('Fermer'));
    await screen.findByText('Votre virement de 20,00€ à Hélène Ménard est parti.');
  });

  const UNSENT = 'Votre virement n’a pas été envoyé';
  const UNCLEAR = 'Votre virement est peut-être parti';

  // Codes with a screen of their own lead there. Another 400 is still a refusal, so the transfer
  // is called unsent. After a 408, a 500, a lost answer or an unreadable one the money may have
  // left, and the title must not deny it; in the last two rows the sandbox does carry the transfer
  // out.
  test.each([
    [{ status: 403, code: 'outbound_payment_limit_exceeded' }, 'MODAL_TRANSFER_LIMIT_EXCEEDED', UNSENT],
    [{ status: 403, code: 'outbound_payment_blocked' }, 'MODAL_TRANSFER_BLOCKED', /^Votre argent est resté/],
    [
      { status: 403, code: 'outbound_payment_blocked_insufficient_balance', message: 'Solde insuffisant.' },
      'MODAL_TRANSFER_BLOCKED_BALANCE',
      UNSENT,
    ],
    [
      { status: 400, code: 'outbound_payment_invalid_iban_or_bic' },
      'MODAL_TRANSFER_INVALID_BENEFICIARY',
      UNSENT,
    ],
    [{ status: 400, code: 'another_code' }, 'MODAL_TRANSFER_ERROR', UNSENT],
    [{ status: 408 }, 'MODAL_TRANSFER_ERROR', UNCLEAR],
    [{ status: 500 }, 'MODAL_TRANSFER_ERROR', UNCLEAR],
    [{ lost: true, carriedOut: true }, 'MODAL_TRANSFER_ERROR', UNCLEAR],
    [{ nonsense: true, carriedOut: true }, 'MODAL_TRANSFER_ERROR', UNCLEAR],
  ])('after %j the customer reads %s: %s', async (failure, modal, title) => {
    await app.sandbox.fail({ method: 'POST', path: '*/payment-requests', ...failure });
    openStep('CREATE_TRANSFER_SUMMARY');
    fireEvent.press(button('Valider'));
    await screen.findByRole('heading', { name: title });
    // The last name in the list is the screen on top, which must be the failure's own and not
    // merely one that has the same title.
    expect(openScreens().split(' ').at(-1)).toBe(modal);
  });

  test('does not call sent what the bank holds back for an approval', async () => {
    // The request succeeds here, so no error tells the app that the transfer is still waiting; the
    // `scaAction` in the reply has to.
    jest
      .spyOn(transfersApi, 'postTransferRequest')
      .mockResolvedValueOnce({ scaAction: { id: '1', status: 'PENDING' } });
    openStep('CREATE_TRANSFER_SUMMARY');
    fireEvent.press(button('Valider'));
    await screen.findByRole('heading', { name: UNSENT });
  });

  test('says nothing of the missing account once nobody is signed in', () => {
    openStep('CREATE_TRANSFER_SUMMARY');
    // Signing out while the summary is open takes the account from under it, which must not raise
    // an alert.
    act(() => void app.store.dispatch(signOut()));
    expect(app.getState().alert.title).toBeNull();
  });

  // The rows hold plain actions, dispatched before the summary opens; each removes something that
  // the outer setup has put into the store.
  test.each([
    ['an own account', setAccounts([])],
    ['a receiver and an amount', resetProcess()],
  ])('sends nothing without %s', (_what, removal) => {
    app.store.dispatch(removal);
    openStep('CREATE_TRANSFER_SUMMARY');
    expect(button('Valider')).toBeDisabled();
  });
});
