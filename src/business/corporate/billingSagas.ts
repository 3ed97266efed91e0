/*
 * Connects the action that asks for the billing offers with the saga that answers it.
 */
import { all } from 'redux-saga/effects';
import { loadBillingOffers } from '@/business/corporate/billingSlice';
import { sagaLoadBillingOffers } from '@/business/corporate/sagas/sagaLoadBillingOffers';
import { watch } from '@/core/sagas/watch';

export function* billingSagas() {
  yield all([watch(loadBillingOffers.type, sagaLoadBillingOffers)]);
}
