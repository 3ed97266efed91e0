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
import { sagaFetchCountByStatus } from '@/business/invoice/sagas/sagaFetchCountByStatus';
import { sagaFetchInAppNotifications } from '@/business/notifications/sagas/sagaFetchInAppNotifications';
import { sagaGetDevices } from '@/business/sca/sagas/sagaGetDevices';
import { sagaFetchCorporateTdaeInfo } from '@/business/tdae/sagas/sagaFetchCorporateTdaeInfo';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { attempt } from '@/core/sagas/attempt';

export type UserData = {
  corporate: Corporate;
  lifecycle: CorporateLifecycle;
  corporateOffer: CorporateOffer;
  accounts: BankAccount[];
  /** Only for an offer that is paid by direct debit. */
  paymentMethodIds?: string[];
};

/** Loads what decides on the user's first screen. */
export function* sagaLoadUserDataMandatory() {
  yield put(trackEvent(EnumTrackedEvents.SIGN_IN_LOAD_USER_DATA_INIT));
  const corporate: Corporate = yield call(sagaFetchUserCorporate);
  yield call(sagaFetchCorporateStatus);
  if (corporate.featureFlipping?.features?.includes(EnumFlippableFeature.SCA)) yield call(sagaGetDevices);
  const corporateOffer: CorporateOffer = yield call(sagaFetchCorporateOffer);

  const loaded: Pick<UserData, 'lifecycle' | 'accounts' | 'paymentMethodIds'> = yield all({
    lifecycle: call(sagaFetchCorporateLifecycle),
    accounts: call(sagaFetchAccounts),
    ...(isStriclyManagementToolsOffer(corporateOffer.offerType) && {
      paymentMethodIds: call(sagaFetchCorporatePaymentMethods),
    }),
    counts: call(attempt, call(sagaFetchCountByStatus)),
    notifications: call(sagaFetchInAppNotifications),
    ...(corporate.features?.isUrssafTDAEEligible && { declaration: call(sagaFetchCorporateTdaeInfo) }),
  });
  const { lifecycle, accounts, paymentMethodIds } = loaded;
  return { corporate, lifecycle, corporateOffer, accounts, paymentMethodIds } satisfies UserData;
}
