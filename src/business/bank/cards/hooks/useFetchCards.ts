import { useDispatch, useSelector } from 'react-redux';
import { selectInternalAccount } from '@/business/bank/accounts/accountsSelectors';
import { fetchCards } from '@/business/bank/cards/cardsActions';

/** Gives the function that loads the cards of the own account, for screens that miss them. */
export function useFetchCards(): () => void {
  const dispatch = useDispatch();
  const account = useSelector(selectInternalAccount);
  return () => {
    if (account) dispatch(fetchCards({ accountId: account.id }));
  };
}
