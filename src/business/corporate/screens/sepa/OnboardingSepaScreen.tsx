/*
 * Strings the three steps together: offer, mandate, success. The steps move on by navigating to
 * each other's route names, so a name changed here must change there too. The step option is the
 * share of the way covered: one third, two thirds, then 1.
 */
import { t } from '@/core/texts/I18n';
import { createStepNavigator } from '@/ui/steps/createStepNavigator';
import { WhitePageStepWrapper } from '@/ui/steps/WhitePageStepWrapper';
import { OnboardingSepaMandate } from './OnboardingSepaMandate';
import { OnboardingSepaOffer } from './OnboardingSepaOffer';
import { OnboardingSepaSuccess } from './OnboardingSepaSuccess';

/**
 * Created once, outside the component: a navigator made during a render would be a new component
 * type each time, and React would remount the steps and lose their state.
 */
const Steps = createStepNavigator();

/** Sets up the direct debit that pays for the management tools, without which their user can't go on. */
export function OnboardingSepaScreen() {
  return (
    <Steps.Navigator renderWrapper={WhitePageStepWrapper}>
      <Steps.Screen
        name="ONBOARDING_SEPA_OFFER"
        component={OnboardingSepaOffer}
        options={{ title: t('onboardingSepa.offer.heading'), step: 1 / 3 }}
      />
      <Steps.Screen
        name="ONBOARDING_SEPA_MANDATE"
        component={OnboardingSepaMandate}
        options={{ title: t('onboardingSepa.mandate.heading'), step: 2 / 3 }}
      />
      <Steps.Screen
        name="ONBOARDING_SEPA_SUCCESS"
        component={OnboardingSepaSuccess}
        options={{ title: t('onboardingSepa.success.heading'), step: 1 }}
      />
    </Steps.Navigator>
  );
}
