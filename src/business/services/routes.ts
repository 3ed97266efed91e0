import { modal, page } from '@/app/routes/records';

export const servicesRoutes = {
  MODAL_SERVICES_OFFER_DETAILS: modal(),
  MODAL_LEGAL_PLACE_DETAILS: modal(),
  CCPM_SIGNUP_FORM_MODAL: modal(),
  MODAL_LEGAL_PLACE: modal(),
  AFFACTURAGE_DETAILS: modal(),
  MANSA_DETAILS: modal(),
  SIMPLIS_OFFER_DETAILS: modal(),
  SERVICES_ROOT: page(),
};
