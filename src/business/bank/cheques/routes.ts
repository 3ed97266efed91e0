/*
 * Route records for the cheque screens and for the modal about the payment partner; the two
 * components are required inside functions, so their modules load when those functions are called.
 */
import { type InnerScreen, inner, modal, page } from '@/app/routes/records';

export const chequesRoutes = {
  MODAL_ABOUT_LEMONWAY: modal<undefined>(() => require('./screens/LemonwayMoreInfo').LemonwayMoreInfo),
  CHEQUE_ROOT: page<InnerScreen>({
    load: () => require('./screens/ChequeNavigator').ChequeNavigator,
  }),
  CHEQUE_ONBOARDING: inner(),
  CHEQUE_PENDING: inner(),
  CHEQUE_PROCESS: inner(),
  CHEQUE_TYPEFORM: inner<undefined>(),
  CHEQUE_CONFIRMATION_PROCESSING: inner<undefined>(),
  CHEQUE_CONFIRMATION_ONBOARDING: inner<undefined>(),
};
