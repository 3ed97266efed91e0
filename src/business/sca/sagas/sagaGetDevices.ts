import { call, put } from 'redux-saga/effects';
import { ScaApi } from '@/business/sca/ScaApi';
import { setDevices } from '@/business/sca/scaSlice';
import type { ScaDevice } from '@/business/sca/scaTypes';

/** For information alone: the user's own record says whether there is such a phone, so that a failure may go unsaid. */
export function* sagaGetDevices() {
  const devices: ScaDevice[] = yield call(ScaApi.getDevices);
  yield put(setDevices(devices));
}
