/*
 * Lists the screens of this feature by route name, together with the params that each one takes.
 * Modal routes bring a function that requires their screen, so a screen's module is not loaded by
 * this table itself but when that function is called. Inner routes carry only the type of their
 * params here. Names and params have to agree with the places that navigate, such as the step that
 * `getFirstPaymentStep` returns.
 */
import { type InnerScreen, inner, modal } from '@/app/routes/records';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import type { TdaeMandate, TdaeRecord } from '@/business/tdae/tdaeTypes';

/**
 * Five error routes show the same screen. None of them takes params, so the route name is all that
 * sets them apart.
 */
const errorModal = () => modal<undefined>(() => require('./screens/TdaeErrorModal').TdaeErrorModal);

/**
 * In the funnel, a step's params hold what has been settled before it: adding a RIB needs the
 * account, and the requested payment needs the mandate. `sortKey` is optional only for the account
 * selection.
 */
export const tdaeRoutes = {
  MODAL_TDAE_AUTHORIZATION_REQUEST: modal<undefined>(
    () => require('./screens/consent/TdaeAuthorizationRequestScreen').TdaeAuthorizationRequestScreen,
  ),
  MODAL_TDAE_AUTHORIZATION_APPROVED: modal<undefined>(
    () => require('./screens/consent/TdaeAuthorizationApprovedScreen').TdaeAuthorizationApprovedScreen,
  ),
  MODAL_TDAE_OFFER_DETAILS: modal<undefined>(
    () => require('./screens/consent/TdaeOfferDetails').TdaeOfferDetails,
  ),
  MODAL_TDAE_MANDATE_ERROR: errorModal(),
  MODAL_TDAE_UNKNOWN_ACCOUNT_ERROR: errorModal(),
  MODAL_TDAE_UNKNOWN_MANDATE_ERROR: errorModal(),
  MODAL_TDAE_MANDATE_ALREADY_CANCELLED_ERROR: errorModal(),
  MODAL_TDAE_CANCEL_UNKNOWN_ACCOUNT_ERROR: errorModal(),
  MODAL_TDAE_CANCEL_MANDATE: modal<undefined>(
    () => require('./screens/consent/TdaeCancelMandate').TdaeCancelMandate,
  ),
  MODAL_TDAE_CONFIRMATION: modal<InnerScreen>(
    () => require('./screens/payment/TdaeMandateConfirmationScreen').TdaeMandateConfirmationScreen,
  ),
  MODAL_TDAE_TUTORIAL: modal<undefined>(() => require('./screens/consent/TdaeTutorial').TdaeTutorial),
  MODAL_TDAE_CATEGORISATION_TUTORIAL: modal<undefined>(
    () => require('./screens/TdaeCategorisationTutorial').TdaeCategorisationTutorial,
  ),
  MODAL_TDAE_UNCATEGORIZED_TRANSACTIONS_ERROR: modal<undefined>(
    () =>
      require('./screens/funnel/TdaeUncategorizedTransactionsErrorScreen')
        .TdaeUncategorizedTransactionsErrorScreen,
  ),
  SERVICES_TDAE: inner<undefined>(),
  TDAE_LIFECYCLE: inner<undefined>(),
  TDAE_DECLARATION_DETAILS: inner<{ tdaeRecord: TdaeRecord }>(),
  // `sortKey` is that of the declaration.
  /** Also the name of a step of `MODAL_TDAE_CONFIRMATION`, which only its own navigator finds. */
  TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION: inner<{ sortKey?: string }>(),
  TDAE_DECLARATION_FUNNEL_LINK_ACCOUNT: inner<{ sortKey: string }>(),
  TDAE_DECLARATION_FUNNEL_RIB_SELECTION: inner<{ sortKey: string }>(),
  TDAE_DECLARATION_FUNNEL_ADD_RIB: inner<{ sortKey: string; account: BankAccount }>(),
  TDAE_DECLARATION_FUNNEL_PAYMENT_REQUESTED: inner<{ sortKey: string; mandate: TdaeMandate }>(),
};
