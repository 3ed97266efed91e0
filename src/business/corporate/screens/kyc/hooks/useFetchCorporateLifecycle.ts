import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { selectAccounts } from '@/business/bank/accounts/accountsSelectors';
import { fetchCorporateLifecycle } from '@/business/corporate/corporateActions';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import type { CorporateLifecycle } from '@/business/corporate/corporateTypes';
import { useAsync } from '@/core/sagas/useAsync';

/**
 * Loads how far the company is as soon as the screen opens, and whenever the accounts or the company have changed. The
 * lifecycle itself is in the store: another screen's load may take the place of this one.
 */
export function useFetchCorporateLifecycle() {
  const accounts = useSelector(selectAccounts);
  const corporate = useSelector(selectCorporate);
  const result = useAsync<[], CorporateLifecycle>(fetchCorporateLifecycle, {
    initialLoading: true,
    newestWins: true,
  });
  const [fetch] = result;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the two tell when to load again
  useEffect(() => void fetch(), [fetch, accounts, corporate]);
  return result;
}
