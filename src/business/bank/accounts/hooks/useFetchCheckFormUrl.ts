import { useCallback } from 'react';
import { fetchCorporateChecksFormUrl } from '@/business/corporate/corporateActions';
import type { ChecksFormUrl } from '@/business/corporate/corporateTypes';
import { useAsync } from '@/core/sagas/useAsync';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';

/** Gives a function that asks how far the company is with cheques. It never rejects: the saga shows its failure. */
export function useFetchCheckFormUrl(onSuccess: (form: ChecksFormUrl) => void) {
  const dispatchPromise = useDispatchPromise();
  const fetchForm = useCallback(
    () => dispatchPromise<ChecksFormUrl>(fetchCorporateChecksFormUrl()),
    [dispatchPromise],
  );
  return useAsync(fetchForm, { onSuccess });
}
