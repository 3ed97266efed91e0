/*
 * Runs the card actions against a sandbox bank and checks what the selectors and the alert then
 * say. One application serves all the tests, while the bank is reset and the user signed in before
 * each. Most cases make the sandbox fail, delay or lose chosen requests, then look at the store
 * before and after the reply. The rule behind them is that a change shows at once, and that in the
 * end the store agrees with what the bank holds.
 */
import { waitFor } from '@testing-library/react-native';
import axios from 'axios';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import {
  activateCard,
  fetchCardLimits,
  fetchCardPinCode,
  fetchCards,
  refreshCards,
  updateCardLimits,
  updateCardStatus,
} from '@/business/bank/cards/cardsActions';
import {
  isCardsReady,
  selectCardById,
  selectCardNeedsActivation,
  selectCurrentCard,
  selectCurrentCardLimitByResourceId,
  selectCurrentCardLimits,
} from '@/business/bank/cards/cardsSelectors';
import type { Card, CardLimit } from '@/business/bank/cards/cardsTypes';
import { signIn, signOut, startSmsMfa, validateMfaCode } from '@/business/user/userActions';
import type { MfaChallenge } from '@/business/user/userTypes';
import { deleteAlertMessage, selectAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { type Application, startApplication } from '@/testing/startApplication';

let app: Application;
let accountId: string;
/**
 * Keeps the logged errors out of the test output and records them, so that the PIN tests can
 * search them for a token or a link.
 */
let consoleError: jest.SpyInstance;
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.stop());
// The order matters: the bank is reset before the sign-in, and the accounts are loaded before the
// cards, which need the account's id. The store outlives each test, so an alert left by the last
// one is removed by hand.
beforeEach(async () => {
  consoleError = jest.spyOn(console, 'error').mockImplementation();
  await app.sandbox.reset();
  app.store.dispatch(deleteAlertMessage());
  await app.signIn('camille@mail.example');
  await app.run(fetchAccounts());
  accountId = selectInternalAccount(app.getState())!.id;
  await app.run(fetchCards({ accountId }));
});

/**
 * Functions, so that each call reads the store afresh: the same expression gives the state before
 * and after a change.
 */
const current = () => selectCurrentCard(app.getState())!;
const limit = (resourceId: string) => selectCurrentCardLimitByResourceId(resourceId)(app.getState())!;
const alertTitle = () => selectAlert(app.getState()).title;

/**
 * Copies the limit with another value and leaves the store's own object alone; maximum and
 * remaining go along unchanged. The promise is returned so that a test can start several changes
 * before it waits for any.
 */
function setLimit(resourceId: string, value: number | boolean) {
  const { parametersRule, ...rest } = limit(resourceId);
  const changed = { ...rest, parametersRule: { ...parametersRule, value } };
  return app.run(updateCardLimits({ accountId, limits: [changed] }));
}

test('the card in use is shown first, with its limits', async () => {
  const { list } = app.getState().cards;
  expect(list.map(({ statusCode }) => statusCode)).toEqual(['ACT', 'CAN']);
  expect(current()).toBe(list[0]);
  expect(selectCurrentCardLimits(app.getState())).toHaveLength(9);
  expect(isCardsReady(app.getState())).toBe('READY');
  // A stolen card has no limits left to read.
  expect((await app.sandbox.requests()).filter(({ path }) => path.endsWith('/limits'))).toHaveLength(1);
});

// fetchCards still resolves here, and only the readiness and the alert tell of the failure.
// fetchCardLimits on its own rejects, as a later test shows.
test('cards whose limits fail to load stay listed', async () => {
  await app.sandbox.fail({ path: '*/limits', lost: true });
  await app.run(fetchCards({ accountId }));
  expect(isCardsReady(app.getState())).toBe('ERROR');
  expect(app.getState().cards.list).toHaveLength(2);
  expect(alertTitle()).toMatch(/^Les informations n'ont pas pu être chargées/);
});

test.each([
  ['BLO', /n'a pas pu être verrouillée/],
  ['CAN', /n'a pas pu être bloquée/],
] as const)('the status %s shows at once, and goes back when the bank refuses it', async (status, text) => {
  await app.sandbox.fail({ path: '*/changeStatus', status: 400, code: 'invalid_card_status' });
  const change = app.run(updateCardStatus({ id: current().id, status }));
  // Read before the change is awaited, so this is the status shown ahead of the bank's reply.
  expect(current().statusCode).toBe(status);
  await change;
  expect(current().statusCode).toBe('ACT');
  expect(alertTitle()).toMatch(text);

  await app.sandbox.stopFailing();
  // Nothing in the test clears the alert of the refusal, so the change that succeeds has to take
  // it away.
  await app.run(updateCardStatus({ id: current().id, status }));
  expect(alertTitle()).toBeFalsy();
});

test('changes refused one after the other go back to what the bank confirmed last', async () => {
  const change = (status: 'ACT' | 'BLO' | 'CAN') => app.run(updateCardStatus({ id: current().id, status }));
  await change('BLO');
  await app.sandbox.fail({ path: '*/changeStatus', lost: true });
  // Both start from a confirmed BLO and both get lost. If CAN went back to the status it replaced,
  // the card would end at ACT, which the bank never confirmed.
  const changes = [change('ACT'), change('CAN')];
  expect(current().statusCode).toBe('CAN');
  await Promise.all(changes);
  expect(current().statusCode).toBe('BLO');
});

test.each([
  ['a lock', 'ACT', 'BLO', '*/changeStatus'],
  ['an activation', 'PRE', 'ACT', '*/activate'],
])('%s whose reply is lost counts once the bank has carried it out', async (_case, before, after, path) => {
  // Changes the card at the bank alone; the store learns of it through the fetch that follows.
  await app.sandbox.act('set-card', { id: current().id, status: before });
  await app.run(fetchCards({ accountId }));
  const card = current();
  const order = () =>
    after === 'BLO'
      ? app.run(updateCardStatus({ id: card.id, status: 'BLO' }))
      : app.run(activateCard({ card, code: card.visibleNumber.slice(-4) }));

  // Lost on the way, the order leaves the bank as it was. Further down the reply is a 500 although
  // the bank has acted, so the error by itself can't tell whether to go back.
  await app.sandbox.fail({ path, lost: true });
  await order();
  expect(current().statusCode).toBe(before);
  expect(alertTitle()).toBeTruthy();

  app.store.dispatch(deleteAlertMessage());
  await app.sandbox.fail({ path, status: 500, carriedOut: true });
  await order();
  expect(current().statusCode).toBe(after);
  expect(alertTitle()).toBeFalsy();
});

test('a stolen card is blocked at once, whatever comes back for an earlier change', async () => {
  const change = (status: 'ACT' | 'BLO' | 'CAN') => app.run(updateCardStatus({ id: current().id, status }));
  await app.sandbox.fail({ path: '*/changeStatus', status: 400, delay: 400, once: true });
  const earlier = [change('BLO'), change('ACT')];
  // The failure is good for one request, so an empty list means that the first change has reached
  // the bank. Only then is the block ordered, while the refusal is still held back for 400 ms.
  await waitFor(async () => expect(await app.sandbox.state('failures')).toEqual([]));
  await change('CAN');
  await Promise.all(earlier);
  expect(current().statusCode).toBe('CAN');
  expect(alertTitle()).toBeFalsy();
  // No change may be left waiting, or it could still alter what the card shows later.
  expect(app.getState().cards.changes).toEqual([]);
});

test('of two switches pressed quickly, the refused one goes back and the other stays', async () => {
  // Only the online switch is refused, and 100 ms late, so both switches read false first. Going
  // back must then touch that one limit and not restore the whole list, which would undo
  // contactLess as well.
  await app.sandbox.fail({ path: '*/limits/online', status: 400, code: 'no_rules_for_card', delay: 100 });
  const changes = [setLimit('online', false), setLimit('contactLess', false)];
  expect([limit('online'), limit('contactLess')].map((each) => each.parametersRule.value)).toEqual([
    false,
    false,
  ]);
  await Promise.all(changes);
  expect(limit('online').parametersRule.value).toBe(true);
  expect(limit('contactLess').parametersRule.value).toBe(false);
  expect(alertTitle()).toMatch(/^Une erreur est apparue/);
});

test('behind a limit that the card doesn’t have no other is sent', async () => {
  const known = limit('online');
  const unknown = { ...known, resourceId: 'nowhere' };
  // The unknown limit comes first: once it is turned down, the valid one behind it must not be
  // sent, so no PATCH at all reaches the bank.
  await app.run(updateCardLimits({ accountId, limits: [unknown, known] }));
  const sent = (await app.sandbox.requests()).filter(({ method }) => method === 'PATCH');
  expect(sent).toEqual([]);
  expect(limit('online')).toEqual(known);
  expect(alertTitle()).toMatch(/^Une erreur est apparue/);
});

test('a changed ceiling takes what the bank works out for it', async () => {
  await setLimit('limitGlobal', 5000);
  // The remaining amount comes from the bank's reply, as the test sent the old one along. With a
  // ceiling of 5000 and 3760 left, 1240 is used up.
  expect(limit('limitGlobal').parametersRule).toEqual({ value: 5000, maximum: 10_000, remaining: 3760 });
});

test.each(['result.cardLimits.parametersRule', ''])(
  'a changed ceiling stays as it was chosen when its reply lacks "%s", and what is left is asked for',
  async (lacks) => {
    await app.sandbox.fail({ method: 'PATCH', path: '*/limits/limitGlobal', lacks });
    await setLimit('limitGlobal', 5000);
    expect(limit('limitGlobal').parametersRule.value).toBe(5000);
    // Waited for, because the reply didn't bring the figure: it arrives with a read that may end
    // after the change itself has resolved.
    await waitFor(() => expect(limit('limitGlobal').parametersRule.remaining).toBe(3760));
    expect(alertTitle()).toBeFalsy();
  },
);

test('a ceiling whose reply is lost shows what the bank holds', async () => {
  await app.sandbox.fail({ method: 'PATCH', path: '*/limits/limitGlobal', lost: true, carriedOut: true });
  await setLimit('limitGlobal', 5000);
  expect(limit('limitGlobal').parametersRule.value).toBe(5000);
  expect(alertTitle()).toBeFalsy();
});

test.each([
  [
    'limits',
    () => app.run(fetchCardLimits({ accountId, cardId: current().id })),
    () => setLimit('online', false),
    () => limit('online').parametersRule.value,
    false,
  ],
  [
    'cards',
    () => app.run(fetchCards({ accountId })),
    () => app.run(updateCardStatus({ id: current().id, status: 'BLO' })),
    () => current().statusCode,
    'BLO',
  ],
])(
  '%s that were asked for before a change and come after it don’t undo it',
  async (path, load, change, read, expected) => {
    // Holds back the reply and not the request, so the load answers with the values from before
    // the change. Once the failure is used up the request has arrived, the change is made and
    // finished, and the old answer comes in last. It must not overwrite the newer value.
    await app.sandbox.fail({ method: 'GET', path: `*/${path}`, replyDelay: 400, once: true });
    const loading = load();
    await waitFor(async () => expect(await app.sandbox.state('failures')).toEqual([]));
    await change();
    await loading;
    expect(read()).toBe(expected);
  },
);

test.each([
  ['lock', '*/changeStatus', () => app.run(updateCardStatus({ id: current().id, status: 'BLO' }))],
  ['switch', '*/limits/online', () => setLimit('online', false)],
])(
  'a %s of which nobody knows what became shows as it is once the bank tells',
  async (_case, path, change) => {
    // Reads both values, so that one body serves the lock and the switch; each case changes one of
    // the two.
    const read = () => [current().statusCode, limit('online').parametersRule.value];
    // With the reads failing too, the app can't find out whether the lost change was carried out,
    // so it shows the old values for now.
    await app.sandbox.fail({ method: 'GET', path: '*/cards*', status: 500 });
    await app.sandbox.fail({ path, carriedOut: true, lost: true, once: true });
    await change();
    expect(read()).toEqual(['ACT', true]);
    app.store.dispatch(deleteAlertMessage());
    const isTriedAgain = async () => {
      const reads = (await app.sandbox.requests()).filter(({ path: each }) => each.endsWith('/cards'));
      // One failed read could be the check right after the lost reply. A second proves that the
      // app goes on asking by itself, which it must do to notice the change once reads work again.
      expect(reads.filter(({ status }) => status === 500).length).toBeGreaterThan(1);
    };
    await waitFor(isTriedAgain);
    await app.sandbox.stopFailing();
    await waitFor(() => expect(read()).not.toEqual(['ACT', true]));
    expect(alertTitle()).toBeNull();
  },
);

test.each([
  ['block', '*/changeStatus', () => app.run(updateCardStatus({ id: current().id, status: 'CAN' })), 'CAN'],
  ['switch', '*/limits/online', () => setLimit('online', false), false],
])(
  'a %s that got lost while nothing can be read leaves at the next press',
  async (_case, path, change, ordered) => {
    const { id } = current();
    await app.sandbox.fail({ method: 'GET', path: '*/cards*', status: 500 });
    // Loses the first press without carrying it out. The second has to be sent although the app
    // couldn't learn what became of the first.
    await app.sandbox.fail({ path, lost: true, once: true });
    await change();
    await change();
    const cards: Card[] = await app.sandbox.state('cards');
    const limits: CardLimit[] = (await app.sandbox.state('cardLimits'))[id];
    const held = [
      cards.find(({ resourceId }) => resourceId === id)!.statusCode,
      limits.find(({ resourceId }) => resourceId === 'online')!.parametersRule.value,
    ];
    // The pair holds the status and the online switch, and neither has the ordered value at the
    // start: a block gives CAN in the first place, a switch gives false in the second.
    expect(held).toContain(ordered);
    expect([current().statusCode, limit('online').parametersRule.value]).toContain(ordered);
  },
);

test('a refused lock counts when the bank has the card locked already', async () => {
  await app.sandbox.act('set-card', { id: current().id, status: 'BLO' });
  // The store still has the card as ACT while the bank has it as BLO. The refusal must therefore
  // be checked against the bank before it is believed.
  await app.sandbox.fail({ path: '*/changeStatus', status: 400, code: 'invalid_card_status' });
  await app.run(updateCardStatus({ id: current().id, status: 'BLO' }));
  expect(current().statusCode).toBe('BLO');
  expect(alertTitle()).toBeFalsy();
});

test('a card that another phone has blocked for good shows so once it can’t be locked', async () => {
  const { id } = current();
  await app.sandbox.act('set-card', { id, status: 'CAN' });
  await app.run(updateCardStatus({ id, status: 'BLO' }));
  expect(alertTitle()).toMatch(/n'a pas pu être verrouillée/);
  // Looked up by id, so that the check doesn't depend on which card counts as the current one
  // after the block.
  await waitFor(() => expect(selectCardById(app.getState(), { id })?.statusCode).toBe('CAN'));
});

test('a card that turns out to be locked is no longer said not to be', async () => {
  // Fails one read only: the check after the lost reply finds nothing out and the alert appears. A
  // later read finds BLO, and the alert has to go with it.
  await app.sandbox.fail({ method: 'GET', path: '*/cards', status: 500, once: true });
  await app.sandbox.fail({ path: '*/changeStatus', carriedOut: true, lost: true, once: true });
  await app.run(updateCardStatus({ id: current().id, status: 'BLO' }));
  expect(alertTitle()).toMatch(/n'a pas pu être verrouillée/);
  await waitFor(() => expect(current().statusCode).toBe('BLO'));
  await waitFor(() => expect(alertTitle()).toBeNull());
});

test('what a card may do still shows while the card is read again', async () => {
  const countFailures = async () =>
    (await app.sandbox.requests()).filter(({ status }) => status === 500).length;
  await app.sandbox.fail({ method: 'GET', path: '*/limits', status: 500 });
  app.store.dispatch(refreshCards({ accountId }));
  // Waits until the failed read has been answered; before that, the nine limits would prove
  // nothing.
  await waitFor(async () => expect(await countFailures()).toBe(1));
  expect(selectCurrentCardLimits(app.getState())).toHaveLength(9);
});

test('what was switched and locked just before the sign-out still reaches the bank', async () => {
  const { id } = current();
  const countReads = async () => {
    const requests = await app.sandbox.requests();
    return requests.filter(({ method, path }) => method === 'GET' && path.includes('/cards')).length;
  };
  const reads = await countReads();
  // Replies that take 200 ms keep the changes under way when the sign-out comes.
  for (const path of ['*/limits/*', '*/changeStatus']) await app.sandbox.fail({ path, replyDelay: 200 });
  // Three orders for the same card show that none is dropped or overtaken: had the last BLO been
  // lost, the bank would be left with ACT.
  const changes = [
    ...['online', 'contactLess', 'atm'].map((name) => setLimit(name, false)),
    ...(['BLO', 'ACT', 'BLO'] as const).map((status) => app.run(updateCardStatus({ id, status }))),
  ];
  app.store.dispatch(signOut());
  await Promise.all(changes);
  const cards: Card[] = await app.sandbox.state('cards');
  expect(cards.find(({ resourceId }) => resourceId === id)!.statusCode).toBe('BLO');
  const limits: CardLimit[] = (await app.sandbox.state('cardLimits'))[id];
  // Compares with true itself, which passes over the ceilings, whose values are numbers.
  const isOn = limits.filter(({ parametersRule }) => parametersRule.value === true);
  expect(isOn).toEqual([]);
  // Nobody is there to see what a load brings.
  expect(await countReads()).toBe(reads);
});

test('limits that fail to reload stay, and the user is told', async () => {
  await app.sandbox.fail({ path: '*/limits', status: 500 });
  await expect(app.run(fetchCardLimits({ accountId, cardId: current().id }))).rejects.toThrow();
  expect(selectCurrentCardLimits(app.getState())).toHaveLength(9);
  expect(alertTitle()).toMatch(/^Les informations n'ont pas pu être chargées/);
});

test('a new card works once the end of its number is typed', async () => {
  await app.sandbox.act('set-card', { id: current().id, status: 'PRE' });
  await app.run(fetchCards({ accountId }));
  expect(selectCardNeedsActivation(app.getState())).toBe(true);
  const card = current();

  // A wrong ending doesn't reject: the action resolves with the Error as its value, so the test
  // reads the message from the result.
  const refusal = await app.run<Error>(activateCard({ card, code: '0000' }));
  expect(refusal.message).toBe('wrong_card_number');
  expect(alertTitle()).toBe('Le numéro de carte est incorrect');
  expect(selectCardNeedsActivation(app.getState())).toBe(true);

  const activated = await app.run<Card>(activateCard({ card, code: card.visibleNumber.slice(-4) }));
  expect(activated.statusCode).toBe('ACT');
  expect(selectCardNeedsActivation(app.getState())).toBe(false);
});

describe('the PIN', () => {
  const readPin = (mfaToken: string) =>
    app.run<string>(fetchCardPinCode({ accountId, cardId: current().id, mfaToken }));

  // Goes the whole way to a token that may read the PIN: password, SMS challenge, then the six
  // digits picked out of the message that the sandbox holds. The challenge is sent back along with
  // the code.
  async function checkBySms(): Promise<string> {
    await app.run(signIn({ username: 'camille@mail.example', password: 'Soleil-2468' }));
    const challenge = await app.run<MfaChallenge>(startSmsMfa({ phoneNumber: '' }));
    const [{ text }] = await app.sandbox.state('messages');
    const codeConfirm = text.match(/\d{6}/)[0];
    return (await app.run<{ access_token: string }>(validateMfaCode({ ...challenge, codeConfirm })))
      .access_token;
  }

  test('is given after a check by SMS, to nobody else, and no cache keeps it', async () => {
    const token = await checkBySms();
    const get = jest.spyOn(axios, 'get');
    expect(await readPin(token)).toBe('0427');
    const noStore = { headers: { 'Cache-Control': 'no-store' } };
    // The PIN takes two requests, the first for a link and the second to the link itself. Matching
    // the whole list of calls also rules out a third, and each of the two must forbid caching.
    expect(get.mock.calls).toMatchObject([
      [expect.stringMatching(/getPin$/), noStore],
      [expect.stringContaining('card-pins'), noStore],
    ]);
    // An ordinary session token isn't enough for the PIN, and the error that gets logged must not
    // contain it.
    const userToken = await app.sandbox.token('camille@mail.example');
    await expect(readPin(userToken)).rejects.toMatchObject({ data: { status: 401 } });
    expect(JSON.stringify(consoleError.mock.calls)).not.toContain(userToken);
  });

  test.each([
    ['an unreadable reply', { nonsense: true }, 'Invalid response when fetching card code pin link'],
    ['a lost connection', { lost: true }, 'Invalid response when fetching card code pin link'],
  ])('%s fails without a word of the link', async (_case, failure, name) => {
    // Fetched before the failure is set up, so that only the second request, the one to the link,
    // goes wrong.
    const token = await checkBySms();
    await app.sandbox.fail({ path: '/card-pins/*', ...failure });
    await expect(readPin(token)).rejects.toMatchObject({ name });
    expect(JSON.stringify(consoleError.mock.calls)).not.toContain('card-pins');
  });
});

test('selectors give the same objects after an unrelated action', () => {
  const card = current();
  app.store.dispatch(setAlertMessage({ title: 'Autre chose', type: 'info' }));
  // toBe asks for the very same object. A selector that built a new one on each call would make
  // its components render after any action.
  expect(current()).toBe(card);
});
