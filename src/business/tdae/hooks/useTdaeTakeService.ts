/*
 * Decides at the press where the customer goes: a company with at least one account has its right
 * verified, and that hook navigates by the answer.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectAccounts } from '@/business/bank/accounts/accountsSelectors';
import { useCorporateTdaeVerify, type VerifyOptions } from '@/business/tdae/hooks/useCorporateTdaeVerify';

/** Begins the way to the declaration service. */
export function useTdaeTakeService(options?: VerifyOptions) {
  const navigation = useNavigation<Navigation>();
  const hasAccount = useSelector(selectAccounts).length > 0;
  const [verify, { isLoading }] = useCorporateTdaeVerify(options);
  return {
    handleTakeServicePress() {
      // Without an account nothing is asked, so `isLoading` stays as it was.
      if (hasAccount) verify();
      else navigation.navigate('MODAL_PRODUCT_TOUR_ACCOUNTING');
    },
    isLoading,
  };
}
