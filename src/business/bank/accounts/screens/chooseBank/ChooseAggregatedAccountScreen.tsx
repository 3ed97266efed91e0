/*
 * Lays out the steps of choosing a bank: the provider, possibly a branch, then the disclaimer. The
 * first two share one component, which can tell them apart by the route it is shown on. The `step`
 * values are the progress: 0.5, 0.75 and 1, or straight from 0.5 to 1 where no branch is needed.
 */
import { t } from '@/core/texts/I18n';
import { createStepNavigator } from '@/ui/steps/createStepNavigator';
import { ModalStepWrapper } from '@/ui/steps/ModalStepWrapper';
import { QuennelDisclaimerScreen } from './QuennelDisclaimerScreen';
import { SelectProviderScreen } from './SelectProviderScreen';

const Steps = createStepNavigator<{
  AGGREGATED_SELECT_PROVIDER: undefined;
  /**
   * The only step with a parameter; its title is this very text, so it must be fit to be read.
   */
  AGGREGATED_SELECT_BRANCH: { branch: string };
  AGGREGATED_QUENNEL_DISCLAIMER: undefined;
}>();

/** Leads to the connector with the bank that the customer has chosen. */
export function ChooseAggregatedAccountScreen() {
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
