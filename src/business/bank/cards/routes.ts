/*
 * Lists the routes of the card screens, with the parameters each one takes and the way its screen
 * is loaded. The `require` calls sit inside functions, so a screen's module is evaluated when its
 * loader runs and not when this table is imported.
 */
import { inner, modal, page } from '@/app/routes/records';
import { THEME } from '@/core/brand/theme';

/**
 * Shared by three routes, those for a card ordered, an order blocked and an order to confirm.
 */
const loadOrderMessage = () => require('./screens/order/CardOrderMessageModal').CardOrderMessageModal;

/**
 * The type argument is what a caller must pass: `undefined` alone means no parameters, and in a
 * union it means that they may be left out. `CARD_ACTIVATION_ATM` is the one entry without a
 * loader or options.
 */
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
  /** `isEarlierOrder`: the user has ordered twice, and the first one counts. */
  MODAL_CARD_REQUEST_ORDER_CONFIRM: modal<{ isEarlierOrder: boolean } | undefined>(loadOrderMessage),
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
};
