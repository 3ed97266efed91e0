import { fetchCorporateChecksFormUrl } from '@/business/corporate/corporateActions';
import type { ChecksFormUrl } from '@/business/corporate/corporateTypes';
import { useAsync } from '@/core/sagas/useAsync';

/** Gives a function that asks how far the company is with cheques. It never rejects: the saga shows its failure. */
export function useFetchCheckFormUrl(onSuccess: (form: ChecksFormUrl) => void) {
  return useAsync(fetchCorporateChecksFormUrl, { onSuccess, leadsOn: true });
}
