import { call, put } from 'redux-saga/effects';
import { ScaApi } from '@/business/sca/ScaApi';
import { reportScaFailure } from '@/business/sca/sagas/reportScaFailure';
import { setDevices } from '@/business/sca/scaSlice';
import type { ScaDevice } from '@/business/sca/scaTypes';

export function* sagaGetDevices() {
  try {
    const devices: ScaDevice[] = yield call(ScaApi.getDevices);
    yield put(setDevices(devices));
  } catch (error) {
    yield* reportScaFailure('An error occured during get sca action', error);
    throw error;
  }
}
