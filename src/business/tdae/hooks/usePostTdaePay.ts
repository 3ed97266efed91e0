import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useTdaeOrder } from '@/business/tdae/hooks/useTdaeOrder';
import { postTdaePay } from '@/business/tdae/tdaeActions';
import type { TdaeMandate, TdaeRecord } from '@/business/tdae/tdaeTypes';

/** Lets the agency take the charges of a declaration, and then shows that declaration. */
export function usePostTdaePay(tdaeRecord: TdaeRecord, mandate: TdaeMandate) {
  const navigation = useNavigation<Navigation>();
  return useTdaeOrder(() => postTdaePay({ sortKey: tdaeRecord.sortKey, mandate }), {
    // Wherever the details lie from which the debit was asked for.
    onSuccess: () => navigation.navigate('TDAE_DECLARATION_DETAILS', { tdaeRecord }),
  });
}
