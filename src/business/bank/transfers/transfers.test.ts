import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { fetchBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesActions';
import { selectBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesSelectors';
import type { AwaitingApproval } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { postTransferRequest } from '@/business/bank/transfers/transfersActions';
import type { Transfer } from '@/business/bank/transfers/transfersTypes';
import { setMessages } from '@/business/sca/scaSlice';
import { shareApplication } from '@/testing/startApplication';

const app = shareApplication('elise@mail.example');
let account: BankAccount;
beforeEach(async () => {
  await app.run(fetchAccounts());
  account = selectInternalAccount(app.getState())!;
  await app.run(fetchBeneficiaries({ accountId: account.id }));
});

const findReceiver = (name: string) =>
  selectBeneficiaries(app.getState()).find(({ nameAccount }) => nameAccount === name)!;

const send = (transfer: Partial<Transfer>, approval: { deviceName?: string; actionId?: string } = {}) =>
  app.run<Partial<AwaitingApproval>>(
    postTransferRequest({
      senderAccountId: account.id,
      transfer: { receiver: findReceiver('Hélène Ménard'), amount: 1234.5, ...transfer },
      ...approval,
    }),
  );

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
  app.store.dispatch(setMessages([{ messageId: 'former', timestamp: 1 }]));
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
  expect(await send({}, approval)).toEqual({ scaAction });
  expect((await readBank()).spent).toBe(0);

  await app.sandbox.act('approve', { id: approval.actionId });
  expect(await send({}, approval)).toEqual({});
  expect(await send({}, approval)).toEqual({});
  expect((await readBank()).spent).toBe(1234.5);
});

test.each<[string, Partial<Transfer>, string?]>([
  ['outbound_payment_limit_exceeded', { amount: 3000.01 }],
  ['outbound_payment_blocked_insufficient_balance', { amount: 2999 }],
  ['outbound_payment_invalid_iban_or_bic', {}, 'Garage Fermé'],
  ['outbound_payment_blocked', {}],
])('the caller learns of the refusal %s', async (code, transfer, name = 'Hélène Ménard') => {
  if (code === 'outbound_payment_blocked') {
    await app.sandbox.act('set-account', { id: account.id, status: 'ACT', outboundPayment: 'on' });
  }
  await expect(send({ receiver: findReceiver(name), ...transfer })).rejects.toMatchObject({ message: code });
  expect((await readBank()).spent).toBe(0);
});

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
