/*
 * Opens the categorisation tutorial for a credit on an internal account, provided the corporate
 * status is Accepted. The hook hands useFirstTutorial a key and a callback, and the conditions are
 * checked when that callback runs.
 */
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { EnumAccountSource } from '@/business/bank/accounts/accountsConstants';
import { selectAccountById } from '@/business/bank/accounts/accountsSelectors';
import type { AccountsState } from '@/business/bank/accounts/accountsTypes';
import { useFirstTutorial } from '@/business/bank/transactions/hooks/useFirstTutorial';
import { EnumTransactionIndicator } from '@/business/bank/transactions/transactionsConstants';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { TDAEStatus } from '@/business/tdae/tdaeConstants';
import { selectTdaeCorporateInfoStatus } from '@/business/tdae/tdaeSelectors';
import type { TdaeState } from '@/business/tdae/tdaeTypes';

/** Explains once how incomes are sorted, to whoever declares their turnover here. The tutorial remembers it itself. */
export function useCategorisationTutorial({ accountId, type }: Pick<BankTransaction, 'accountId' | 'type'>) {
  const { navigate } = useNavigation<Navigation>();
  // The store itself is taken, not useSelector, so changes in accounts or status don't render the
  // screen again and the callback reads the state of the moment it runs.
  const store = useStore<{ accounts: AccountsState; tdae: TdaeState }>();
  useFirstTutorial('HAS_SEEN_TDAE_CATEGORISATION_TUTORIAL', () => {
    const state = store.getState();
    // An account that isn't in the store has no source, so it doesn't count as internal.
    const isOwnIncome =
      type === EnumTransactionIndicator.Credit &&
      selectAccountById(accountId)(state)?.source === EnumAccountSource.internal;
    if (isOwnIncome && selectTdaeCorporateInfoStatus(state) === TDAEStatus.Accepted) {
      navigate('MODAL_TDAE_CATEGORISATION_TUTORIAL');
    }
  });
}
