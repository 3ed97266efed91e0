/*
 * Loads the global status of the company in the store, and tracks the outcome as a part of signing
 * in.
 */
import { call, put, select } from 'redux-saga/effects';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { setGlobalStatus } from '@/business/corporate/corporateSlice';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { reportFailure } from '@/core/analytics/reportFailure';
import { trackEvent } from '@/core/analytics/trackEvent';

export function* sagaFetchCorporateStatus() {
  const corporate: Corporate | null = yield select(selectCorporate);
  // Without a company this ends quietly, where the sagas built on `requireCorporate` would fail.
  if (!corporate) return;
  try {
    const reply: Awaited<ReturnType<typeof CorporateApi.getGlobalStatus>> = yield call(
      CorporateApi.getGlobalStatus,
      corporate.id,
    );
    yield put(trackEvent(EnumTrackedEvents.SIGN_IN_FETCH_CORPORATE_STATUS_SUCCESS));
    // An empty reply still counts as a success, but keeps the status stored before.
    if (reply) yield put(setGlobalStatus(reply.globalStatus));
  } catch (error) {
    reportFailure(error, EnumTrackedEvents.SIGN_IN_FETCH_CORPORATE_STATUS_FAIL);
    // Reported here, yet thrown again so that the caller learns of it.
    throw error;
  }
}
