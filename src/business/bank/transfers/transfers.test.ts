/*
 * Sends transfers through the store to a sandbox bank, without screens, and compares what the
 * caller gets, what the bank has booked and what the store shows. Accounts and beneficiaries are
 * fetched before each test, and `account` keeps the state from before the transfer, so that
 * amounts spent are measured against its balance. The last group follows the reading that comes
 * after a transfer, including late replies and a bank that doesn't answer.
 */
import { waitFor } from '@testing-library/react-native';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { fetchBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesActions';
import { selectBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesSelectors';
import type { AwaitingApproval } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { fetchTransactions } from '@/business/bank/transactions/transactionsActions';
import { postTransferRequest } from '@/business/bank/transfers/transfersActions';
import type { Transfer } from '@/business/bank/transfers/transfersTypes';
import { setMessages } from '@/business/sca/scaSlice';
import { selectAlert } from '@/core/alerts/alertSlice';
import { ApiClient } from '@/core/requests/ApiClient';
import { shareApplication } from '@/testing/startApplication';

const app = shareApplication('elise@mail.example');
let account: BankAccount;
beforeEach(async () => {
  await app.run(fetchAccounts());
  account = selectInternalAccount(app.getState())!;
  await app.run(fetchBeneficiaries({ accountId: account.id }));
});

/**
 * A name that isn't among the beneficiaries gives undefined despite the assertion, and the
 * transfer is then rejected as incomplete.
 */
const findReceiver = (name: string) =>
  selectBeneficiaries(app.getState()).find(({ nameAccount }) => nameAccount === name)!;

/**
 * Sends 1234.5 euros to Hélène Ménard unless the test overrides a member; an explicit undefined or
 * null overrides as well, which the incomplete transfers below rely on.
 */
const send = (transfer: Partial<Transfer>, approval: { deviceName?: string; actionId?: string } = {}) =>
  app.run<Partial<AwaitingApproval>>(
    postTransferRequest({
      senderAccountId: account.id,
      transfer: { receiver: findReceiver('Hélène Ménard'), amount: 1234.5, ...transfer },
      ...approval,
    }),
  );

/**
 * Asks the sandbox itself, not the store, so it tells what was really booked. The first
 * transaction listed is taken as the latest, and an account without transactions gives undefined.
 */
async function readBank() {
  const accounts = await app.sandbox.state('accounts');
  const { balance, limits } = accounts.find(({ id }: BankAccount) => id === account.id);
  const [last] = (await app.sandbox.state('transactions'))[account.id] ?? [];
  return { spent: account.balance! - balance, limits, last };
}

async function countTransferRequests() {
  const requests = await app.sandbox.requests();
  return requests.filter(({ path }) => path.endsWith('/payment-requests')).length;
}

test('a transfer that needs no approval is sent once', async () => {
  // A message left from an earlier approval has to be gone once the transfer is sent.
  app.store.dispatch(setMessages([{ messageId: 'former', timestamp: 1 }]));
  // An empty label counts as none, so the bank receives the default text checked below.
  expect(await send({ label: '' })).toEqual({});
  expect(await countTransferRequests()).toBe(1);
  expect(await readBank()).toMatchObject({
    spent: 1234.5,
    last: { amount: -1234.5, status: 'PENDING', reference: 'Virement sans motif' },
  });
  expect(app.getState().sca.messages).toEqual([]);
});

test('a transfer that awaits approval is debited once it is approved, and once only', async () => {
  const deviceName = 'Téléphone neuf';
  const { scaAction } = await send({}, { deviceName });
  expect(scaAction?.status).toBe('PENDING');
  const approval = { deviceName, actionId: scaAction!.id };
  // Sending again with the id of a pending approval returns the same approval and debits nothing.
  expect(await send({}, approval)).toEqual({ scaAction });
  expect((await readBank()).spent).toBe(0);

  await app.sandbox.act('approve', { id: approval.actionId });
  expect(await send({}, approval)).toEqual({});
  // The repeated order is answered like the first, yet the account is debited 1234.5 and not 2469.
  expect(await send({}, approval)).toEqual({});
  expect((await readBank()).spent).toBe(1234.5);
});

// The amounts separate two refusals: 3000.01 goes over the limit, while 2999 stays within it and
// fails on the balance.
test.each<[string, Partial<Transfer>, string?]>([
  ['outbound_payment_limit_exceeded', { amount: 3000.01 }],
  ['outbound_payment_blocked_insufficient_balance', { amount: 2999 }],
  ['outbound_payment_invalid_iban_or_bic', {}, 'Garage Fermé'],
  ['outbound_payment_blocked', {}],
])('the caller learns of the refusal %s', async (code, transfer, name = 'Hélène Ménard') => {
  // This refusal depends on the state of the account, not on the transfer, so the account is
  // changed first.
  if (code === 'outbound_payment_blocked') {
    await app.sandbox.act('set-account', { id: account.id, status: 'ACT', outboundPayment: 'on' });
  }
  await expect(send({ receiver: findReceiver(name), ...transfer })).rejects.toMatchObject({ message: code });
  expect((await readBank()).spent).toBe(0);
});

// The saved receiver is missing its `id`, and NaN stands for an amount that could not be read.
// These are turned down before a request goes out, as the count of 0 shows.
test.each<[string, Partial<Transfer>]>([
  ['a receiver', { receiver: null }],
  ['a saved receiver', { receiver: { iban: 'FR76', nameAccount: 'Léa' } }],
  ['an amount', { amount: undefined }],
  ['a readable amount', { amount: Number.NaN }],
  ['an amount above zero', { amount: -5 }],
])('a transfer without %s is not sent', async (_what, transfer) => {
  await expect(send(transfer)).rejects.toThrow('transfer data incomplete');
  expect(await countTransferRequests()).toBe(0);
});

describe('after a transfer the account', () => {
  // Reads the store, which is what the customer sees, where `readBank` asks the bank.
  const readShown = () => {
    const { balance, status } = selectInternalAccount(app.getState())!;
    const [last] = app.getState().transactions[account.id]!.data;
    return { spent: account.balance! - balance!, isListed: last.amount === -1234.5, status };
  };
  const BEFORE = { spent: 0, isListed: false, status: 'ACT' };
  const AFTER = { spent: 1234.5, isListed: true, status: 'ACT' };
  // `readShown` needs a first transaction in the store, so the list has to be loaded before the
  // transfer.
  beforeEach(() => app.run(fetchTransactions({ accountId: account.id })));

  test.each([
    ['was carried out', {}],
    ['may have been', { lost: true, carriedOut: true }],
  ])('is read again when it %s, whatever an earlier read tells', async (_case, failure) => {
    // The replies to these two reads are held back for 700 ms, so they tell of the account before
    // the transfer but arrive after it.
    for (const read of ['/bank/accounts', '*/transactions']) {
      await app.sandbox.fail({ path: read, replyDelay: 700, once: true });
    }
    const earlier = [fetchAccounts(), fetchTransactions({ accountId: account.id })].map(app.run);
    // The list of failures empties once both one-time entries are used up, which shows that the
    // earlier reads have reached the bank before the transfer is sent.
    await waitFor(async () => expect(await app.sandbox.state('failures')).toEqual([]));
    await app.sandbox.fail({ path: '*/payment-requests', ...failure, once: true });
    // A lost answer rejects, although the bank has carried the transfer out; the test goes on to
    // what is read next.
    await send({}).catch(() => {});
    expect(readShown()).toEqual(BEFORE);
    // Once the old replies are in, the store must still end up with the new balance and not settle
    // on theirs.
    await Promise.all(earlier);
    await waitFor(() => expect(readShown()).toEqual(AFTER));
  });

  test.each([
    ['was refused', () => expect(send({ amount: 3000.01 })).rejects.toThrow()],
    ['waits for an approval', () => send({}, { deviceName: 'Téléphone neuf' })],
  ])('isn’t read when it %s', async (_case, order) => {
    await order();
    // Counted after the order has ended; 100 ms later no further request may have joined.
    const { length } = await app.sandbox.requests();
    await new Promise((resolve) => setTimeout(resolve, 100));
    expect(await app.sandbox.requests()).toHaveLength(length);
  });

  test('stays as it was until it can be read, and nobody is told', async () => {
    await app.sandbox.fail({ method: 'GET', path: '/bank/*', never: true });
    // The transfer itself has to be answered in time, also on a busy machine.
    ApiClient.defaults.timeout = 1500;
    await send({});
    // 1800 ms lie beyond the time limit of 1500 ms, so a read begun right after the transfer has
    // failed by the time the store is checked.
    await new Promise((resolve) => setTimeout(resolve, 1800));
    ApiClient.defaults.timeout = 30_000;
    expect(readShown()).toEqual(BEFORE);
    expect(selectAlert(app.getState()).title).toBeNull();
    await app.sandbox.stopFailing();
    // Nothing is dispatched here: the reading has to be tried again by itself once the bank
    // answers.
    await waitFor(() => expect(readShown()).toEqual(AFTER), { timeout: 10_000 });
  });
});
