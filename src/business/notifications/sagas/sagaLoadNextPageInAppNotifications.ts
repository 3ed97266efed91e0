/*
 * Loads the page that the stored token points to and adds it to the list, unless the token has
 * changed during the request.
 */
import { call, put, select } from 'redux-saga/effects';
import { selectInAppNotificationsNextPageToken } from '@/business/notifications/inAppNotificationsSelectors';
import { addInAppNotifications } from '@/business/notifications/inAppNotificationsSlice';
import type { InAppNotificationsPage } from '@/business/notifications/inAppNotificationsTypes';
import { UserApi } from '@/business/user/UserApi';

export function* sagaLoadNextPageInAppNotifications() {
  const token: string | undefined = yield select(selectInAppNotificationsNextPageToken);
  // Without a token there is no page to ask for.
  if (!token) return;
  const page: InAppNotificationsPage = yield call(UserApi.getInAppNotifications, token);
  // If the token was "a" before the request and is "b" now, the page is dropped.
  const tokenByNow: string | undefined = yield select(selectInAppNotificationsNextPageToken);
  // Behind a first page that was loaded meanwhile, this one would leave a hole.
  if (tokenByNow === token) yield put(addInAppNotifications(page));
}
