import { useEffect } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { fetchProviders } from '@/business/bank/accounts/aggregationActions';
import { EnumProviderFilters } from '@/business/bank/accounts/aggregationConstants';
import { selectProviders } from '@/business/bank/accounts/aggregationSelectors';
import { useIsInOnboardingContext } from '@/business/bank/accounts/hooks/useIsInOnboardingContext';
import { t } from '@/core/texts/I18n';
import { createStepNavigator } from '@/ui/steps/createStepNavigator';
import { ModalStepWrapper } from '@/ui/steps/ModalStepWrapper';
import { QuennelDisclaimerScreen } from './QuennelDisclaimerScreen';
import { SelectProviderScreen } from './SelectProviderScreen';

const Steps = createStepNavigator<{
  AGGREGATED_SELECT_PROVIDER: undefined;
  AGGREGATED_SELECT_BRANCH: { branch: string };
  AGGREGATED_QUENNEL_DISCLAIMER: undefined;
}>();

/** The list may have failed to load after the sign-in: without it, nothing could be chosen. */
function useLoadMissingBanks(): void {
  const dispatch = useDispatch();
  const { getState } = useStore<Parameters<typeof selectProviders>[0]>();
  const isInOnboarding = useIsInOnboardingContext();
  useEffect(() => {
    if (selectProviders(getState()).length > 0) return;
    const filter = EnumProviderFilters.ManagementToolsOnboarding;
    dispatch(fetchProviders(isInOnboarding ? { filter } : undefined));
  }, [dispatch, getState, isInOnboarding]);
}

/** Leads to the connector with the bank that the customer has chosen. */
export function ChooseAggregatedAccountScreen() {
  useLoadMissingBanks();
  return (
    <Steps.Navigator renderWrapper={(props) => <ModalStepWrapper {...props} />}>
      <Steps.Screen
        name="AGGREGATED_SELECT_PROVIDER"
        component={SelectProviderScreen}
        options={{ title: t('screens.addAggregatedAccount.selectProvider.title'), step: 0.5 }}
      />
      <Steps.Screen
        name="AGGREGATED_SELECT_BRANCH"
        component={SelectProviderScreen}
        options={({ route }) => ({ title: route.params.branch, step: 0.75 })}
      />
      <Steps.Screen
        name="AGGREGATED_QUENNEL_DISCLAIMER"
        component={QuennelDisclaimerScreen}
        options={{ title: t('screens.addAggregatedAccount.quennelDisclaimer.title'), step: 1 }}
      />
    </Steps.Navigator>
  );
}
