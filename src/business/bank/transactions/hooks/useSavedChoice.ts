import { useNavigation } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { useState } from 'react';
import { useAsync } from '@/core/sagas/useAsync';

/**
 * For a list whose press saves a value and leads back. One may press again while it is being saved: only the newest
 * press counts. `saving` is its value, until the outcome is there.
 */
export function useSavedChoice<Value>(save: (value: Value) => UnknownAction) {
  const navigation = useNavigation();
  const [chosen, setChosen] = useState<Value>();
  const [run, { isLoading }] = useAsync(save, { newestWins: true, onSuccess: () => navigation.goBack() });
  return {
    choose(value: Value) {
      setChosen(value);
      run(value);
    },
    saving: isLoading ? chosen : undefined,
  };
}
