/*
 * Asks for notifications without a page token, which gives the first page, and stores it before
 * tracking the success. An error thrown on the way, by the request or by the storing, ends in the
 * failure event instead, and the calling saga goes on.
 */
import { call, put } from 'redux-saga/effects';
import { initializeInAppNotifications } from '@/business/notifications/inAppNotificationsSlice';
import type { InAppNotificationsPage } from '@/business/notifications/inAppNotificationsTypes';
import { UserApi } from '@/business/user/UserApi';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { reportFailure } from '@/core/analytics/reportFailure';
import { trackEvent } from '@/core/analytics/trackEvent';

/** Loads the first page of notifications. Never fails: it reports itself. */
export function* sagaFetchInAppNotifications() {
  try {
    const page: InAppNotificationsPage = yield call(UserApi.getInAppNotifications);
    yield put(initializeInAppNotifications(page));
    yield put(trackEvent(EnumTrackedEvents.SIGN_IN_FETCH_INAPP_NOTIF_SUCCESS));
  } catch (error) {
    reportFailure(error, EnumTrackedEvents.SIGN_IN_FETCH_INAPP_NOTIF_FAIL);
  }
}
