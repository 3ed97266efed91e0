/*
 * Reads the ids of the customer's payment methods, stores them and returns them. A failed request
 * passes on and leaves the stored ids alone.
 */
import { call, put, select } from 'redux-saga/effects';
import { BillingApi } from '@/business/corporate/BillingApi';
import { setCorporatePaymentMethodIds } from '@/business/corporate/corporateSlice';
import { requireCorporateId } from '@/business/corporate/sagas/requireCorporate';

export function* sagaFetchCorporatePaymentMethods() {
  const corporateId: string = yield select(requireCorporateId);
  const customer: { paymentMethodIds?: string[] } | undefined = yield call(
    BillingApi.getCorporatePaymentServiceCustomer,
    corporateId,
  );
  // No customer, or one without a list, counts as an empty list, which replaces the ids stored
  // before.
  const paymentMethodIds = customer?.paymentMethodIds ?? [];
  yield put(setCorporatePaymentMethodIds(paymentMethodIds));
  return paymentMethodIds;
}
