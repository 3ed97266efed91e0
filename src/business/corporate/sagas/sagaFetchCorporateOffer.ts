/*
 * Loads the subscribed offer into the store and returns it, keeping a loading flag and an error
 * text beside it. A failure is stored, shown to the user and then thrown again.
 */
import { call, put, select } from 'redux-saga/effects';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import {
  setCorporateOfferFetchError,
  setFetchingCorporateOffer,
  setSelectedOffer,
} from '@/business/corporate/corporateSlice';
import type { Corporate, CorporateOffer } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { t } from '@/core/texts/I18n';

export function* sagaFetchCorporateOffer() {
  try {
    // Raised inside the `try`, so that a missing company also ends with the flag lowered.
    yield put(setFetchingCorporateOffer(true));
    const { id }: Corporate = yield select(requireCorporate, 'sagaFetchCorporateOffer');
    const offer: CorporateOffer = yield call(CorporateApi.getCorporateOffer, id);
    yield put(setSelectedOffer(offer));
    return offer;
  } catch (error) {
    const title = t('errors.back.cannot_get_offer_details');
    // The services tab takes an empty text for no failure.
    yield put(setCorporateOfferFetchError((error as Error).message || title));
    // The alert shows the general text, whereas the store prefers the error's own message.
    yield put(setAlertMessage({ title, type: EnumTypeAlert.Error }));
    // `sagaCreateZeltoAccount` relies on this to stop before it opens an account.
    throw error;
  } finally {
    yield put(setFetchingCorporateOffer(false));
  }
}
