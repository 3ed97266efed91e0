import { useSelector } from 'react-redux';
import { selectIsStriclyManagementToolsOffer } from '@/business/corporate/corporateSelectors';

/** Whether the subscribed offer leads to an account; so do all but one. */
export function useOfferActions() {
  const isAllowed = !useSelector(selectIsStriclyManagementToolsOffer);
  return { canDisplayOnboardingCorpoCreationScreen: isAllowed, canCreateProAccount: isAllowed };
}
