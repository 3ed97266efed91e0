import { useCallback, useState } from 'react';
import { EnumTdaeTurnoverTypes } from '@/business/tdae/tdaeConstants';
import type { TdaeTurnoverValues } from '@/business/tdae/tdaeTypes';

const TYPES = Object.values(EnumTdaeTurnoverTypes);
type Touched = Partial<Record<EnumTdaeTurnoverTypes, boolean>>;

/**
 * The amounts in a form. They begin anew when what the form opens with changes: the estimate comes late, and a save
 * brings what the server holds.
 */
export function useTurnoverValues(initial: TdaeTurnoverValues, isSaving: boolean) {
  const [state, setState] = useState({ initial, values: initial, touched: {} as Touched });
  const hasChanged = TYPES.some((type) => initial[type] !== state.initial[type]);
  // During a save the store and the form are not of one mind yet.
  if (hasChanged && !isSaving) setState({ initial, values: initial, touched: {} });

  const setValue = useCallback(
    (type: EnumTdaeTurnoverTypes, value: number) =>
      setState((former) =>
        former.values[type] === value
          ? former
          : {
              ...former,
              values: { ...former.values, [type]: value },
              touched: { ...former.touched, [type]: true },
            },
      ),
    [],
  );
  return { ...state, setValue };
}
