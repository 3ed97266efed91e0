/*
 * Registers two panels of the sandbox's control page as soon as the module is loaded. One lists
 * the accounts of all companies and lets a tester credit money or force a status, blocks and
 * flags; the other sets the outcome of the next receipt reading. The actions change the same
 * stored objects that the bank routes read, so the next call of the application sees the new
 * situation.
 */
import { randomUUID } from 'node:crypto';
import { oneOf } from '../../checks';
import { addControl, button, checkbox, select, table } from '../../controls';
import { html } from '../../html';
import { refuse } from '../../refuse';
import { type Account, accounts, transactionsOf } from './bankWorld';
import { nextReading, READINGS } from './receiptReading';

const STATUSES = [
  'DISCONNECTED',
  'ACT',
  'NEVER',
  'RUNNING',
  'PARTIAL_SUCCESS',
  'SUCCESS',
  'FAILED',
  'AUTH_FAILED',
  'TOO_MANY_ATTEMPTS',
  'SERVICE_UNAVAILABLE',
  'PASSWORD_CHANGE_REQUIRED',
  'USER_ACTION_REQUIRED',
  'CHALLENGE_REQUIRED',
  'CHALLENGE_TIMED_OUT',
  'CHALLENGE_FAILED',
  'CHALLENGE_CANCELLED',
  'TOKEN_EXPIRED',
  'CLOSED',
  'EMPTY',
  'NEW_CHANNEL_AVAILABLE',
];

/**
 * Unlike findAccount in bankWorld this looks through all companies, because a panel acts for no
 * particular user.
 */
const findAnyAccount = (id: string): Account =>
  accounts().find((account) => account.id === id) ?? refuse(404, 'account_not_found', id);

/** An account that has just been opened holds nothing, and no transfer goes out of it. */
function credit(account: Account, amount: number): void {
  // Rounding to whole cents stops binary fractions from piling up: 0.1 + 0.2 would otherwise be
  // stored as 0.30000000000000004.
  account.balance = Math.round((account.balance + amount) * 100) / 100;
  // Lists run from newest to oldest, so a credit made now goes to the front. Reading the list
  // first also builds it for an account that had none yet.
  transactionsOf(account).unshift({
    id: randomUUID(),
    accountId: account.id,
    type: 'CREDIT',
    amount,
    currency: 'EUR',
    transactionDate: new Date().toISOString(),
    paymentMethod: 'TRANSFER',
    counterpartyName: 'Galerie Lumière',
    country: 'FR',
    status: 'BOOKED',
  });
}

addControl({
  title: 'Accounts',
  // Counting the transactions makes the list of each account that has none so far, so the first
  // display does the work for all of them.
  render: () =>
    table(
      ['Company', 'Account', 'Balance', 'Transactions', 'Money that comes in', 'Situation'],
      accounts().map((account) => [
        account.corporateId,
        account.name ?? account.id,
        account.balance.toFixed(2),
        transactionsOf(account).length,
        button(
          'credit-account',
          'Credit',
          { id: account.id },
          html`<input name="amount" type="number" min="0.01" step="0.01" value="500" required> euros`,
        ),
        button(
          'set-account',
          'Set',
          { id: account.id },
          html`${select('status', ['none', ...STATUSES], account.status ?? 'none')}
${checkbox('cardPayment', 'card payments blocked', account.blockedStatus?.cardPayment)}
${checkbox('outboundPayment', 'transfers blocked', account.blockedStatus?.outboundPayment)}
${checkbox('isUnderInvest', 'under investigation', account.isUnderInvest)}
${checkbox('isCardPreordered', 'new card preordered', account.isCardPreordered)}`,
        ),
      ]),
    ),
  actions: {
    'credit-account': ({ id, amount }) => credit(findAnyAccount(id), Number(amount)),
    'set-account': ({ id, status, cardPayment, outboundPayment, isUnderInvest, isCardPreordered }) => {
      const account = findAnyAccount(id);
      // The word none stands for an account without a status, which is stored as undefined and not
      // as a text.
      account.status = status === 'none' ? undefined : status;
      // A sync still under way would cover the chosen status with RUNNING until its time ran out.
      account.syncsUntil = undefined;
      // The three assignments from here on write all flags each time, so a box that arrives
      // without a value clears its flag.
      account.blockedStatus = { cardPayment: !!cardPayment, outboundPayment: !!outboundPayment };
      account.isUnderInvest = !!isUnderInvest;
      account.isCardPreordered = !!isCardPreordered;
    },
  },
});

addControl({
  title: 'Next receipt',
  render: () => button('next-receipt', 'Set', {}, select('outcome', READINGS, nextReading().outcome)),
  actions: {
    'next-receipt': ({ outcome }) => {
      // The form sends a plain text; the check lets only known outcomes into the state.
      nextReading().outcome = oneOf(...READINGS)(outcome, 'outcome');
    },
  },
});
