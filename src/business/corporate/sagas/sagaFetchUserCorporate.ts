/*
 * Loads the user's company into the store and returns it, and is the shared step of other sagas
 * that need it fresh. It needs the company's id from the signed-in user, not a company already
 * loaded.
 */
import { call, put, select } from 'redux-saga/effects';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import { setCorporate, setFetchingCorporate } from '@/business/corporate/corporateSlice';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporateId } from '@/business/corporate/sagas/requireCorporate';
import { alertOf } from '@/core/alerts/alertOf';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { reportFailure } from '@/core/analytics/reportFailure';
import { trackEvent } from '@/core/analytics/trackEvent';

export function* sagaFetchUserCorporate() {
  try {
    const corporateId: string = yield select(requireCorporateId);
    yield put(setFetchingCorporate(true));
    const corporate: Corporate = yield call(CorporateApi.getCorporate, corporateId);
    yield put(trackEvent(EnumTrackedEvents.SIGN_IN_FETCH_USER_CORPORATE_SUCCESS));
    // Stored before the return, so a caller may rely on both the result and the store.
    yield put(setCorporate({ corporate }));
    return corporate;
  } catch (error) {
    yield put(alertOf(error));
    reportFailure(error, EnumTrackedEvents.SIGN_IN_FETCH_USER_CORPORATE_FAIL);
    // Callers stop here too; the user has already been alerted by then.
    throw error;
  } finally {
    // The flag is a plain boolean, not a count: this lowers it even when a caller had raised it.
    yield put(setFetchingCorporate(false));
  }
}
