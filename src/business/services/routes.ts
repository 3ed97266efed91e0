import { type InnerScreen, inner, modal, page, tab } from '@/app/routes/records';

export const servicesRoutes = {
  TABBAR_SERVICES: tab(),
  MODAL_SERVICES_OFFER_DETAILS: modal(),
  MODAL_LEGAL_PLACE_DETAILS: modal(),
  CCPM_SIGNUP_FORM_MODAL: modal(),
  MODAL_LEGAL_PLACE: modal(),
  AFFACTURAGE_DETAILS: modal(),
  MANSA_DETAILS: modal(),
  SIMPLIS_OFFER_DETAILS: modal(),
  SERVICES_ROOT: page<InnerScreen>({
    load: () => require('./screens/ServicesNavigator').ServicesNavigator,
  }),
  SERVICES_MAIN: inner<undefined>(),
};
