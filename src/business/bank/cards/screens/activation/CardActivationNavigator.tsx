/*
 * Joins the two activation steps, the digits and the closing explanation, in one step navigator
 * whose steps share a modal wrapper. CardActivationForm moves on by the name CARD_ACTIVATION_ATM,
 * so that name must stay the same in both places.
 */
import { t } from '@/core/texts/I18n';
import { createStepNavigator, type StepWrapperProps } from '@/ui/steps/createStepNavigator';
import { ModalStepWrapper } from '@/ui/steps/ModalStepWrapper';
import { CardActivationAtmScreen } from './CardActivationAtmScreen';
import { CardActivationScreen } from './CardActivationScreen';

const Steps = createStepNavigator();

/**
 * Defined outside the component, so the navigator gets the same function at each render.
 */
const renderCard = (props: StepWrapperProps) => <ModalStepWrapper {...props} />;

/** From a new card in the customer's hand to one that works. */
export function CardActivationNavigator() {
  return (
    <Steps.Navigator renderWrapper={renderCard}>
      <Steps.Screen
        name="CARD_ACTIVATION"
        component={CardActivationScreen}
        options={{ title: t('screens.cardActivation.title') }}
      />
      <Steps.Screen
        name="CARD_ACTIVATION_ATM"
        component={CardActivationAtmScreen}
        options={{ title: t('screens.cardActivationAtm.title') }}
      />
    </Steps.Navigator>
  );
}
