/*
 * Renders `AccountRow` with a real store that holds two providers, and compares the texts on the
 * screen, in order, with the expected label and description.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store as createStore } from '@/app/store';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { setProviders } from '@/business/bank/accounts/aggregationSlice';
import { AccountRow } from './AccountRow';

const BRANCH = { id: 'north', name: 'Crédit Montfleur', branchName: 'Montfleur Nord', logoUrl: '' };
const BANK = { id: 'verger', name: 'Le Verger', logoUrl: '' };
const SYNCING = 'Synchronisation en cours';
const FAILED = 'Échec de la synchronisation';

// The cases fix the order of the fallbacks. With no name and an unknown provider, both texts come
// from the last resort. A syncing or failed state wins over `featured`, while
// `NEW_CHANNEL_AVAILABLE` counts as neither and leaves the bank's name in place.
test.each<[Partial<BankAccount>, string[]]>([
  [{ name: 'Boutique', providerId: 'verger', status: 'SUCCESS' }, ['Boutique', 'Le Verger']],
  [{ name: '', providerId: 'north', status: 'SUCCESS' }, ['Montfleur Nord', 'Montfleur Nord']],
  [{ name: '', providerId: 'unknown' }, ['<Pas de Nom>', 'Zelto']],
  [{ name: 'Boutique', status: 'NEVER', featured: true }, ['Boutique', SYNCING]],
  [{ name: 'Boutique', status: 'FAILED', featured: true }, ['Boutique', FAILED]],
  [{ name: 'Boutique', status: 'SUCCESS', featured: true }, ['Boutique', 'Compte principal']],
  [{ name: 'Boutique', status: 'NEW_CHANNEL_AVAILABLE', providerId: 'verger' }, ['Boutique', 'Le Verger']],
])('%p reads %p', (account, texts) => {
  const store = createStore();
  store.dispatch(setProviders({ providers: [BRANCH, BANK] }));
  render(
    <Provider store={store}>
      <AccountRow account={account as BankAccount} onPress={() => {}} />
    </Provider>,
  );
  // The pattern needs two characters in a row, so shorter texts are not compared.
  const shown = screen.getAllByText(/.{2,}/).map(({ props }) => props.children);
  expect(shown).toEqual(texts);
});
