import { type InnerScreen, inner, modal, page } from '@/app/routes/records';
import type { Mandate, MandatesByStatus } from '@/business/bank/mandates/mandatesTypes';
import { THEME } from '@/core/brand/theme';

const loadOrderMessage = () => require('./screens/order/CardOrderMessageModal').CardOrderMessageModal;
const loadBlockMandate = () => require('../mandates/screens/BlockMandateModal').BlockMandateModal;

export const cardsRoutes = {
  MODAL_CARD_ORDERED: modal<undefined>(loadOrderMessage),
  MODAL_CARD_STOLEN: modal<{ cardId: string } | undefined>(
    () => require('./screens/CardStolenConfirmationScreen').CardStolenConfirmationScreen,
  ),
  MODAL_CARD_ACTIVATION: modal<undefined>(
    () => require('./screens/activation/CardActivationNavigator').CardActivationNavigator,
  ),
  CARD_ACTIVATION_ATM: inner<undefined>(),
  MODAL_CARD_CEILINGS_ALERT: modal<{ subject?: 'spend' | 'atm' } | undefined>(
    () => require('./screens/ceilings/CeilingAlertScreen').CeilingAlertScreen,
  ),
  MODAL_CARD_CEILINGS_DETAILS: modal<undefined>(
    () => require('./screens/ceilings/CardCeilingsDetails').CardCeilingsDetails,
  ),
  MODAL_CARD_CEILINGS_EDIT: modal<undefined>(
    () => require('./screens/ceilings/CardCeilingsEdit').CardCeilingsEdit,
  ),
  MODAL_CARD_PIN_CODE: modal<undefined>(() => require('./screens/CardPinCode').CardPinCode),
  MODAL_CARD_ORDER_BLOCKED: modal<undefined>(loadOrderMessage),
  MODAL_CARD_REQUEST_ORDER_CONFIRM: modal<undefined>(loadOrderMessage),
  MODAL_MANDATE_DETAILS: modal<{ mandate: Mandate; tab: keyof MandatesByStatus }>(
    () => require('../mandates/screens/MandateModal').MandateModal,
  ),
  MODAL_MANDATE_REFUSE: modal<{ mandate: Mandate }>(loadBlockMandate),
  MODAL_MANDATE_SUSPEND: modal<{ mandate: Mandate }>(loadBlockMandate),
  MANDATE_ADD_MODAL: modal<undefined>(
    () => require('../mandates/screens/add/AddMandateModal').AddMandateModal,
  ),
  MANDATE_ADD_B2B: inner<undefined>(),
  MANDATE_ADD_CORE: inner<undefined>(),
  MANDATE_INFORMATION: modal<undefined>(
    () => require('../mandates/screens/MandateInformationModal').MandateInformationModal,
  ),
  MODAL_ABOUT_LEMONWAY: modal<undefined>(
    () => require('../cheques/screens/LemonwayMoreInfo').LemonwayMoreInfo,
  ),
  MODAL_CARD_ORDER_AVAILABLE: modal<undefined>(
    () => require('./screens/order/CardOrderAvailableScreen').CardOrderAvailableScreen,
  ),
  APP_CARD_CEILINGS: page<undefined>({
    load: () => require('./screens/ceilings/CardCeilingsScreen').CardCeilingsScreen,
    header: { title: 'screens.cardCeilings.title', props: { backgroundColor: THEME.info[90] } },
  }),
  CARD_MAIN: page<undefined>({
    load: () => require('./screens/settings/CardSettingsScreen').CardSettingsScreen,
    header: { title: 'headers.card', props: { backgroundColor: THEME.info[90] } },
  }),
  MANDATES: page<undefined>({
    load: () => require('../mandates/screens/MandatesScreen').MandatesScreen,
    header: { load: () => require('../mandates/screens/MandateHeader').MandateHeader },
  }),
  CHEQUE_ROOT: page<InnerScreen>({
    load: () => require('../cheques/screens/ChequeNavigator').ChequeNavigator,
  }),
  CHEQUE_ONBOARDING: inner(),
  CHEQUE_PENDING: inner(),
  CHEQUE_PROCESS: inner(),
  CHEQUE_TYPEFORM: inner<undefined>(),
  CHEQUE_CONFIRMATION_PROCESSING: inner<undefined>(),
  CHEQUE_CONFIRMATION_ONBOARDING: inner<undefined>(),
};
