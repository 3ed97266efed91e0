import { useCallback, useState } from 'react';
import type { EnumTdaeTurnoverTypes } from '@/business/tdae/tdaeConstants';
import { mapTurnoverTypes } from '@/business/tdae/tdaeDeclaration';
import type { TdaeTurnoverValues } from '@/business/tdae/tdaeTypes';

/**
 * The amounts in a form. Those that the customer hasn't changed follow what the form opens with: the estimate comes
 * late, and a save brings what the server holds.
 */
export function useTurnoverValues(initial: TdaeTurnoverValues, isSaving: boolean) {
  const [state, setState] = useState({ initial, values: initial });
  const hasChanged = Object.values(initial).join() !== Object.values(state.initial).join();
  // During a save the store and the form are not of one mind yet.
  if (hasChanged && !isSaving) {
    const isTyped = (type: EnumTdaeTurnoverTypes) => state.values[type] !== state.initial[type];
    const values = mapTurnoverTypes((type) => (isTyped(type) ? state.values : initial)[type]);
    setState({ initial, values });
  }

  const setValue = useCallback(
    (type: EnumTdaeTurnoverTypes, value: number) =>
      setState((former) =>
        former.values[type] === value ? former : { ...former, values: { ...former.values, [type]: value } },
      ),
    [],
  );
  return { ...state, setValue };
}
