import { useState } from 'react';
import { useStore } from 'react-redux';
import { selectIsStriclyManagementToolsOffer } from '@/business/corporate/corporateSelectors';
import { navigationRef } from '@/core/navigation/navigationRef';

/** Whether the screen opened while a new customer connects the first bank, without which the tools are no use. */
export function useIsInOnboardingContext(): boolean {
  const { getState } = useStore<Parameters<typeof selectIsStriclyManagementToolsOffer>[0]>();
  // It stays what it was while the screen slides away over the next page.
  const [isInOnboarding] = useState(
    () =>
      selectIsStriclyManagementToolsOffer(getState()) &&
      navigationRef.getRootState()?.routes[0].state?.routes.at(-1)?.name === 'ONBOARDING_AGGREGATION',
  );
  return isInOnboarding;
}
