import { useSelector } from 'react-redux';
import { fetchProviders } from '@/business/bank/accounts/aggregationActions';
import { EnumProviderFilters } from '@/business/bank/accounts/aggregationConstants';
import { selectProviders } from '@/business/bank/accounts/aggregationSelectors';
import { useIsInOnboardingContext } from '@/business/bank/accounts/hooks/useIsInOnboardingContext';
import { useLoad } from '@/core/sagas/useLoad';

/** Loads the banks when the sign-in has brought none: nothing could be chosen, and accounts would name a wrong bank. */
export function useMissingBanks() {
  const isMissing = useSelector(selectProviders).length === 0;
  const filter = useIsInOnboardingContext() ? EnumProviderFilters.ManagementToolsOnboarding : undefined;
  return useLoad(() => fetchProviders(filter && { filter }), { isNeeded: isMissing });
}
