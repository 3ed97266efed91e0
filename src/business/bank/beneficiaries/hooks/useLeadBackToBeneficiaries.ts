import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { Navigation } from '@/app/routes/records';

/**
 * Once a beneficiary is created, the arrow leads to the list of them: the steps in between would wait for an approval
 * that was given, or create the beneficiary a second time.
 */
export function useLeadBackToBeneficiaries(isCreated: boolean): void {
  const navigation = useNavigation<Navigation>();
  useEffect(() => {
    if (!isCreated) return;
    const { key, name, params } = navigation.getState().routes.at(-1)!;
    navigation.reset({ index: 1, routes: [{ name: 'CREATE_TRANSFER_BENEFICIARY' }, { key, name, params }] });
  }, [isCreated, navigation]);
}
