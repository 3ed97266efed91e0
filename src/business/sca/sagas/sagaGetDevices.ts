import { call, put } from 'redux-saga/effects';
import { ScaApi } from '@/business/sca/ScaApi';
import { SCA_FAILED } from '@/business/sca/sagas/scaFailed';
import { setDevices } from '@/business/sca/scaSlice';
import type { ScaDevice } from '@/business/sca/scaTypes';
import { withAlert } from '@/core/sagas/withAlert';

export const sagaGetDevices = withAlert(function* () {
  const devices: ScaDevice[] = yield call(ScaApi.getDevices);
  yield put(setDevices(devices));
}, SCA_FAILED);
