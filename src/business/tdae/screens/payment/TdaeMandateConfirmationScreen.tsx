/*
 * Sets up the steps of the payment as one navigator, drawn inside a modal wrapper. Two paths
 * through them show here: linking an account leads to the transmission of its IBAN, and choosing a
 * known mandate leads straight on. Both end at the recap, and hand it the record's sort key and a
 * mandate through the route's params.
 */
import type { Routes } from '@/app/routes/records';
import { t } from '@/core/texts/I18n';
import { createStepNavigator } from '@/ui/steps/createStepNavigator';
import { ModalStepWrapper } from '@/ui/steps/ModalStepWrapper';
import { TdaeMandateAccountSelectionScreen } from './TdaeMandateAccountSelectionScreen';
import { TdaeMandateConfirmationRecapScreen } from './TdaeMandateConfirmationRecapScreen';
import { TdaeMandateLinkAccountScreen } from './TdaeMandateLinkAccountScreen';
import { TdaeMandateRibSelectionScreen } from './TdaeMandateRibSelectionScreen';
import { TdaeMandateRibTransmissionScreen } from './TdaeMandateRibTransmissionScreen';

/**
 * Typed with the routes of the app, and created once, outside the component: a navigator made
 * during a render would be a new component each time, and lose its state.
 */
const Steps = createStepNavigator<Routes>();
const GROUP = 'screens.services.urssaf';

/** Lets the agency take the charges of a declared period: from which account, then for how much. */
export function TdaeMandateConfirmationScreen() {
  // `step` rises along both paths: 0.1, 0.5, 2/3 by way of a new IBAN, and 1/3, 2/3 by way of a
  // known mandate.
  return (
    <Steps.Navigator renderWrapper={ModalStepWrapper}>
      <Steps.Screen
        name="TDAE_DECLARATION_FUNNEL_LINK_ACCOUNT"
        component={TdaeMandateLinkAccountScreen}
        options={{ title: t(`${GROUP}.tdaeMandateLinkAccount.header`), step: 0.1 }}
      />
      <Steps.Screen
        name="TDAE_DECLARATION_FUNNEL_RIB_SELECTION"
        component={TdaeMandateRibSelectionScreen}
        options={{ title: t(`${GROUP}.tdaeMandateRibSelection.header`), step: 1 / 3 }}
      />
      <Steps.Screen
        name="TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION"
        component={TdaeMandateAccountSelectionScreen}
        options={{ title: t(`${GROUP}.tdaeMandateAccountSelection.header`), step: 1 / 3 }}
      />
      <Steps.Screen
        name="TDAE_DECLARATION_FUNNEL_ADD_RIB"
        component={TdaeMandateRibTransmissionScreen}
        options={{ title: t(`${GROUP}.tdaeMandateRibTransmission.header`), step: 0.5 }}
      />
      <Steps.Screen
        name="TDAE_DECLARATION_FUNNEL_PAYMENT_REQUESTED"
        component={TdaeMandateConfirmationRecapScreen}
        options={{ title: t(`${GROUP}.tdaeMandateConfirmationRecap.header`), step: 2 / 3 }}
      />
    </Steps.Navigator>
  );
}
