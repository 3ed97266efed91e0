/*
 * Runs the loading that follows a sign-in against the shared application and its sandbox, and
 * reads the outcome from the store. Accounts are fetched before signInSuccess is dispatched, and
 * what this sets off is awaited, since it may still be under way afterwards. The first test also
 * signs out, once after the loading and once while replies are pending, and compares the slices
 * with those taken at its start.
 */
import { waitFor } from '@testing-library/react-native';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { setAccounts } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { selectBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesSelectors';
import { signInSuccess, signOut } from '@/business/user/userActions';
import { shareApplication } from '@/testing/startApplication';

const app = shareApplication('camille@mail.example');

const readBankSlices = () => {
  const { accounts, transactions, beneficiaries, cards, mandates, aggregation, screens } = app.getState();
  return { accounts, transactions, beneficiaries, cards, mandates, aggregation, screens };
};

test('the sign-in fills the bank tab, and signing out meanwhile leaves nothing behind', async () => {
  const initial = readBankSlices();
  await app.run(fetchAccounts());
  await app.run(signInSuccess());
  await waitFor(() => {
    const { transactions, cards } = app.getState();
    const counts = Object.values(transactions).map((entry) => entry?.data.length);
    // Without a comparator sort() compares as text, which is also the numeric order here because
    // the counts have two digits.
    expect(counts.sort()).toEqual([20, 20, 20, 40]);
    expect(selectBeneficiaries(app.getState())).not.toHaveLength(0);
    // The one that works stands before the one that was cancelled.
    expect(cards.list.map(({ statusCode }) => statusCode)).toEqual(['ACT', 'CAN']);
  });

  app.store.dispatch(signOut());
  expect(readBankSlices()).toEqual(initial);
  await app.signIn('camille@mail.example');
  await app.run(fetchAccounts());
  await app.sandbox.fail({ path: '/bank/*', delay: 100 });
  app.store.dispatch(signInSuccess());
  app.store.dispatch(fetchAccounts());
  // Signing out at 50 ms falls before the replies delayed by 100 ms. The 200 ms waited afterwards
  // let them arrive, so a late one that still wrote to the store would show.
  await new Promise((resolve) => setTimeout(resolve, 50));
  app.store.dispatch(signOut());
  await new Promise((resolve) => setTimeout(resolve, 200));
  expect(readBankSlices()).toEqual(initial);
});

test('the bank tab opens while nothing of the accounts has come', async () => {
  await app.run(fetchAccounts());
  await app.sandbox.fail({ path: '/bank/accounts/*/*', never: true });
  app.store.dispatch(signInSuccess());
  await waitFor(() => expect(app.getState().accounts.accountsStatus).toBe('READY'));
});

test('whoever has two own accounts gets the cards of both', async () => {
  const accounts = await app.run<BankAccount[]>(fetchAccounts());
  // The accounts are stored as internal before the sign-in is dispatched, so that the loading it
  // starts finds them so.
  app.store.dispatch(setAccounts(accounts.map((account) => ({ ...account, source: 'internal' }))));
  await app.run(signInSuccess());
  await waitFor(() => expect(app.getState().cards.list).toHaveLength(2));
});
