import { useNavigation } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { setActiveAccount } from '@/business/bank/accounts/accountsActions';

/** Gives the function that leads to an account in the bank tab. */
export function useShowAccount() {
  const { navigate } = useNavigation<Navigation>();
  const dispatch = useDispatch();
  return (accountId: string) => {
    dispatch(setActiveAccount({ accountId }));
    navigate('APP', {
      screen: 'TABBAR',
      params: {
        screen: 'TABBAR_BANK',
        // Also as a parameter: the tab's first opening would put the first card in front.
        params: { screen: 'BANK_ACCOUNTS', params: { accountId } },
      },
    });
  };
}
