import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { selectAccounts } from '@/business/bank/accounts/accountsSelectors';
import { useIsKycRefused } from '@/business/corporate/hooks/useIsKycRefused';
import { useIsKycValidated } from '@/business/corporate/hooks/useIsKycValidated';

/** Asks for the accounts when the screen comes to the front without any, or the opening of the own one is settled. */
export function useLoadMissingAccounts(): void {
  const dispatch = useDispatch();
  const { getState } = useStore<Parameters<typeof selectAccounts>[0]>();
  const isValidated = useIsKycValidated();
  const isRefused = useIsKycRefused();
  useFocusEffect(
    // biome-ignore lint/correctness/useExhaustiveDependencies: the verdicts only tell when to look. The list must not: an empty reply is a new list, and would ask for the next one.
    useCallback(() => {
      if (selectAccounts(getState()).length === 0) dispatch(fetchAccounts());
    }, [dispatch, getState, isValidated, isRefused]),
  );
}
