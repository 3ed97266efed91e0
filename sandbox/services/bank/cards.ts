/*
 * Serves the card routes of the bank, the page on which a card's PIN is shown, and a control panel
 * to change cards by hand. All of them work on the card objects that `cards()` returns and write
 * into them, so that a status set in the panel is what the next request sees. A PIN takes two
 * steps: `getPin` stores a fresh link for a card, and `addCardPins` later turns that link back
 * into the card. Limits are kept apart from the cards, under the card's id.
 */
import { randomUUID } from 'node:crypto';
import { boolean, number, oneOf, optional, record, text } from '../../checks';
import { addControl, button, select, table } from '../../controls';
import { originOf } from '../../files';
import { html } from '../../html';
import type { User } from '../../personas';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { requireSmsCheck } from '../../tokens';
import { defineState } from '../../world';
import { ceiling } from './accountSeeds';
import { accounts, type Card, cards, findAccount, issueCard } from './bankWorld';

/**
 * Holds either an amount or a switch. The type of `value` tells which, and the patch route counts
 * on an amount having both `maximum` and `remaining`.
 */
interface CardLimit {
  resourceId: string;
  /** Euros, or a switch. */
  parametersRule: { value: number | boolean; maximum?: number; remaining?: number };
}

const onOff = (resourceId: string, value: boolean): CardLimit => ({ resourceId, parametersRule: { value } });

/**
 * A function and not a constant, because the patch route changes limits in place: a shared list
 * would let one card's change show on another.
 */
const makeLimits = () => [
  ceiling('limitGlobal', 3000, 10_000, 1240),
  ceiling('limitGlobalDaily', 1000, 1000, 86),
  ceiling('limitATM', 1000, 2000, 160),
  ceiling('limitATMDaily', 300, 500, 0),
  ceiling('limitOnline', 2000, 5000, 420),
  onOff('international', false),
  onOff('online', true),
  onOff('contactLess', true),
  onOff('atm', true),
];

/** By card, made when they are first needed. */
const limits = defineState('cardLimits', (): Record<string, CardLimit[]> => ({}));

/**
 * Gives the stored list itself and no copy, so that what a caller changes in it stays. A cancelled
 * card is refused before anything is made for it, even if it had limits earlier.
 */
function limitsOf({ resourceId, statusCode }: Card): CardLimit[] {
  if (statusCode === 'CAN') refuse(400, 'no_rules_for_card', resourceId);
  limits()[resourceId] ??= makeLimits();
  return limits()[resourceId];
}

/** Which card's PIN a link shows. */
const pinLinks = defineState('pinLinks', (): Record<string, string> => ({}));

/**
 * Looks through the cards of all users. A route that serves a user goes through `findCardOf`,
 * which ties the card to the account.
 */
const findCard = (cardId: string): Card =>
  cards().find(({ resourceId }) => resourceId === cardId) ?? refuse(404, 'card_not_found', cardId);

function findCardOf(user: User, { accountId, cardId }: { accountId: string; cardId: string }): Card {
  // The result is dropped: the call is there for its check of the user and the account.
  findAccount(user, accountId);
  const card = findCard(cardId);
  // A card of another account gets the same answer as one that doesn't exist, so that the reply
  // doesn't give it away.
  return card.accountId === accountId ? card : refuse(404, 'card_not_found', cardId);
}

const SENT_LIMIT = {
  resourceId: text,
  cardId: text,
  parametersRule: record({
    // The check is chosen by what was sent: a boolean is taken as a switch, and everything else
    // must pass as a number. Whether that fits the limit in question is for the patch route to
    // find out.
    value: (value: unknown, field: string) => (typeof value === 'boolean' ? boolean : number)(value, field),
    maximum: optional(number),
    remaining: optional(number),
  }),
};

export function addCards(service: Service): void {
  service.get('/accounts/:accountId/cards', {}, ({ params, user }) => {
    const { id } = findAccount(user, params.accountId);
    return {
      data: cards()
        .filter(({ accountId }) => accountId === id)
        .map(({ resourceId, statusCode, visibleNumber }) => ({ resourceId, statusCode, visibleNumber })),
    };
  });

  // The first request for a card also creates its limits.
  service.get('/accounts/:accountId/cards/:cardId/limits', {}, ({ params, user }) => ({
    data: limitsOf(findCardOf(user, params)),
  }));

  service.patch(
    '/accounts/:accountId/cards/:cardId/limits/:limitId',
    { body: SENT_LIMIT },
    ({ params, body, user }) => {
      const cardLimits = limitsOf(findCardOf(user, params));
      const limit = cardLimits.find(({ resourceId }) => resourceId === params.limitId);
      // The limit is named twice, in the path and in the body, and both must agree.
      if (!limit || body.resourceId !== params.limitId) refuse(400, 'invalid_resource_id', params.limitId);
      const { parametersRule } = limit;
      const { value } = body.parametersRule;
      // Keeps an amount from turning into a switch or the reverse, as the stored type decides how
      // later changes are handled.
      if (typeof value !== typeof parametersRule.value) refuse(400, 'wrong_type', 'parametersRule.value');
      if (typeof value === 'number' && typeof parametersRule.value === 'number') {
        if (value > parametersRule.maximum!) refuse(400, 'wrong_type', 'parametersRule.value');
        // Moves what is left by as much as the limit moves, so that what was spent stays the same:
        // going from 1000 with 840 left to 1500 leaves 1340. It must run before `value` is
        // overwritten, as it needs the old one.
        parametersRule.remaining! += value - parametersRule.value;
      }
      parametersRule.value = value;
      // The limit was changed inside this list, which therefore already holds the new value.
      return { result: { cardLimits } };
    },
  );

  service.put(
    '/accounts/:accountId/cards/:cardId/changeStatus',
    { body: { cardChosenStatus: oneOf('ACT', 'BLO', 'CAN') } },
    ({ params, body, user }) => {
      const card = findCardOf(user, params);
      // A card in `PRE` has to go through `activate`, and one in `CAN` or `LOS` can't be brought
      // back here, which makes cancelling final for this route.
      if (!['ACT', 'BLO'].includes(card.statusCode)) refuse(400, 'invalid_card_status');
      card.statusCode = body.cardChosenStatus;
    },
  );

  service.put(
    '/accounts/:accountId/cards/:cardId/activate',
    { body: { cardLastFourDigits: text } },
    ({ params, body, user }) => {
      // The status is tested before the digits, so that a card that isn't in `PRE` is refused
      // whatever number is sent.
      const card = findCardOf(user, params);
      if (card.statusCode !== 'PRE') refuse(400, 'cannot_activate_card');
      if (card.visibleNumber.slice(-4) !== body.cardLastFourDigits) refuse(400, 'wrong_card_number');
      card.statusCode = 'ACT';
    },
  );

  service.get('/accounts/:accountId/cards/:cardId/getPin', { token: 'unchecked' }, ({ params, request }) => {
    // The user comes from the SMS check and not from the handler's arguments, since this route
    // leaves its token unchecked.
    const card = findCardOf(requireSmsCheck(request), params);
    const link = randomUUID();
    pinLinks()[link] = card.resourceId;
    return { link: `${originOf(request)}/card-pins/${link}` };
  });
}

/** The partner that makes the cards and knows their PINs. It knows nothing of our users. */
export function addCardPins(service: Service): void {
  // Goes from link to card to account, where the PIN is kept, so that cards of one account share
  // it. No user is involved: the link is all that is asked for. An account without a PIN of its
  // own gets a fixed one.
  service.get('/:link', { token: 'refused' }, ({ params }) => {
    const { accountId } = findCard(pinLinks()[params.link] ?? refuse(404, 'link_not_found'));
    const chosen = accounts().find(({ id }) => id === accountId)?.pinCode;
    return { body: { card_pin: chosen ?? '0427' } };
  });
}

/**
 * Lists each account that has a card once, in the order of its first card.
 */
const ownAccountIds = () => [...new Set(cards().map(({ accountId }) => accountId))];

const STATUSES = ['PRE', 'ACT', 'BLO', 'CAN', 'LOS'];

addControl({
  title: 'Cards',
  render: () => html`${table(
    ['Company', 'Number', 'Status', ''],
    cards().map(({ accountId, resourceId, statusCode, visibleNumber }) => [
      accounts().find(({ id }) => id === accountId)?.corporateId,
      visibleNumber,
      statusCode,
      html`${STATUSES.map((status) => button('set-card', status, { id: resourceId, status }))}`,
    ]),
  )}
${button('issue-card', 'Issue a new card', {}, select('accountId', ownAccountIds()))}`,
  actions: {
    'issue-card': ({ accountId }) => {
      issueCard(accounts().find(({ id }) => id === accountId) ?? refuse(404, 'account_not_found', accountId));
    },
    'set-card': ({ id, status }) => {
      // Takes any of the listed statuses whatever the card had before, so that even a cancelled
      // card can be made active again, unlike in `changeStatus`.
      findCard(id).statusCode = oneOf(...STATUSES)(status, 'status');
    },
  },
});
