import { fetchCorporateLifecycle } from '@/business/corporate/corporateActions';
import { useUbbleSession } from '@/business/corporate/hooks/useUbbleSession';
import { useAsync } from '@/core/sagas/useAsync';

/** Has the user's identity checked, and then asks how the check fares. */
export function useTdaeVerifyIdentity() {
  const [start, { isLoading: isStarting }] = useUbbleSession();
  const [refetch, { isLoading: isRefetching }] = useAsync(fetchCorporateLifecycle, { newestWins: true });
  return {
    launchIdentificationSession: () => start({ onSessionEnd: refetch }),
    isLoading: isStarting || isRefetching,
  };
}
