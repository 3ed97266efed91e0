/*
 * Takes a request for an instant SEPA transfer from an account to a beneficiary and books it once
 * carryOutOnce runs it. The handler reads the amount, finds both sides, and checks the transfer
 * early when the request names no action yet. The booking itself is passed on as a function, which
 * checks again before it lowers the balance and the limits and records the operation.
 */
import { randomUUID } from 'node:crypto';
import { date, oneOf, optional, record, text } from '../../checks';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { type Account, findAccount, transactionsOf } from './bankWorld';
import { type Beneficiary, findBeneficiary } from './beneficiaries';
import { carryOutOnce } from './carryOutOnce';

/**
 * The amount stays text here, because the handler compares its spelling with that of the number it
 * stands for.
 */
const PAYMENT_REQUEST = {
  deviceName: optional(text),
  actionId: optional(text),
  paymentTypeInformation: record({
    serviceLevel: oneOf('SEPA'),
    localInstrument: oneOf('INST'),
    categoryPurpose: oneOf('DVPM'),
  }),
  creditTransferTransaction: record({
    requestedExecutionDate: date,
    instructedAmount: record({ currency: oneOf('EUR'), amount: text }),
    transactionInformation: text,
  }),
};

/**
 * Changes nothing, so it can run both before the approval and at the booking. The first rule that
 * fails decides the answer: a blocked account is reported before a closed beneficiary, a limit
 * before the balance.
 */
function checkTransfer(account: Account, beneficiary: Beneficiary, amount: number): void {
  if (account.blockedStatus?.outboundPayment) refuse(403, 'outbound_payment_blocked');
  if (beneficiary.isClosed) refuse(400, 'outbound_payment_invalid_iban_or_bic');
  // Every limit must leave room. With 500 remaining, 500 passes and 500.01 is refused; an account
  // without limits skips this.
  if (account.limits?.some(({ parametersRule }) => amount > parametersRule.remaining)) {
    refuse(403, 'outbound_payment_limit_exceeded');
  }
  if (amount > account.balance) refuse(403, 'outbound_payment_blocked_insufficient_balance');
}

/** Takes it away to the cent: a remainder like 0.30000000000000004 would refuse a transfer of all that is left. */
const subtract = (from: number, amount: number) => Math.round((from - amount) * 100) / 100;

/**
 * The check comes first, so a refused transfer leaves balance, limits and operations as they were.
 */
function transfer(account: Account, beneficiary: Beneficiary, amount: number, reference: string): void {
  checkTransfer(account, beneficiary, amount);
  account.balance = subtract(account.balance, amount);
  for (const { parametersRule } of account.limits ?? []) {
    parametersRule.remaining = subtract(parametersRule.remaining, amount);
  }
  // Goes to the head of the list, negative because money leaves.
  transactionsOf(account).unshift({
    id: randomUUID(),
    accountId: account.id,
    type: 'DEBIT',
    amount: -amount,
    currency: 'EUR',
    transactionDate: new Date().toISOString(),
    paymentMethod: 'TRANSFER',
    counterpartyName: beneficiary.name,
    country: 'FR',
    reference,
    status: 'PENDING',
    iban: beneficiary.iban,
    bic: beneficiary.bic,
  });
}

export function addTransfers(service: Service): void {
  service.post(
    '/accounts/:accountId/beneficiaries/:id/payment-requests',
    { body: PAYMENT_REQUEST },
    ({ params, body, user }) => {
      const { instructedAmount, transactionInformation } = body.creditTransferTransaction;
      const amount = Number(instructedAmount.amount);
      // The shortest text of the number: "12.5", neither "12.50" nor "12,5".
      if (!(amount > 0) || String(amount) !== instructedAmount.amount) refuse(400, 'wrong_type', 'amount');
      const account = findAccount(user, params.accountId);
      const beneficiary = findBeneficiary(user, params);
      const signData = {
        type: 'paymentRequest',
        beneficiaryName: beneficiary.name,
        amount: instructedAmount.amount,
      };
      // Nobody is asked to approve what can't be done.
      if (!body.actionId) checkTransfer(account, beneficiary, amount);
      return carryOutOnce(user, body, signData, () =>
        transfer(account, beneficiary, amount, transactionInformation),
      );
    },
  );
}
