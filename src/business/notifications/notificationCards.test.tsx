/*
 * Tests what notification cards say and where a press on them leads. The content rules are checked
 * on the function alone, the two lists are rendered with a store, and presses run through the real
 * navigators, with the list put in place of the home screen. The state of the store decides the
 * destination, so the press tests fill it first and then compare the open screens as one string.
 * The import without a name comes first so that its effects are there before the modules below
 * load.
 */
import '@/testing/emptyScreens';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { featureRoutes } from '@/app/featureRoutes';
import { store as createStore } from '@/app/store';
import { selectActiveAccountId } from '@/business/bank/accounts/accountsSelectors';
import { setAccounts } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { setCards, setCurrentCardId } from '@/business/bank/cards/cardsSlice';
import type { Card } from '@/business/bank/cards/cardsTypes';
import type { EnumGlobalStatus } from '@/business/corporate/corporateConstants';
import { setGlobalStatus } from '@/business/corporate/corporateSlice';
import { InAppNotificationsList } from '@/business/notifications/components/InAppNotificationsList';
import { ModirumMessageNotificationList } from '@/business/notifications/components/ModirumMessageNotificationList';
import { getNotificationContent } from '@/business/notifications/getNotificationContent';
import type { InAppNotification } from '@/business/notifications/inAppNotificationsTypes';
import { convertMessagesJsonToObject } from '@/business/sca/scaSdkBridge';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { openScreens, showNavigators } from '@/testing/showNavigators';

collectReports();

/**
 * The cast allows for what is left out: content, amount and publishedAt are missing unless a test
 * gives them.
 */
const notify = (fields: Partial<InAppNotification>) =>
  ({
    id: '1',
    eventCategory: 'bank',
    eventType: 'default_notification',
    title: 'Titre',
    ...fields,
  }) as InAppNotification;

const LONG = 'le prélèvement d’Électricité de l’Ouest n’a pas pu être payé';
const ADDRESS = 'https://www.zelto.example/aide/attestations-et-releves';

// Dots come on top of the limit. The first 50 characters of LONG end in "pas pu" and are cut at
// their last space, after "pas"; beside an amount the first 25 end inside "d’Électricité", which
// leaves "Le prélèvement". The address has no space and is cut after exactly 50. An amount of 0
// counts as none, and a "bankable" content isn't even capitalized.
test.each<[string, Partial<InAppNotification>, string]>([
  ['short', { content: 'votre profil est créé.' }, 'Votre profil est créé.'],
  ['long', { content: LONG }, 'Le prélèvement d’Électricité de l’Ouest n’a pas...'],
  ['long, beside an amount', { content: LONG, amount: -72 }, 'Le prélèvement...'],
  [
    'beside an amount of 0',
    { content: LONG, amount: 0 },
    'Le prélèvement d’Électricité de l’Ouest n’a pas...',
  ],
  ['of the product itself', { content: LONG, amount: -72, eventCategory: 'bankable' }, LONG],
  ['without a space', { content: ADDRESS }, 'Https://www.zelto.example/aide/attestations-et-rel...'],
  ['missing', {}, ''],
])('a content that is %s', (_case, fields, expected) => {
  expect(getNotificationContent(notify(fields))).toBe(expected);
});

test('a notification that the back end repeats is shown twice, with its amount', () => {
  // The same object goes in twice, so both cards have the same id and the list can't tell them
  // apart by it.
  const repeated = notify({ amount: 1250.5 });
  render(
    <Provider store={createStore()}>
      <NavigationContainer>
        <InAppNotificationsList notifications={{ 20260630: [repeated, repeated], 20260701: [notify({})] }} />
      </NavigationContainer>
    </Provider>,
  );
  expect(screen.getAllByText('Titre')).toHaveLength(3);
  // Just the whole euros: the decimals of 1250.5 aren't part of this text.
  expect(screen.getAllByText('+1 250')).toHaveLength(2);
  const days = screen.getAllByRole('heading').map(({ props }) => props.children);
  // The days go in with the oldest first and come out with the newest first.
  expect(days).toEqual(['01/07/2026', '30/06/2026']);
});

/**
 * Read by the home screen when it renders, so a test has to set it before it shows the navigators.
 */
let shown: InAppNotification;
// Replaces the loader of the home screen, which gives a component, so that the list is the first
// thing after landing and the rest of the navigation stays real.
featureRoutes.TABBAR_HOME.load = () => () => <InAppNotificationsList notifications={{ 20260701: [shown] }} />;

const PENDING = 'Demande en attente de confirmation';
const ACCOUNT = { id: 'own', source: 'internal', createdAt: '2026-01-01' } as BankAccount;
/**
 * Written as openScreens prints them: brackets hold the screens of a navigator, from the lowest to
 * the one on top. A page lies inside APP above the tab bar, while a modal follows APP on the
 * outside.
 */
const HOME = 'APP(APP_LANDING TABBAR(TABBAR_HOME))';
const BANK = 'APP(APP_LANDING TABBAR(TABBAR_BANK(BANK_ACCOUNTS)))';
const page = (name: string) => `APP(APP_LANDING TABBAR(TABBAR_HOME) ${name})`;
const KYC = `${HOME} MODAL_KYC`;

/**
 * An empty one means a validated status, an internal account and no card.
 */
type Situation = { status?: EnumGlobalStatus; card?: Card['statusCode']; hasNoAccount?: boolean };

// Rows for the same event differ in one condition where it matters. With "PRE" a card order opens
// the modal, with "ACT" or without a card it stays on the home screen, and with a "PARTIAL" status
// it leads to MODAL_KYC although the card is "PRE".
test.each<[InAppNotification['eventType'], Situation, string]>([
  ['bankable_credit_payment', {}, BANK],
  ['bank_cheque_payment', {}, BANK],
  ['bank_cheque_payment', { hasNoAccount: true }, HOME],
  ['bankable_replacement_card_preorder', {}, `${HOME} MODAL_CARD_REQUEST_ORDER_CONFIRM`],
  ['bankable_card_activated', {}, page('CARD_MAIN')],
  ['bankable_card_cancelled', {}, page('CARD_MAIN')],
  ['bankable_account_created', { status: 'PARTIAL' }, KYC],
  ['bankable_account_created', {}, HOME],
  ['new_account_statement_available', {}, page('BANK_ZELTO_ADVANCED_EXPORT')],
  ['new_account_statement_available', { hasNoAccount: true }, HOME],
  ['bankable_card_order', { status: 'PARTIAL', card: 'PRE' }, KYC],
  ['bankable_card_order', { card: 'PRE' }, `${HOME} MODAL_CARD_ORDERED`],
  ['bankable_replacement_card_order', { card: 'PRE' }, `${HOME} MODAL_CARD_ORDERED`],
  ['bankable_replacement_card_order', { card: 'ACT' }, HOME],
  ['bankable_card_order', {}, HOME],
  ['bankable_b2b_mandate_to_activate', {}, page('MANDATES')],
  ['bankable_incorrect_payment_details_used', {}, `${HOME} MODAL_ACCOUNT_DETAILS`],
  ['bankable_incorrect_payment_details_used', { hasNoAccount: true }, HOME],
  ['bankable_rejected_direct_debit', {}, HOME],
  ['default_notification', {}, HOME],
])('a press on "%s" with %j', async (eventType, { status = 'VALIDATED', card, hasNoAccount }, screens) => {
  shown = notify({ eventType });
  const store = showNavigators();
  store.dispatch(setGlobalStatus(status));
  if (!hasNoAccount) store.dispatch(setAccounts([ACCOUNT]));
  if (card) {
    store.dispatch(setCards([{ id: 'card', statusCode: card, limits: [] } as unknown as Card]));
    // The card has to be the current one too, as the press looks at no other.
    store.dispatch(setCurrentCardId('card'));
  }
  // The navigators start on the landing screen, which stays below; the tab bar opens with the home
  // screen and so with the list.
  await act(async () => navigationRef.navigate('TABBAR'));

  // The async act also lets pending promises settle, so that the new screen is there before the
  // comparison.
  await act(async () => fireEvent.press(screen.getByRole('button', { name: /Titre/ })));
  expect(openScreens()).toBe(screens);
  // The screens alone don't show which account was made active before navigating.
  if (screens === BANK) expect(selectActiveAccountId(store.getState())).toBe('own');
});

// The sign data is a JSON text inside the JSON of the message. A payment needs no type; USD is
// shown as "$" and CHF, in this table, as its code. Data that can't be read, is absent or has an
// unknown type leaves just the general title, even if a device name is there.
test.each<[string, string | undefined, string[]]>([
  [
    'a payment',
    '{"amount":"12.50","currency":"USD","merchantName":"Shop"}',
    ['Opération en attente de confirmation', '12.50$ - Shop'],
  ],
  [
    'a payment in another currency',
    '{"type":"onlinePayment","amount":"3","currency":"CHF","merchantName":"Shop"}',
    ['Opération en attente de confirmation', '3CHF - Shop'],
  ],
  ['a sign-in', '{"type":"login","deviceName":"Ordinateur"}', [PENDING, 'Ordinateur']],
  ['one that can’t be read', '{', [PENDING]],
  ['one without details', undefined, [PENDING]],
  ['an unknown one', '{"type":"voucher","deviceName":"Ordinateur"}', [PENDING]],
])('%s to approve', (_case, signData, texts) => {
  render(
    <Provider store={createStore()}>
      <NavigationContainer>
        <ModirumMessageNotificationList
          messages={convertMessagesJsonToObject(JSON.stringify([{ messageId: '1', signData }]))}
        />
      </NavigationContainer>
    </Provider>,
  );
  for (const text of texts) screen.getByText(text);
  // The sentence comes with the details: once where two texts are expected, not at all where the
  // title stands alone.
  expect(screen.queryAllByText(/^Il semblerait/)).toHaveLength(texts.length - 1);
  // Holds for each row: a message whose details can't be shown can still be opened.
  expect(screen.getByRole('button')).toBeEnabled();
});
