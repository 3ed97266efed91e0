/*
 * Combines the slices into the application's state and decides what is left of it when the user
 * goes or changes. `rootReducer` sees an action first: on `signOut` or `forgetFormerUser` it cuts
 * the state down, then hands the result and the same action to the slices. A slice that was cut
 * out receives undefined and so starts again from its initial state.
 */
import { combineReducers, type UnknownAction } from '@reduxjs/toolkit';
import { accountsReducer } from '@/business/bank/accounts/accountsSlice';
import { aggregationReducer } from '@/business/bank/accounts/aggregationSlice';
import { beneficiariesReducer } from '@/business/bank/beneficiaries/beneficiariesSlice';
import { cardsReducer } from '@/business/bank/cards/cardsSlice';
import { mandatesReducer } from '@/business/bank/mandates/mandatesSlice';
import { transactionsReducer } from '@/business/bank/transactions/transactionsSlice';
import { transferPageReducer } from '@/business/bank/transfers/transferPageSlice';
import { billingReducer } from '@/business/corporate/billingSlice';
import { corporateReducer } from '@/business/corporate/corporateSlice';
import { offersReducer } from '@/business/corporate/offersSlice';
import { setupCorporateReducer } from '@/business/corporate/setupCorporateSlice';
import { customerReducer } from '@/business/invoice/customerSlice';
import { documentReducer } from '@/business/invoice/documentSlice';
import { inAppNotificationsReducer } from '@/business/notifications/inAppNotificationsSlice';
import { notificationReducer } from '@/business/notifications/notificationSlice';
import { scaReducer, setDeviceSerialNumber } from '@/business/sca/scaSlice';
import { tdaeServiceReducer } from '@/business/tdae/tdaeSlice';
import { formsReducer } from '@/business/user/formsSlice';
import { signupReducer } from '@/business/user/signupSlice';
import { forgetFormerUser, signOut } from '@/business/user/userActions';
import { userReducer } from '@/business/user/userSlice';
import { alertReducer } from '@/core/alerts/alertSlice';
import { networkReducer } from '@/core/network/networkSlice';
import { ordersReducer } from '@/core/sagas/ordersSlice';
import { scrollReducer } from '@/core/scroll/scrollSlice';
import { updateAvailableReducer } from '@/core/updates/updateAvailableSlice';

/**
 * A slice added here is forgotten on sign-out and on a change of user, unless `forgetUser` or
 * `changeUser` names it.
 */
const slicesReducer = combineReducers({
  alert: alertReducer,
  user: userReducer,
  corporate: corporateReducer,
  billing: billingReducer,
  forms: formsReducer,
  signup: signupReducer,
  accounts: accountsReducer,
  transactions: transactionsReducer,
  beneficiaries: beneficiariesReducer,
  cards: cardsReducer,
  aggregation: aggregationReducer,
  screens: combineReducers({ transfer: transferPageReducer }),
  documents: documentReducer,
  customers: customerReducer,
  offers: offersReducer,
  scroll: scrollReducer,
  inAppNotifications: inAppNotificationsReducer,
  network: networkReducer,
  updateAvailable: updateAvailableReducer,
  mandates: mandatesReducer,
  tdae: tdaeServiceReducer,
  notification: notificationReducer,
  setupCorporate: setupCorporateReducer,
  sca: scaReducer,
  orders: ordersReducer,
});

export type RootState = ReturnType<typeof slicesReducer>;

/**
 * Wider than `RootState`: the whole state or single slices may be absent, as at the start or after
 * a cut.
 */
type IncomingState = Parameters<typeof slicesReducer>[0];

/** What outlives a user: the forced update, and that a push notification was opened. */
function forgetUser(state: IncomingState): IncomingState {
  // Without a state or this slice, the flag counts as false.
  const isOpened = state?.notification?.isOpened ?? false;
  // `notification` is given as an object, so its reducer does not fall back on its initial state.
  // Another field that the slice needs from the start would have to be set here too.
  return { updateAvailable: state?.updateAvailable, notification: { isOpened } };
}

/** Another user signs in on the screen that is open: it goes on with what was typed there, and with the same phone. */
function changeUser(state: IncomingState): IncomingState {
  // Read from the old state, because `forgetUser` drops the `sca` slice.
  const serialNumber = state?.sca?.deviceSerialNumber;
  // The serial number is put into a fresh `sca` slice by running its reducer from nothing, so the
  // rest of the former user's `sca` state does not come along. Without a number the slice simply
  // starts anew.
  return {
    ...forgetUser(state),
    forms: state?.forms,
    signup: state?.signup,
    sca: serialNumber ? scaReducer(undefined, setDeviceSerialNumber(serialNumber)) : undefined,
  };
}

export function rootReducer(state: IncomingState, action: UnknownAction): RootState {
  // The slices still get the action after the cut, so one that reacts to `signOut` works on the
  // reduced state, not on the old one.
  if (signOut.match(action)) return slicesReducer(forgetUser(state), action);
  return slicesReducer(forgetFormerUser.match(action) ? changeUser(state) : state, action);
}
