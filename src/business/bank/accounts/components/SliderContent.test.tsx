/*
 * Renders `SliderContent` with the real root reducer and checks which panel an account's situation
 * leads to. `show` fills the store and mounts the component inside a navigator; the first table
 * then checks heading and actions, the second the bank's name in the text. Headings are matched in
 * French, so a change of wording in the translations can break a row.
 */
import { NavigationContainer } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Provider } from 'react-redux';
import { rootReducer } from '@/app/rootReducer';
import { setAccounts, setActiveAccountId } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { setProviders } from '@/business/bank/accounts/aggregationSlice';
import type { EnumOfferType } from '@/business/corporate/corporateConstants';
import { setSelectedOffer } from '@/business/corporate/corporateSlice';
import { collectReports } from '@/testing/collectReports';
import { createStackNavigator } from '@/ui/navigation/createStackNavigator';
import { SliderContent } from './SliderContent';

collectReports();
const Stack = createStackNavigator();
/**
 * Spread into a row to show which panel wins when an account is blocked and has a telling status
 * as well.
 */
const UNDER_INVEST = { isUnderInvest: true, blockedStatus: { cardPayment: true, outboundPayment: true } };

/**
 * Fields of the account, plus the offer, which goes to the corporate slice. `show` takes it out
 * before it builds the account.
 */
type Situation = Partial<BankAccount> & { offerType?: EnumOfferType };

function show({ offerType = 'BASIC_CARD', ...fields }: Situation) {
  // No saga listens: what the list asks for never comes.
  const store = configureStore({ reducer: rootReducer });
  // The defaults describe an external account of bank `b` without a status. As `fields` comes
  // last, a row with `providerId: undefined` really removes the bank, which the second table
  // depends on.
  const account = {
    id: 'a',
    source: 'external',
    name: '',
    iban: '',
    createdAt: '',
    providerId: 'b',
    ...fields,
  };
  // An id other than `a` stands for a card without an account behind it. The store then gets an
  // empty list of accounts and just the active id, as with `noZeltoAccount`.
  const isCard = account.id !== 'a';
  store.dispatch(setSelectedOffer({ offerType }));
  // Its id matches the default `providerId`, which is how the name Crédit Horizon gets into the
  // texts.
  store.dispatch(setProviders({ providers: [{ id: 'b', name: 'Crédit Horizon', logoUrl: '' }] }));
  store.dispatch(setAccounts(isCard ? [] : [account as BankAccount]));
  store.dispatch(setActiveAccountId({ accountId: account.id }));
  const listRef = createRef<null>();
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="BANK_ACCOUNTS">{() => <SliderContent listRef={listRef} />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

/**
 * Gives the last column a readable name; `false` there means that the row of actions must be
 * absent.
 */
const WITH_ACTIONS = true;

// Columns are the situation, the expected heading (`null` for none) and whether the actions show.
// Rows that combine a status with `UNDER_INVEST` fix the order of the checks: `NEVER` still shows
// the synchronisation, but `TOO_MANY_ATTEMPTS` gives way to the blocked account.
test.each<[Situation, RegExp | null, boolean]>([
  [{ id: 'noZeltoAccount', offerType: 'MANAGEMENT_TOOLS' }, /^Découvrez le compte pro/, false],
  [{ id: 'noZeltoAccount' }, /^PROCHAINE ÉTAPE/, false],
  [{ id: 'noZeltoAccount', offerType: 'STRICTLY_MANAGEMENT_TOOLS' }, null, false],
  [{ id: 'addAggregatedAccount' }, /^Réunissez/, false],
  [{ status: 'RUNNING' }, /^Synchronisation en cours/, false],
  [{ status: 'NEVER', ...UNDER_INVEST }, /^Synchronisation en cours/, false],
  [{ status: 'TOO_MANY_ATTEMPTS', ...UNDER_INVEST }, /momentanément limité/, false],
  [{ status: 'ZELTO_ERROR' }, /^Oups/, false],
  [{ status: 'REQUEST_TIMED_OUT', source: 'internal' }, /^Oups/, false],
  [{ status: 'TOO_MANY_ATTEMPTS' }, /^Trop de tentatives/, WITH_ACTIONS],
  [{ status: 'SERVICE_UNAVAILABLE' }, /ne peut pas être connectée/, WITH_ACTIONS],
  [{ status: 'PASSWORD_CHANGE_REQUIRED' }, /^Un nouveau mot de passe/, WITH_ACTIONS],
  [{ status: 'USER_ACTION_REQUIRED' }, /attend une confirmation/, WITH_ACTIONS],
  [{ status: 'CHALLENGE_REQUIRED' }, /demande une validation/, WITH_ACTIONS],
  [{ status: 'FAILED' }, /^La synchronisation a échoué/, WITH_ACTIONS],
  [{ status: 'NEW_CHANNEL_AVAILABLE' }, /^Veuillez reconnecter/, WITH_ACTIONS],
  [{ status: 'AUTH_FAILED' }, /^Votre compte est déconnecté/, WITH_ACTIONS],
  // The own account is never synchronised, but its connection can be lost.
  [{ status: 'NEVER', source: 'internal' }, /^Votre compte est déconnecté/, WITH_ACTIONS],
  [{ status: 'RUNNING', source: 'internal' }, null, WITH_ACTIONS],
  [{ status: 'SUCCESS' }, null, WITH_ACTIONS],
  [{}, null, WITH_ACTIONS],
])('%j', (situation, title, hasActions) => {
  show(situation);
  const titles = screen.queryAllByRole('heading').map(({ props }) => props.children);
  // Compares the whole list of headings, so a second panel on the screen fails the test just as a
  // wrong one does.
  expect(titles).toEqual(title ? [expect.stringMatching(title)] : []);
  // The label "Autres" stands for the row of actions. Counting it also catches a row that is drawn
  // twice.
  expect(screen.queryAllByText('Autres')).toHaveLength(hasActions ? 1 : 0);
});

// Pairs a status with and without a known bank, since the sentence has to read well both ways. In
// the last row the missing name even changes how the sentence begins.
test.each<[Situation, RegExp]>([
  [{ status: 'CHALLENGE_REQUIRED' }, /votre établissement Crédit Horizon, au moment/],
  [{ status: 'CHALLENGE_REQUIRED', providerId: undefined }, /votre établissement, au moment/],
  [{ status: 'RUNNING' }, /votre compte Crédit Horizon s’afficheront/],
  [{ status: 'RUNNING', providerId: undefined }, /votre compte s’afficheront/],
  [{ status: 'SERVICE_UNAVAILABLE', providerId: undefined }, /^L’établissement est momentanément/],
])('the name of the bank, or none, in the text of %j', (situation, text) => {
  show(situation);
  expect(screen.getByText(text)).toBeOnTheScreen();
});
