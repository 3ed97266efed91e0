/*
 * Decides what follows when a company is chosen from the results. The company goes into the store
 * first; then its flags lead to one of two refusal modals, each with a tracked event, or to the
 * summary, which reads the company from the store.
 */
import { useDispatch } from 'react-redux';
import { ROUTES } from '@/app/routes/ROUTES';
import type { CompanyInformation } from '@/business/corporate/corporateTypes';
import { setCompanyInformation } from '@/business/corporate/setupCorporateSlice';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { navigationRef } from '@/core/navigation/navigationRef';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';

/** Gives the function that goes on with a company found by the search, or tells why it can't become a customer. */
export function useSelectCorporate(goToPage: StepPageProps['goToPage']) {
  const dispatch = useDispatch();

  return (found: CompanyInformation) => {
    // The register's answer with two fields added: a company without a name counts as one with
    // hidden attributes.
    const company = { ...found, isCorporateWithHiddenAttributes: !found.name, isMicroEntreprise: false };
    dispatch(setCompanyInformation(company));

    // Checked before the legal form, so a company that fails both gets this message only. An
    // undefined flag refuses too.
    if (!company.diffusible) {
      dispatch(trackEvent({ eventType: EnumTrackedEvents.CORPORATE_NON_DIFFUSIBLE, eventData: company }));
      navigationRef.navigate('MODAL_NON_DIFFUSIBLE_CORPORATE');
    } else if (!company.isLegalFormValid) {
      const eventData = { refusedCompanyInfo: company };
      dispatch(trackEvent({ eventType: EnumTrackedEvents.SIGNUP_COMPANY_REFUSED, eventData }));
      navigationRef.navigate('MODAL_INVALID_LEGAL_FORM');
    } else {
      goToPage(ROUTES.ONBOARDING_CORPORATE.SUMMARY);
    }
  };
}
