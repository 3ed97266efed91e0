import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import { fetchAccount, setActiveAccount } from '@/business/bank/accounts/accountsActions';
import { EnumReadyStatus } from '@/business/bank/accounts/accountsConstants';
import { selectExternalAccounts, selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { accountsStatus } from '@/business/bank/cards/cardsSelectors';
import { useAsync } from '@/core/sagas/useAsync';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';

type State = Parameters<typeof selectInternalAccount>[0];

const selectBalanceAccount = (state: State) =>
  selectInternalAccount(state) ?? selectExternalAccounts(state).at(0);

/** The user's main account: the own one, or else the one connected first. It is refreshed at each look at the tab. */
export function useBalanceAccount() {
  const { getState } = useStore<State>();
  const dispatchPromise = useDispatchPromise();
  const account = useSelector(selectBalanceAccount);
  const isLoadingData = useSelector(accountsStatus) === EnumReadyStatus.LOADING;

  const refresh = useCallback(async () => {
    const own = selectInternalAccount(getState());
    const shown = selectBalanceAccount(getState());
    if (shown) await dispatchPromise((own ? fetchAccount : setActiveAccount)({ accountId: shown.id }));
  }, [getState, dispatchPromise]);
  // Only the first refresh shows: later ones have a balance to replace.
  const [refreshFirst, { isLoading }] = useAsync(refresh, { initialLoading: true });

  const isFirst = useRef(true);
  useFocusEffect(
    useCallback(() => {
      // A failure leaves the balance as it was, and the saga reports it.
      if (isFirst.current) refreshFirst();
      else refresh().catch(() => {});
      isFirst.current = false;
    }, [refresh, refreshFirst]),
  );

  return { account, isLoading: isLoadingData || isLoading };
}
