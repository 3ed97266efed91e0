import { modal, page, tab } from '@/app/routes/records';

export const accountsRoutes = {
  TABBAR_BANK: tab(),
  MODAL_CONFIRM_DELETE_ACCOUNT: modal(),
  MODAL_ACCOUNT_DETAILS: modal(),
  MODAL_ADD_AGGREGATED_ACCOUNT: modal(),
  MODAL_CHOOSE_AGGREGATED_ACCOUNT: modal(),
  MODAL_QUENNEL_INFORMATIONS: modal(),
  MODAL_TAVIX_WIDGET_ERROR: modal(),
  MODAL_TAVIX_TOO_MANY_ATTEMPTS: modal(),
  MODAL_TAVIX_SERVICE_UNAVAILABLE: modal(),
  MODAL_TAVIX_PASSWORD_CHANGE_REQUIRED: modal(),
  MODAL_TAVIX_USER_ACTION_REQUIRED: modal(),
  MODAL_TAVIX_FAILED: modal(),
  MODAL_NEW_CHANNEL_AVAILABLE_INFO: modal(),
  ONBOARDING_AGGREGATION: page({ header: { inBand: true } }),
};
