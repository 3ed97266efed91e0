/*
 * Strings together the three pages of the activity step: explanation, questionnaire and
 * confirmation. They share one wrapper and one title, and each gives its own share of progress.
 */
import { t } from '@/core/texts/I18n';
import { createStepNavigator } from '@/ui/steps/createStepNavigator';
import { KycModalStepWrapper } from '@/ui/steps/KycModalStepWrapper';
import { KYCActivityPedagogicalDetailsScreen } from './KYCActivityPedagogicalDetailsScreen';
import { KYCActivitySuccessFormScreen } from './KYCActivitySuccessFormScreen';
import { KYCActivityTypeformScreen } from './KYCActivityTypeformScreen';

const Step = createStepNavigator();

/** What the company does. */
export function KYCActivityScreen() {
  // `step` is a fraction that grows along the way, 0.2, then 0.6, then 1, so a page put in between
  // needs a value between its neighbours'.
  return (
    <Step.Navigator
      renderWrapper={KycModalStepWrapper}
      screenOptions={{ title: t('screens.kyc.activity.title') }}
    >
      <Step.Screen
        name="KYC_ACTIVITY_PEDAGOGICAL_DETAILS"
        component={KYCActivityPedagogicalDetailsScreen}
        options={{ step: 0.2 }}
      />
      <Step.Screen
        name="KYC_ACTIVITY_TYPEFORM"
        component={KYCActivityTypeformScreen}
        options={{ step: 0.6 }}
      />
      <Step.Screen
        name="KYC_ACTIVITY_SUCCESS_FORM"
        component={KYCActivitySuccessFormScreen}
        options={{ step: 1 }}
      />
    </Step.Navigator>
  );
}
