/*
 * Gives a function that opens the screen asked for, unless blocked payments or a missing enrolment
 * lead elsewhere.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { selectIsEnrolled } from '@/business/sca/scaSelectors';
import { useFeatureFlipping } from '@/core/features/useFeatureFlipping';

/** Opens the funnel or the beneficiaries, or what stands in the way of every transfer. */
export function useOpenTransfers(account?: BankAccount) {
  const { navigate } = useNavigation<Navigation>();
  const { canUseSca } = useFeatureFlipping();
  const isEnrolled = useSelector(selectIsEnrolled);

  return (screen: 'MODAL_TRANSFER_CREATE' | 'BENEFICIARY_LIST') => {
    // The block is tested first, since enrolling wouldn't lift it. Without an account no block is
    // known, and only the enrolment counts.
    if (account?.blockedStatus?.outboundPayment) navigate('MODAL_TRANSFER_BLOCKED');
    else if (canUseSca && !isEnrolled) navigate('APP', { screen: 'ENROLLMENT_START' });
    else navigate(screen);
  };
}
