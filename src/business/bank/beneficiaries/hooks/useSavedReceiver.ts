import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { selectReceiver } from '@/business/bank/transfers/transfersSelectors';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';

/**
 * The saved beneficiary that is looked at. A transfer started from here may have left none: then the list comes back as
 * soon as the screen is in front.
 */
export function useSavedReceiver(): Beneficiary | undefined {
  const { navigate } = useNavigation<Navigation>();
  const receiver = useSelector(selectReceiver);
  // The sign-out takes the beneficiary away too, and leads elsewhere.
  const isSignedIn = useSelector(selectAuthenticatedUser) !== null;
  const isMissing = isSignedIn && !receiver?.id;
  useFocusEffect(
    useCallback(() => {
      if (isMissing) navigate('BENEFICIARY_LIST');
    }, [isMissing, navigate]),
  );
  return receiver?.id ? (receiver as Beneficiary) : undefined;
}
