/*
 * Hands the action's URL to the export call and waits for it; a failure reaches the caller.
 */
import { call } from 'redux-saga/effects';
import { UserApi } from '@/business/user/UserApi';
import type { exportNoticeAssurances } from '@/business/user/userActions';

export function* sagaExportNoticeAssurances({ payload }: ReturnType<typeof exportNoticeAssurances>) {
  yield call(UserApi.exportNoticeInsurances, payload.url);
}
