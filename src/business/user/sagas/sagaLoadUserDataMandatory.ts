/*
 * Loads the company first, then its lifecycle, accounts, offer and status in parallel, and merges
 * the results into one object. Notifications, the document count and the devices are merely
 * dispatched, so nothing of them is in the result and the caller doesn't wait for them. The
 * company can't join the parallel step, because its feature flags decide whether the devices are
 * asked for.
 */
import { all, call, put } from 'redux-saga/effects';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { sagaFetchAccounts } from '@/business/bank/accounts/sagas/sagaFetchAccounts';
import { EnumFlippableFeature } from '@/business/corporate/corporateConstants';
import type { Corporate, CorporateLifecycle, CorporateOffer } from '@/business/corporate/corporateTypes';
import { isStriclyManagementToolsOffer } from '@/business/corporate/offerTypes';
import { sagaFetchCorporateLifecycle } from '@/business/corporate/sagas/sagaFetchCorporateLifecycle';
import { sagaFetchCorporateOffer } from '@/business/corporate/sagas/sagaFetchCorporateOffer';
import { sagaFetchCorporatePaymentMethods } from '@/business/corporate/sagas/sagaFetchCorporatePaymentMethods';
import { sagaFetchCorporateStatus } from '@/business/corporate/sagas/sagaFetchCorporateStatus';
import { sagaFetchUserCorporate } from '@/business/corporate/sagas/sagaFetchUserCorporate';
import { loadCount } from '@/business/invoice/documentActions';
import { fetchInAppNotifications } from '@/business/notifications/inAppNotificationsActions';
import { getDevices } from '@/business/sca/scaActions';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';

export type UserData = {
  corporate: Corporate;
  lifecycle: CorporateLifecycle;
  corporateOffer: CorporateOffer;
  accounts: BankAccount[];
  /** Only for an offer that is paid by direct debit. */
  paymentMethodIds?: string[];
};

/**
 * The offer stays nested here because loadOffer answers with one field or two; the spread at the
 * end flattens it.
 */
type Loaded = Pick<UserData, 'lifecycle' | 'accounts'> & {
  offer: Pick<UserData, 'corporateOffer' | 'paymentMethodIds'>;
};

/** How an offer is paid is asked only of one that is paid by direct debit. */
function* loadOffer() {
  const corporateOffer: CorporateOffer = yield call(sagaFetchCorporateOffer);
  // For other offers the paymentMethodIds key is absent rather than an empty list, which is why it
  // is optional in UserData.
  if (!isStriclyManagementToolsOffer(corporateOffer.offerType)) return { corporateOffer };
  const paymentMethodIds: string[] = yield call(sagaFetchCorporatePaymentMethods);
  return { corporateOffer, paymentMethodIds };
}

/** Loads what decides on the user's first screen. */
export function* sagaLoadUserDataMandatory() {
  yield put(trackEvent(EnumTrackedEvents.SIGN_IN_LOAD_USER_DATA_INIT));
  const corporate: Corporate = yield call(sagaFetchUserCorporate);
  // Only started: no first screen needs them, and they may take half a minute. The sign-out ends them.
  yield put(fetchInAppNotifications());
  yield put(loadCount());
  // A company without feature flags counts as one without SCA.
  if (corporate.featureFlipping?.features?.includes(EnumFlippableFeature.SCA)) yield put(getDevices());

  // Goes on once all four have answered. If one throws, the others are cancelled and the whole
  // load fails. The status is waited for too, but its result isn't read here.
  const { lifecycle, accounts, offer }: Loaded = yield all({
    lifecycle: call(sagaFetchCorporateLifecycle),
    accounts: call(sagaFetchAccounts),
    offer: call(loadOffer),
    status: call(sagaFetchCorporateStatus),
  });
  return { corporate, lifecycle, accounts, ...offer } satisfies UserData;
}
