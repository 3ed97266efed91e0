/*
 * Registers the screens for tax residence, birthplace and the identity check under one step
 * navigator, with KycModalStepWrapper around them. The names are the routes by which the screens
 * are reached, so renaming one means changing its callers.
 */
import { t } from '@/core/texts/I18n';
import { createStepNavigator } from '@/ui/steps/createStepNavigator';
import { KycModalStepWrapper } from '@/ui/steps/KycModalStepWrapper';
import { BirthplaceScreen } from './birthplace/BirthplaceScreen';
import { ResidenceChoiceScreen } from './ResidenceChoiceScreen';
import { UbbleWebViewScreen } from './UbbleWebViewScreen';

const Step = createStepNavigator();

/** Who the user is: where they pay taxes, where they were born, and the check of their identity. */
export function KYCIdentityScreen() {
  // Residence and birthplace share the step 0.4, so the value doesn't move between these two; it
  // rises to 0.8 with the identity check.
  return (
    <Step.Navigator renderWrapper={KycModalStepWrapper}>
      <Step.Screen
        name="KYC_RESIDENCE_CHOICE"
        component={ResidenceChoiceScreen}
        options={{ title: t('screens.kyc.identity.fiscalResidence.title'), step: 0.4 }}
      />
      <Step.Screen
        name="KYC_IDENTITY_BIRTHPLACE"
        component={BirthplaceScreen}
        options={{ title: t('screens.kyc.identity.birthplace.title'), step: 0.4 }}
      />
      <Step.Screen
        name="KYC_IDENTITY_UBBLE"
        component={UbbleWebViewScreen}
        options={{ title: t('screens.kyc.identity.ubbleWebview.header.title'), step: 0.8 }}
      />
    </Step.Navigator>
  );
}
