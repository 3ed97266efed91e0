import { inner, modal } from '@/app/routes/records';

const errorModal = () => modal<undefined>(() => require('./screens/TdaeErrorModal').TdaeErrorModal);

export const tdaeRoutes = {
  MODAL_TDAE_AUTHORIZATION_REQUEST: modal(),
  MODAL_TDAE_AUTHORIZATION_APPROVED: modal(),
  MODAL_TDAE_OFFER_DETAILS: modal(),
  MODAL_TDAE_MANDATE_ERROR: errorModal(),
  MODAL_TDAE_UNKNOWN_ACCOUNT_ERROR: errorModal(),
  MODAL_TDAE_UNKNOWN_MANDATE_ERROR: errorModal(),
  MODAL_TDAE_MANDATE_ALREADY_CANCELLED_ERROR: errorModal(),
  MODAL_TDAE_CANCEL_UNKNOWN_ACCOUNT_ERROR: errorModal(),
  MODAL_TDAE_CANCEL_MANDATE: modal(),
  MODAL_TDAE_CONFIRMATION: modal(),
  MODAL_TDAE_TUTORIAL: modal(),
  MODAL_TDAE_CATEGORISATION_TUTORIAL: modal<undefined>(
    () => require('./screens/TdaeCategorisationTutorial').TdaeCategorisationTutorial,
  ),
  MODAL_TDAE_UNCATEGORIZED_TRANSACTIONS_ERROR: modal(),
  SERVICES_TDAE: inner<undefined>(),
  TDAE_LIFECYCLE: inner<undefined>(),
  /** `sortKey` is that of the declaration. */
  TDAE_DECLARATION_FUNNEL_ACCOUNT_SELECTION: inner<{ sortKey?: string }>(),
};
