/*
 * Registers the screens about ownership under one step navigator, with KycModalStepWrapper around
 * them. The names are route names: the sole partner screen leads to the list of owners by its
 * name, and the list opens the form for one owner in the same way. Renaming one means changing its
 * callers.
 */
import { t } from '@/core/texts/I18n';
import { createStepNavigator } from '@/ui/steps/createStepNavigator';
import { KycModalStepWrapper } from '@/ui/steps/KycModalStepWrapper';
import { BeneficialOwnerFormScreen } from './BeneficialOwnerFormScreen';
import { BeneficialOwnersScreen } from './BeneficialOwnersScreen';
import { KYCCompanySolePartnerScreen } from './KYCCompanySolePartnerScreen';

/**
 * One navigator object for the module: made inside the component, it would be a new component type
 * on each render, and the screens would lose their state.
 */
const Step = createStepNavigator();

/** Who owns the company. */
export function KYCCompanyScreen() {
  // The form for one owner has no `step` of its own, unlike the question at 0.56 and the list at
  // 0.64 from which it is opened.
  return (
    <Step.Navigator renderWrapper={KycModalStepWrapper}>
      <Step.Screen
        name="KYC_COMPANY_SOLE_PARTNER"
        component={KYCCompanySolePartnerScreen}
        options={{ title: t('onboardingCorporate.solePartner.header.title'), step: 0.56 }}
      />
      <Step.Screen
        name="KYC_COMPANY_BENEFICIAL_OWNERS"
        component={BeneficialOwnersScreen}
        options={{ title: t('screens.kyc.company.beneficialOwners.header.title'), step: 0.64 }}
      />
      <Step.Screen
        name="KYC_COMPANY_BENEFICIAL_OWNER"
        component={BeneficialOwnerFormScreen}
        options={{ title: t('screens.kyc.company.beneficialOwner.header.title') }}
      />
    </Step.Navigator>
  );
}
