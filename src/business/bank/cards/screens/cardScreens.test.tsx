/*
 * Runs the card screens against a real store and a sandbox that plays the bank. Each test starts
 * with the account loaded and the company validated, but without loading cards, so it can choose
 * when they arrive. The tests then hold back, fail or lose answers and check what the user sees,
 * which screens are open and what the store contains. Shared helpers open a screen and reduce it
 * to headings and switches that are easy to compare.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { TextInput } from 'react-native';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { setAccount } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { fetchCards, updateCardStatus } from '@/business/bank/cards/cardsActions';
import { selectCurrentCard } from '@/business/bank/cards/cardsSelectors';
import { setCard } from '@/business/bank/cards/cardsSlice';
import type { Card } from '@/business/bank/cards/cardsTypes';
import { setGlobalStatus } from '@/business/corporate/corporateSlice';
import { signIn } from '@/business/user/userActions';
import { selectAlert } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { assureFocusedInputVisible } from '@/testing/openKeyboard';
import { openScreens, showNavigators } from '@/testing/showNavigators';
import { shareApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../../../sandbox/personas';

const app = shareApplication('camille@mail.example');
const reports = collectReports();

/**
 * Filled again before each test, since the cards are loaded by this account's id.
 */
let account: BankAccount;
beforeEach(async () => {
  await app.run(fetchAccounts());
  account = selectInternalAccount(app.getState())!;
  app.store.dispatch(setGlobalStatus('VALIDATED'));
});

const loadCards = () => app.run(fetchCards({ accountId: account.id }));
/**
 * Reads the store at each call, so it follows a reload or a replaced card. The assertion hides
 * that it can be undefined until cards have been loaded.
 */
const card = () => selectCurrentCard(app.getState())!;
const alertTitle = () => selectAlert(app.getState()).title;
const button = (name: string) => screen.getByRole('button', { name });
const press = (name: string) => fireEvent.press(button(name));

/**
 * The navigators are mounted before navigate is called, as navigationRef needs a mounted
 * container. The cast merely satisfies the types: navigate can't match a union of names to one set
 * of parameters.
 */
async function open(
  name: 'CARD_MAIN' | 'APP_CARD_CEILINGS' | 'MODAL_CARD_ACTIVATION' | 'MODAL_CARD_PIN_CODE',
) {
  showNavigators(app.store);
  await act(async () => navigationRef.navigate(name as 'CARD_MAIN'));
}

/** Titles and buttons, then the rows that can be pressed; "+" marks a switch that is on. */
function describeScreen() {
  const headings = screen.queryAllByRole('heading').map((each) => each.props.children);
  const switches = screen.queryAllByRole('switch').map((each) => {
    // The state may be given as an aria prop or within accessibilityState, depending on how the
    // switch is written; both are read.
    const isOn = each.props['aria-checked'] ?? each.props.accessibilityState?.checked;
    const isDisabled = each.props['aria-disabled'] ?? each.props.accessibilityState?.disabled;
    return `${isOn ? '+' : '-'}${isDisabled ? 'x' : ''}`;
  });
  // Children may be a text or an array of texts, hence flat(). The first heading is dropped, so
  // only those that depend on the situation remain to be compared.
  return { headings: headings.flat().slice(1), switches: switches.join(' ') };
}

const LOCKED = 'Votre carte est verrouillée';
const BLOCKED = 'Votre carte est bloquée';

// The columns are the card's status, the situation, the extra headings, the buttons and the
// switches. In "+ -x +x +x +x" the first switch is on and can be used, the second is off and
// disabled, and the other three are on and disabled.
test.each([
  ['ACT', {}, [], ['Voir mon code PIN', 'Bloquer ma carte'], '- - + + +'],
  ['LOS', {}, [], ['Voir mon code PIN', 'Bloquer ma carte'], '- - + + +'],
  ['BLO', {}, [LOCKED], ['Voir mon code PIN', 'Bloquer ma carte'], '+ -x +x +x +x'],
  ['PRE', {}, [], ['Activer ma carte'], '-x -x +x +x +x'],
  ['CAN', {}, [BLOCKED], ['Commander une nouvelle carte'], ''],
  ['CAN', { isCardPreordered: true }, ['Votre nouvelle carte est commandée'], [], ''],
  ['ACT', { cardPayment: true }, [LOCKED], ['Voir mon code PIN', 'Bloquer ma carte'], '+x -x +x +x +x'],
  ['ACT', { isPartial: true }, [], ["Finaliser l'ouverture du compte"], '-x -x +x +x +x'],
])(
  'a card that is %s, with %p',
  async (status, situation: Record<string, boolean>, headings, buttons, switches) => {
    const { isPartial, isCardPreordered, cardPayment = false } = situation;
    const blockedStatus = { cardPayment, outboundPayment: false };
    app.store.dispatch(setAccount({ ...account, isCardPreordered, blockedStatus }));
    if (isPartial) app.store.dispatch(setGlobalStatus('PARTIAL'));
    await loadCards();
    // The status is set after the load, because the card's id comes from it and a later load would
    // bring the sandbox's own status back.
    app.store.dispatch(setCard({ id: card().id, statusCode: status as Card['statusCode'] }));
    await open('CARD_MAIN');
    expect(describeScreen()).toEqual({ headings, switches });
    const all = ['Voir mon code PIN', 'Bloquer ma carte', 'Activer ma carte', 'Commander une nouvelle carte'];
    // Proves absence too: of the four names, just the expected ones may be found. A button outside
    // that list, such as the one that finishes the account opening, is filtered out here and
    // looked for in the loop below.
    expect(all.filter((name) => screen.queryByRole('button', { name }))).toEqual(
      buttons.filter((name) => all.includes(name)),
    );
    for (const name of buttons) button(name);
  },
);

// The last column is the number of switches left after the failure: none without cards, one
// without limits. After the retry there must be five in both cases.
test.each([
  ['cards', '*/cards', 0],
  ['limits', '*/limits', 1],
])('%s that could not be loaded are asked for again, not guessed', async (_case, path, switches) => {
  await app.sandbox.fail({ path, status: 500 });
  await loadCards();
  await open('CARD_MAIN');
  expect(screen.queryAllByRole('switch')).toHaveLength(switches);
  expect(screen.queryByRole('button', { name: 'Activer ma carte' })).toBeNull();
  await app.sandbox.stopFailing();
  press('Réessayer');
  await waitFor(() => expect(screen.queryAllByRole('switch')).toHaveLength(5));
});

test('a stolen card can be blocked while its ceilings load, and no switch reads "off" meanwhile', async () => {
  await app.sandbox.fail({ path: '*/limits', held: true });
  // Dispatched without waiting, since the load can't finish while the answer for the limits is
  // held.
  app.store.dispatch(fetchCards({ accountId: account.id }));
  await open('CARD_MAIN');
  await screen.findByRole('button', { name: 'Bloquer ma carte' });
  // A single switch, off and usable. The other four have to be absent, not shown with a state that
  // isn't known yet.
  expect(describeScreen().switches).toBe('-');
  await app.sandbox.letGo();
  await waitFor(() => expect(describeScreen().switches).toBe('- - + + +'));
});

test('ceilings that come after the block of their card don’t take the place of what tells of it', async () => {
  await app.sandbox.fail({ path: '*/limits', held: true });
  const loading = loadCards();
  // The card reaches the store before its limits do, and its id is needed for the block. Awaiting
  // the whole load here would never end, as the limits are still held.
  await waitFor(() => expect(card()).toBeDefined());
  // The block is complete before the limits are let go, which gives the order that the test is
  // about.
  await app.run(updateCardStatus({ id: card().id, status: 'CAN' }));
  await app.sandbox.letGo();
  await loading;
  expect(alertTitle()).toBeFalsy();
  // Giving up the limits mustn't leave the cards marked as loading.
  expect(app.getState().cards.cardsReady).toBe('READY');
});

test('nobody leaves while a stolen card is being blocked, and a refusal is told on the card screen', async () => {
  await loadCards();
  await open('CARD_MAIN');
  press('Bloquer ma carte');
  await screen.findByText('Bloquer votre carte pour de bon ?');
  // The delay keeps the request open long enough for the attempt to go back to fall within it.
  await app.sandbox.fail({ path: '*/changeStatus', status: 400, delay: 300 });
  // Beneath the modal there is a button of the same name.
  fireEvent.press(screen.getAllByRole('button', { name: 'Bloquer ma carte' }).at(-1)!);
  await act(async () => navigationRef.goBack());
  // The modal must still be the last open screen, so the attempt to leave had no effect.
  expect(openScreens()).toMatch(/MODAL_CARD_STOLEN$/);
  await waitFor(() => expect(openScreens()).toMatch(/CARD_MAIN\)$/));
  expect(card().statusCode).toBe('ACT');
  expect(alertTitle()).toMatch(/n'a pas pu être bloquée/);
});

test('ceilings wait for a card, and are loaded again after a failure', async () => {
  await open('APP_CARD_CEILINGS');
  await app.sandbox.fail({ path: '*/limits', status: 500 });
  // The result is discarded with void, so the callback given to act resolves with nothing.
  await act(async () => void (await loadCards()));
  await screen.findByText('Réessayer');
  await app.sandbox.stopFailing();
  press('Réessayer');
  await screen.findByText('1 760,00€');
  await screen.findByText('914,00€');
});

// The second one holds its form as a step: only the modal slides in.
test.each(['MODAL_CARD_PIN_CODE', 'MODAL_CARD_ACTIVATION'] as const)(
  'once %s stands still, its field is looked for again',
  async (name) => {
    await loadCards();
    // The activation needs a card that is still new; the PIN modal opens with any current card.
    app.store.dispatch(setCard({ id: card().id, statusCode: 'PRE' as Card['statusCode'] }));
    await open(name);
    await waitFor(() => expect(assureFocusedInputVisible).toHaveBeenCalled());
  },
);

/**
 * Screens beneath stay mounted, so the last field is taken as the one on top.
 */
const type = (code: string) => fireEvent.changeText(screen.UNSAFE_getAllByType(TextInput).at(-1)!, code);

test('a new card that comes while the cancelled one is still known is activated by its own digits', async () => {
  await loadCards();
  // Changes the card in the sandbox only; the load that follows brings the cancelled status into
  // the store.
  await app.sandbox.act('set-card', { id: card().id, status: 'CAN' });
  await loadCards();
  // No load follows this one, so the store still has the cancelled card when the activation opens.
  await app.sandbox.act('issue-card', { accountId: account.id });
  await open('MODAL_CARD_ACTIVATION');
  await screen.findByText('Vérifions votre carte');

  type('0000');
  await screen.findByText('Chiffres incorrects');
  // Wrong digits have to be stopped on the device, without any activation request.
  expect((await app.sandbox.requests()).some(({ path }) => path.endsWith('/activate'))).toBe(false);
  type(card().visibleNumber.slice(-4));
  await screen.findByText('Ce sont les bons chiffres !');
  // The form waits a second before it moves on, which is as long as findByText waits by default,
  // hence the longer timeout.
  await screen.findByText('Votre carte est prête !', {}, { timeout: 3000 });
  expect(card().statusCode).toBe('ACT');
});

test('the PIN comes for the right SMS code, and is nowhere but on the screen', async () => {
  await app.run(signIn({ username: 'camille@mail.example', password: PASSWORD }));
  await loadCards();
  await open('MODAL_CARD_PIN_CODE');
  // Opening the modal is enough to send the SMS; nothing has been pressed.
  await waitFor(async () => expect(await app.sandbox.state('messages')).toHaveLength(1));
  const [{ text }] = await app.sandbox.state('messages');
  const code = text.match(/\d{6}/)[0];

  // Loses one answer only, so the first attempt fails without a verdict on the code and the same
  // code can be typed again.
  await app.sandbox.fail({ path: '/auth0/oauth/token', lost: true, once: true });
  type(code);
  await screen.findByText(/^Le code n’a pas pu être vérifié/);
  type(code);
  await screen.findByText('0427');
  // The whole state and the collected reports are searched as text, so a leak is found wherever it
  // sits.
  const traces = JSON.stringify(app.getState()) + reports.join();
  expect(traces).not.toContain('0427');
  expect(traces).not.toContain(code);
  // Still one message: the second attempt used the first SMS and didn't ask for another.
  expect(await app.sandbox.state('messages')).toHaveLength(1);
});

test('without an SMS on its way nobody is asked for its code', async () => {
  await app.sandbox.act('switch-second-factor');
  await app.run(signIn({ username: 'camille@mail.example', password: PASSWORD }));
  await loadCards();
  await open('MODAL_CARD_PIN_CODE');
  // The name has to end the list, which means that the error modal is on top.
  await waitFor(() => expect(openScreens()).toMatch(/ MODAL_TECHNICAL_ERROR$/));
});
