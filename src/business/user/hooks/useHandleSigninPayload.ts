/*
 * Gathers from the store the payload for the function that useHandleSignin gives. The calling
 * component renders again when a selected value changes, so the payload follows the store. It
 * names no screenPostSignIn: unless the caller adds one, the way in ends at the tab bar.
 */
import { useSelector } from 'react-redux';
import { selectAccounts } from '@/business/bank/accounts/accountsSelectors';
import {
  selectCorporate,
  selectCorporateLifecycle,
  selectCorporateOffer,
  selectCorporatePaymentMethodIds,
} from '@/business/corporate/corporateSelectors';
import type { HandleSigninPayload } from '@/business/user/hooks/useHandleSignin';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';

/** What the store knows of the user now, for the screens that resume the way in. */
export function useHandleSigninPayload(): HandleSigninPayload {
  return {
    user: useSelector(selectAuthenticatedUser),
    corporate: useSelector(selectCorporate),
    lifecycle: useSelector(selectCorporateLifecycle),
    corporateOffer: useSelector(selectCorporateOffer),
    accounts: useSelector(selectAccounts),
    paymentMethodIds: useSelector(selectCorporatePaymentMethodIds),
  };
}
