/*
 * Maps route names to records built by `modal`, `page` and `inner`, whose type argument states the
 * parameters a route takes. Modals and pages bring a function that requires their screen, so a
 * screen's module is evaluated when that function is called and not when this table is built. The
 * `inner` entries have no such function here and carry a name and a parameter type alone.
 */
import { type InnerScreen, inner, modal, page } from '@/app/routes/records';
import type { SubBank } from '@/business/corporate/corporateTypes';

/**
 * Five insurance routes open the same component without parameters, so nothing but the route's
 * name differs between them.
 */
const insuranceModal = () =>
  modal<undefined>(() => require('./screens/insurances/InsuranceModal').InsuranceModal);

/**
 * Shared in the same way by three routes about a company that cannot be taken on.
 */
const companyMessage = () =>
  modal<undefined>(() => require('./screens/onboarding/CompanyMessageModal').CompanyMessageModal);

/**
 * The paths stay literal strings inside `require`, because the bundler resolves them at build time
 * and cannot follow a computed one.
 */
export const corporateRoutes = {
  MODAL_INSURANCE_LEGAL: insuranceModal(),
  MODAL_INSURANCE_DISEASE: insuranceModal(),
  MODAL_INSURANCE_HOSPITALIZATION: insuranceModal(),
  MODAL_INSURANCE_MATERIAL: insuranceModal(),
  MODAL_INSURANCE_OTHER_TRAVEL: insuranceModal(),
  MODAL_OUT_PACKAGE_DETAILS: modal<undefined>(
    () => require('./screens/OutPackageDetailsScreen').OutPackageDetailsScreen,
  ),
  MODAL_INVALID_LEGAL_FORM: companyMessage(),
  MODAL_NON_DIFFUSIBLE_CORPORATE: companyMessage(),
  MODAL_NON_EXISTING_CORPORATE: companyMessage(),
  MODAL_CORPORATE_NOT_FOUND: modal<undefined>(
    () => require('./screens/onboarding/OnboardingCorporateNotFound').OnboardingCorporateNotFound,
  ),
  MODAL_SUBBANK_VERIFICATION: modal<{ subBank: SubBank }>(
    () => require('./screens/subBank/SubBankVerification').SubBankVerification,
  ),
  INSURANCES_ROOT: page<InnerScreen>({
    // Unlike the other pages here, this one takes parameters, typed `InnerScreen`.
    load: () => require('./screens/insurances/InsurancesNavigator').InsurancesNavigator,
  }),
  INSURANCES_MAIN: inner<undefined>(),
  INSURANCES_LEGAL: inner<undefined>(),
  INSURANCES_CARD: inner<undefined>(),
  INSURANCES_DISEASE_TRAVEL: inner<undefined>(),
  INSURANCES_OTHER_TRAVEL: inner<undefined>(),
  INSURANCES_HOSPITALIZATION: inner<undefined>(),
  INSURANCES_MATERIAL: inner<undefined>(),
  INSURANCES_GUARANTEE: inner<undefined>(),
  ONBOARDING_CORPORATE: page<undefined>({
    load: () => require('./screens/onboarding/OnboardingCorporateScreen').OnboardingCorporateScreen,
  }),
  ONBOARDING_CORPORATE_SUCCESS: page<undefined>({
    load: () => require('./screens/onboarding/OnboardingCorporateSuccess').OnboardingCorporateSuccess,
  }),
  ONBOARDING_SEPA: page<undefined>({
    load: () => require('./screens/sepa/OnboardingSepaScreen').OnboardingSepaScreen,
  }),
  ONBOARDING_SEPA_MANDATE: inner<undefined>(),
  ONBOARDING_SEPA_SUCCESS: inner<undefined>(),
  SUBBANK_VALIDATION: page<undefined>({
    load: () => require('./screens/subBank/SubBankValidationScreen').SubBankValidationScreen,
  }),
};
