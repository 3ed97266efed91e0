/*
 * Runs the beneficiary actions through a started application whose bank is a sandbox, then checks
 * the outcome through selectors. One application serves all tests, and the sandbox is reset before
 * each of them. A test signs in first, which loads the accounts and then the beneficiaries, and
 * arranges failures before it runs the action they should hit. The last tests need none of this
 * and call the reducer and `getInitials` directly.
 */
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import {
  createBeneficiary,
  deleteBeneficiary,
  fetchBeneficiaries,
  fetchIbanValidation,
  patchBeneficiary,
} from '@/business/bank/beneficiaries/beneficiariesActions';
import { selectBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesSelectors';
import { addBeneficiaries, beneficiariesReducer } from '@/business/bank/beneficiaries/beneficiariesSlice';
import type { AwaitingApproval, Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { setReceiver } from '@/business/bank/transfers/transferPageSlice';
import { selectReceiver } from '@/business/bank/transfers/transfersSelectors';
import { selectAlert } from '@/core/alerts/alertSlice';
import { getInitials } from '@/core/format/getInitials';
import { type Application, startApplication } from '@/testing/startApplication';

const NEW = { nameAccount: 'Anaïs Le Goff', iban: 'BE68539007547034', bic: 'QVTSBEPPXXX' };

let app: Application;
let consoleError: jest.SpyInstance;
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.stop());
// Mutes the errors that failing requests log, while keeping their calls for the test that inspects
// them. The reset is returned so that Jest waits for it before the test begins.
beforeEach(() => {
  consoleError = jest.spyOn(console, 'error').mockImplementation();
  return app.sandbox.reset();
});

/**
 * The order matters: the own account is found only among fetched accounts, and its id is needed to
 * ask for beneficiaries. A customer without one is signed in all the same, with no list loaded.
 */
async function signIn(email: string) {
  await app.signIn(email);
  await app.run(fetchAccounts());
  const accountId = selectInternalAccount(app.getState())?.id;
  if (accountId) await app.run(fetchBeneficiaries({ accountId }));
}

/**
 * Reads the state at each call, so it can be used before and after an action.
 */
const names = () => selectBeneficiaries(app.getState()).map(({ nameAccount }) => nameAccount);

test('a beneficiary is created at once, renamed and deleted', async () => {
  await signIn('camille@mail.example');
  const created = await app.run<Beneficiary>(createBeneficiary(NEW));
  expect(created).toMatchObject({ ...NEW, bankCity: 'Liège' });
  expect(selectReceiver(app.getState())).toEqual(created);
  expect(names()).toContain('Anaïs Le Goff');

  await app.run(patchBeneficiary({ beneficiaryId: created.id, nameAccount: 'Anaïs' }));
  // The receiver of the transfer under way has to follow the renaming, not just the list.
  expect(selectReceiver(app.getState())).toEqual({ ...created, nameAccount: 'Anaïs' });
  // Fetching again shows that the bank holds the new name, and not only the store.
  await app.run(fetchBeneficiaries({ accountId: created.accountId }));
  expect(names()).toContain('Anaïs');
  expect(names()).not.toContain('Anaïs Le Goff');

  await app.run(deleteBeneficiary({ beneficiaryId: created.id }));
  // Deleting empties the whole stored list, although the bank still has four others, as the fetch
  // below shows.
  expect(names()).toEqual([]);
  // As after a reply that was lost: the customer tries again.
  await app.run(deleteBeneficiary({ beneficiaryId: created.id }));
  await app.run(fetchBeneficiaries({ accountId: created.accountId }));
  expect(names()).toHaveLength(4);
});

test('a beneficiary that needs an approval is created once it is given', async () => {
  await signIn('elise@mail.example');
  const deviceName = 'Téléphone neuf';
  // The receiver is set beforehand so that the test can see the pending action's id being added to
  // it.
  app.store.dispatch(setReceiver(NEW));
  const { scaAction } = await app.run<AwaitingApproval>(createBeneficiary({ ...NEW, deviceName }));
  expect(selectReceiver(app.getState())).toEqual({ ...NEW, actionId: scaAction.id });
  // While the approval is pending, the beneficiary must not show up in the list.
  expect(names()).not.toContain('Anaïs Le Goff');

  await app.sandbox.act('approve', { id: scaAction.id });
  // The same creation is sent again, now with the id of the approved action; approving alone is
  // not what this test relies on.
  await app.run(createBeneficiary({ ...NEW, actionId: scaAction.id, deviceName }));
  expect(names()).toContain('Anaïs Le Goff');
});

test('a refused beneficiary rejects without an alert, a lost connection with one', async () => {
  await signIn('camille@mail.example');
  // Only the last digit differs from the accepted IBAN, 5 instead of 4, so the check digits no
  // longer fit.
  const refused = app.run(createBeneficiary({ ...NEW, iban: 'BE68539007547035' }));
  await expect(refused).rejects.toThrow('iban_digit_not_correct');
  // The refusal reaches the caller through the rejection, so no general alert may appear as well.
  expect(selectAlert(app.getState()).title).toBeNull();

  await app.sandbox.fail({ path: '/bank-v2/*', lost: true });
  await expect(app.run(createBeneficiary(NEW))).rejects.toThrow();
  expect(selectAlert(app.getState()).title).toMatch(/^Le nouveau bénéficiaire n'a pas pu être ajouté/);
});

describe('a creation whose answer is lost', () => {
  // `carriedOut` together with `lost` means that the bank creates the record but its answer never
  // arrives.
  const lose = () => app.sandbox.fail({ path: '/bank-v2/*', lost: true, carriedOut: true });

  test('gives the new beneficiary, not an older one with the same IBAN', async () => {
    await signIn('camille@mail.example');
    await app.run(createBeneficiary(NEW));
    await lose();
    // Two records now share the IBAN, and the shorter name is what tells the new one from the
    // older. A lookup by IBAN alone could return the wrong one.
    const found = await app.run<Beneficiary>(createBeneficiary({ ...NEW, nameAccount: 'Anaïs' }));
    expect(found.nameAccount).toBe('Anaïs');
    expect(selectReceiver(app.getState())).toEqual(found);
  });

  test('is looked up before the next try, if nobody could tell at once', async () => {
    await signIn('camille@mail.example');
    // As it is typed.
    const creation = createBeneficiary({ ...NEW, iban: NEW.iban.toLowerCase() });
    await lose();
    // The list fails too, so after the lost answer there is no way to find out whether the record
    // exists, and the first try has to reject.
    await app.sandbox.fail({ method: 'GET', path: '*/beneficiaries', lost: true });
    await expect(app.run(creation)).rejects.toThrow();
    await app.sandbox.stopFailing();
    // Exactly one record may remain: the second try must find the one already created rather than
    // add another. As the IBAN was typed in small letters, the comparison has to ignore case.
    await app.run(creation);
    expect(names().filter((name) => name === NEW.nameAccount)).toHaveLength(1);
  });
});

test('a beneficiary has the new name, though the bank answers nothing', async () => {
  await signIn('camille@mail.example');
  const [beneficiary] = selectBeneficiaries(app.getState());
  app.store.dispatch(setReceiver(beneficiary));
  await app.sandbox.fail({ method: 'PATCH', path: '/bank/*', lacks: '' });
  await app.run(patchBeneficiary({ beneficiaryId: beneficiary.id, nameAccount: 'Léa' }));
  // With no record in the answer, the expected receiver is the old one with just the name
  // replaced.
  expect(selectReceiver(app.getState())).toEqual({ ...beneficiary, nameAccount: 'Léa' });
});

test.each([
  ['deleted', {}, deleteBeneficiary],
  ['deleted, and the answer is lost', { lost: true, carriedOut: true }, deleteBeneficiary],
  ['renamed', {}, patchBeneficiary],
])('a list that was asked for before a beneficiary is %s changes nothing', async (_case, failure, change) => {
  await signIn('camille@mail.example');
  const [{ id, accountId, nameAccount }] = selectBeneficiaries(app.getState());
  await app.sandbox.fail({ path: `*/${id}`, ...failure });
  // Holds back one list reply, so that it arrives after the change and carries the old state.
  await app.sandbox.fail({ path: '*/beneficiaries', replyDelay: 300, once: true });
  const before = (await app.sandbox.requests()).length;
  const loading = app.run(fetchBeneficiaries({ accountId }));
  // Waits until the number of requests has grown, which proves that the list was asked for before
  // the change is sent. Without this the order would be left to chance.
  while ((await app.sandbox.requests()).length === before) await new Promise(setImmediate);
  await app.run(change({ beneficiaryId: id, nameAccount: 'Léa' }));
  await loading;
  // Checked only once the late list is in: it must not bring the old name back, even where the
  // answer to the deletion was lost.
  expect(names()).not.toContain(nameAccount);
});

test('without an own account nothing is sent', async () => {
  await signIn('ines@mail.example');
  // Taken after signing in, so the comparison at the end covers the three actions alone. Each must
  // reject before it sends a request.
  const before = await app.sandbox.requests();
  for (const action of [
    createBeneficiary(NEW),
    patchBeneficiary({ beneficiaryId: '1', nameAccount: 'Léa' }),
    deleteBeneficiary({ beneficiaryId: '1' }),
  ]) {
    await expect(app.run(action)).rejects.toThrow('errors.front.missing_zelto_account');
  }
  expect(await app.sandbox.requests()).toEqual(before);
});

test('an IBAN is checked by the bank, and a refusal reports it to nobody', async () => {
  await signIn('camille@mail.example');
  expect(await app.run(fetchIbanValidation({ iban: NEW.iban }))).toMatchObject({ bic: NEW.bic });
  const iban = 'FR7630006000011234567890188';
  await expect(app.run(fetchIbanValidation({ iban }))).rejects.toMatchObject({
    rawData: { error: { message: 'iban_digit_not_correct' } },
  });
  // Makes sure that something was logged at all; otherwise the next check would pass on an empty
  // list. The IBAN is part of the requested address, so a log of that address would reveal it.
  expect(consoleError).toHaveBeenCalled();
  expect(JSON.stringify(consoleError.mock.calls)).not.toContain(iban);
});

// Traced: record 1 is replaced by its renamed copy, record 3 arrives twice and its first copy
// stays, and record 2, which was not fetched, moves behind them. The result is 1, 3, 2.
test('fetched records replace their older copies and go first', () => {
  const make = (id: string, nameAccount: string) => ({ id, nameAccount }) as Beneficiary;
  const stored = [make('1', 'A'), make('2', 'B')];
  const incoming = [make('1', 'A, renamed'), make('3', 'C'), make('3', 'C again')];
  const merged = beneficiariesReducer(stored, addBeneficiaries(incoming));
  expect(merged.map(({ nameAccount }) => nameAccount)).toEqual(['A, renamed', 'C', 'B']);
});

// At most two letters are taken, in the case in which they are written. A space in front does no
// harm, but a double space counts as an empty second word, so only the first letter is left.
test.each([
  ['Anne Marie Leroux', 'AM'],
  ['léa', 'l'],
  [' Léa', 'L'],
  ['Léa  Roy', 'L'],
  ['', ''],
  [undefined, ''],
])('the initials of "%s" are "%s"', (nameAccount, initials) => {
  expect(getInitials({ nameAccount })).toBe(initials);
});
