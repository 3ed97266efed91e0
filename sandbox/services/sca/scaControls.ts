/*
 * Adds three panels to the control page: one unlocks PINs and sends requests to enrolled phones,
 * one sets how requests arrive and are worded, one turns the phone of a user's last sign-in into
 * the main one. Importing the module is enough, as `addControl` runs while it loads. The panels
 * draw from the same shared states that their actions change.
 */
import { type Approval, openApproval } from '../../approvals';
import { addControl, button, checkbox, select, table } from '../../controls';
import { html } from '../../html';
import { emailOf } from '../../personas';
import { refuse } from '../../refuse';
import { daysAgo } from '../../world';
import { findMainPhone, mainPhones, SEEDED_PIN, setMainPhone } from './mainPhones';
import { requestHabits } from './requestHabits';
import { signInPhones } from './signInPhones';

const PAYEE = { beneficiaryName: 'Bois du Littoral', iban: 'FR7630006000011234567890189' };
/**
 * The keys fill the select of the first panel and come back as `operation`, so an entry added here
 * is offered there, too. `unreadable` has no data of its own; `ask-approval` goes by its name.
 */
const OPERATIONS: Record<string, Approval['operation']> = {
  login: { type: 'login' },
  addBeneficiary: { type: 'addBeneficiary', ...PAYEE },
  paymentRequest: { type: 'paymentRequest', amount: '320', currency: 'EUR', ...PAYEE },
  onlinePayment: { type: 'onlinePayment', amount: '12.50', currency: 'USD', merchantName: 'Shop' },
  unreadable: {},
};

addControl({
  title: 'Phones that approve operations',
  render: () =>
    table(
      ['User', 'Phone', 'PIN', 'Wrong PINs', ''],
      mainPhones().map(({ userId, deviceName, pin, wrongPins }) => [
        emailOf(userId),
        deviceName,
        pin,
        wrongPins,
        html`${button('unlock-pin', 'Unlock the PIN', { userId })}${button('pay-online', 'Ask to approve an online payment', { userId })}
${button('ask-approval', 'Ask to approve', { userId }, select('operation', Object.keys(OPERATIONS)))}`,
      ]),
    ),
  actions: {
    'unlock-pin': ({ userId }) => {
      const phone = findMainPhone(userId);
      if (phone) phone.wrongPins = 0;
    },
    // Merchants' requests come without a type.
    'pay-online': ({ userId }) =>
      void openApproval(userId, {
        merchantName: 'Papeterie du Modèle',
        amount: '49.9',
        currency: 'EUR',
        deviceName: 'Ordinateur',
      }),
    'ask-approval': ({ userId, operation }) => {
      const signData = OPERATIONS[operation] ?? refuse(400, 'wrong_type', 'operation');
      const approval = openApproval(userId, { ...signData, deviceName: 'Ordinateur' });
      // With this flag `/messages` sends a lone brace as `signData`, which no JSON parser accepts,
      // whatever the operation holds.
      approval.isUnreadable = operation === 'unreadable';
    },
  },
});

// A missing `delay` becomes 0 and a missing `hasShortNames` false, since browsers leave an
// unticked box out of a form. A new delay counts for actions opened later, because `openScaAction`
// fixes `arrivesAt` at the opening; short names also reach requests that already wait, as their
// text is made when the phone fetches them.
addControl({
  title: 'How the bank asks for an approval',
  render: () => {
    const { delay, hasShortNames } = requestHabits();
    return button(
      'set-requests',
      'Ask so from now on',
      {},
      html`<label>The request reaches the phone after <input type="number" name="delay" value="${delay}"> milliseconds</label>
${checkbox('hasShortNames', 'and says "MENARD H." for "Hélène Ménard"', hasShortNames)}`,
    );
  },
  actions: {
    'set-requests': ({ delay, hasShortNames }) =>
      void Object.assign(requestHabits(), { delay: Number(delay ?? 0), hasShortNames: !!hasShortNames }),
  },
});

addControl({
  title: 'Phones that users signed in on last',
  render: () => html`<p>A new main phone counts from the next sign-in on. Its PIN is ${SEEDED_PIN}.</p>
${table(
  ['User', 'Phone', ''],
  Object.entries(signInPhones()).map(([userId, { serial, deviceName }]) => [
    emailOf(userId),
    deviceName || serial,
    button('make-main-phone', 'Make it the main phone', { userId }),
  ]),
)}`,
  actions: {
    'make-main-phone': ({ userId }) => {
      // Gives `serial` and `deviceName`; the rest of the record starts afresh. `setMainPhone` then
      // drops the user's former phone and any other user's entry with this serial.
      const phone = signInPhones()[userId] ?? refuse(409, 'never_signed_in', userId);
      setMainPhone({ userId, ...phone, createdAt: daysAgo(0), pin: SEEDED_PIN, wrongPins: 0, otps: [] });
    },
  },
});
