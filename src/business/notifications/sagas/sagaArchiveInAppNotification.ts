/*
 * Takes the notification out of the store before the request, so the list does not wait for the
 * back end, which needs only the `id`.
 */
import { call, put } from 'redux-saga/effects';
import type { archiveInAppNotification } from '@/business/notifications/inAppNotificationsActions';
import { deleteInAppNotification } from '@/business/notifications/inAppNotificationsSlice';
import { UserApi } from '@/business/user/UserApi';

export function* sagaArchiveInAppNotification({ payload }: ReturnType<typeof archiveInAppNotification>) {
  yield put(deleteInAppNotification(payload));
  yield call(UserApi.archiveInAppNotification, payload.id);
}
