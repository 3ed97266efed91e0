/*
 * Loads the catalogue's offers and stores them in the shape of subscribed ones. On failure the
 * stored offers stay as they were, and the caller sees no error.
 */
import { call, put } from 'redux-saga/effects';
import { BillingApi, type BillingOfferReply } from '@/business/corporate/BillingApi';
import { setBillingOffers } from '@/business/corporate/billingSlice';
import { hydrateCorporateOffers } from '@/business/corporate/hydrateCorporateOffers';

export function* sagaLoadBillingOffers() {
  try {
    const offers: BillingOfferReply[] = yield call(BillingApi.getOffers);
    yield put(setBillingOffers(hydrateCorporateOffers(offers)));
  } catch {
    // The screen sees that the offers are missing.
  }
}
