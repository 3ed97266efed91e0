import { oneOf } from '../../checks';
import { addControl, button, checkbox, select, table } from '../../controls';
import { html } from '../../html';
import { refuse } from '../../refuse';
import { accounts, transactionsOf } from './bankWorld';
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

addControl({
  title: 'Accounts',
  render: () =>
    table(
      ['Company', 'Account', 'Balance', 'Transactions', 'Situation'],
      accounts().map((account) => [
        account.corporateId,
        account.name ?? account.id,
        account.balance.toFixed(2),
        transactionsOf(account).length,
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
    'set-account': ({ id, status, cardPayment, outboundPayment, isUnderInvest, isCardPreordered }) => {
      const account = accounts().find((each) => each.id === id) ?? refuse(404, 'account_not_found', id);
      account.status = status === 'none' ? undefined : status;
      account.syncsUntil = undefined;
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
      nextReading().outcome = oneOf(...READINGS)(outcome, 'outcome');
    },
  },
});
