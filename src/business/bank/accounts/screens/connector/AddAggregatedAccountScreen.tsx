/*
 * Sets up the modal's steps: the connector's page first, then one of two success screens,
 * depending on whether a bank was added or its credentials renewed. Onboarding decides which card
 * wraps them, and so whether the back arrow is limited to the first step.
 */
import { useIsInOnboardingContext } from '@/business/bank/accounts/hooks/useIsInOnboardingContext';
import { t } from '@/core/texts/I18n';
import { createStepNavigator, type StepWrapperProps } from '@/ui/steps/createStepNavigator';
import { ModalStepWrapper } from '@/ui/steps/ModalStepWrapper';
import { AccountCreationSucceedScreen } from './AccountCreationSucceedScreen';
import { AccountResyncSucceedScreen } from './AccountResyncSucceedScreen';
import { TavixWidgetScreen } from './TavixWidgetScreen';

/**
 * Created once, outside the component: a navigator made anew at each render would be another
 * component type to React, which would drop its steps and their state.
 */
const Steps = createStepNavigator();

const renderCard = (props: StepWrapperProps) => <ModalStepWrapper {...props} />;
/** A new customer who has connected a bank can only go on. */
const renderOnboardingCard = (props: StepWrapperProps) => (
  <ModalStepWrapper {...props} withBackArrow={props.state.index === 0} />
);

/** The connection of an account at another bank, or the renewal of its credentials. */
export function AddAggregatedAccountScreen() {
  const isInOnboarding = useIsInOnboardingContext();
  return (
    <Steps.Navigator renderWrapper={isInOnboarding ? renderOnboardingCard : renderCard}>
      <Steps.Screen
        name="AGGREGATED_WIDGET"
        component={TavixWidgetScreen}
        options={{ title: t('screens.addAggregatedAccount.quennelDisclaimer.title') }}
      />
      <Steps.Screen name="AGGREGATED_ACCOUNT_CREATION_SUCCEED" component={AccountCreationSucceedScreen} />
      <Steps.Screen name="AGGREGATED_ACCOUNT_RESYNC_SUCCEED" component={AccountResyncSucceedScreen} />
    </Steps.Navigator>
  );
}
