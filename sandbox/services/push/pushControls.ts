/*
 * Composes push notifications on a control panel and hands them to registered phones. The chosen
 * name goes through compose; the push then either reaches the running pages at once through
 * openPush or waits in the phone's launch field for the next start. Another form sets how
 * registrations are answered.
 */
import { approvalStatus, approvals } from '../../approvals';
import { addControl, button, select, table } from '../../controls';
import { html } from '../../html';
import { refuse } from '../../refuse';
import { mainPhones } from '../sca/mainPhones';
import { messageIdOf } from '../sca/messageIdOf';
import {
  checkRegistration,
  findPushPhone,
  isRunning,
  openPush,
  type Push,
  pushPhones,
  REGISTRATIONS,
  registration,
} from './pushPhones';

const REDIRECTIONS = [
  'home',
  'urssafOffer',
  'SEPADirectDebits',
  'transactionDetails',
  'cardOrderConfirmModal',
  'validatedAccount',
  'scaOperation',
  'card',
  'cardLimit',
  'unknown',
];

/** The push that tells of the operation that was opened last and still waits. */
function describeOperation(): Push {
  // With nothing pending, the action ends in a 409 and no push is sent or kept.
  const approval =
    approvals().find((each) => approvalStatus(each) === 'PENDING') ?? refuse(409, 'nothing_to_approve');
  return { message: JSON.stringify({ authMessage: { messageId: messageIdOf(approval) } }) };
}

/**
 * Functions and not ready values, because the pending operation must be looked up when the button
 * is pressed.
 */
const SPECIAL_PUSHES: Record<string, () => Push> = {
  'without a redirection': () => ({}),
  'operation to approve': describeOperation,
  'message that is no JSON': () => ({ message: '{', redirectionId: 'home' }),
};

/**
 * 'card' has no entry above and becomes { redirectionId: 'card' }, while 'without a redirection'
 * gives an empty push.
 */
const compose = (push: string): Push => SPECIAL_PUSHES[push]?.() ?? { redirectionId: push };

const PUSH_SELECT = select('push', [...REDIRECTIONS, ...Object.keys(SPECIAL_PUSHES)]);

addControl({
  title: 'Push notifications',
  // Open is offered only while a page of that phone is connected. openPush checks again, as the
  // page may have closed since the panel was rendered.
  render: () => html`
<p>Phones that register are ${registration().answer}. ${button('set-push-registration', 'Set', {}, select('answer', REGISTRATIONS))}</p>
${table(
  [
    'Phone',
    'Token sent by',
    'Strong authentication has it',
    'Opened while the application runs',
    'Starts it',
  ],
  pushPhones().map(({ token, sentBy, launch }) => [
    token,
    sentBy ?? 'nobody',
    mainPhones().some(({ pushToken }) => pushToken === token) ? 'yes' : 'no',
    isRunning(token) ? button('open-push', 'Open', { token }, PUSH_SELECT) : 'It doesn’t run.',
    html`${launch && `${JSON.stringify(launch)} waits for the next start. `}${button('launch-by-push', 'Keep for the next start', { token }, PUSH_SELECT)}`,
  ]),
)}`,
  actions: {
    'set-push-registration': ({ answer }) => {
      registration().answer = checkRegistration(answer, 'answer');
    },
    'open-push': ({ token, push }) => openPush(token, compose(push)),
    'launch-by-push': ({ token, push }) => {
      // A phone keeps a single push for its next start, so this replaces one that already waits.
      findPushPhone(token).launch = compose(push);
    },
  },
});
