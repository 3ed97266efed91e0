import { useSelector } from 'react-redux';
import {
  selectIsManagementToolsOffer,
  selectIsStriclyManagementToolsOffer,
} from '@/business/corporate/corporateSelectors';

/** Whether the user has chosen an offer with an account. Until the offer is known, it counts as one. */
export function useHasStartedAccountOpening(): boolean {
  const hasTools = useSelector(selectIsManagementToolsOffer);
  const hasToolsOnly = useSelector(selectIsStriclyManagementToolsOffer);
  return !hasTools && !hasToolsOnly;
}
