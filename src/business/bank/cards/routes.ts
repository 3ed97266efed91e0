import { type InnerScreen, inner, modal, page } from '@/app/routes/records';

const loadOrderMessage = () => require('./screens/order/CardOrderMessageModal').CardOrderMessageModal;

export const cardsRoutes = {
  MODAL_CARD_ORDERED: modal<undefined>(loadOrderMessage),
  MODAL_CARD_STOLEN: modal(),
  MODAL_CARD_ACTIVATION: modal(),
  MODAL_CARD_CEILINGS_ALERT: modal(),
  MODAL_CARD_CEILINGS_DETAILS: modal(),
  MODAL_CARD_CEILINGS_EDIT: modal(),
  MODAL_CARD_PIN_CODE: modal(),
  MODAL_CARD_ORDER_BLOCKED: modal<undefined>(loadOrderMessage),
  MODAL_CARD_REQUEST_ORDER_CONFIRM: modal<undefined>(loadOrderMessage),
  MODAL_MANDATE_DETAILS: modal(),
  MODAL_MANDATE_REFUSE: modal(),
  MODAL_MANDATE_SUSPEND: modal(),
  MANDATE_ADD_MODAL: modal(),
  MANDATE_INFORMATION: modal(),
  MODAL_ABOUT_LEMONWAY: modal(),
  MODAL_CARD_ORDER_AVAILABLE: modal<undefined>(
    () => require('./screens/order/CardOrderAvailableScreen').CardOrderAvailableScreen,
  ),
  APP_CARD_CEILINGS: page({ header: { title: 'screens.cardCeilings.title' } }),
  CARD_MAIN: page(),
  // STAND-IN MandateHeader
  MANDATES: page({ header: {} }),
  CHEQUE_ROOT: page<InnerScreen>(),
  CHEQUE_ONBOARDING: inner(),
  CHEQUE_PENDING: inner(),
  CHEQUE_PROCESS: inner(),
};
