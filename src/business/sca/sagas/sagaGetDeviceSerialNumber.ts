import { call, put } from 'redux-saga/effects';
import { getDeviceSerialNumber } from '@/business/sca/scaSdkBridge';
import { setDeviceSerialNumber } from '@/business/sca/scaSlice';
import { logErrorMessage } from '@/core/errors/logging';

/** Gives null where there is no strong authentication: nobody may be kept from signing in by that. */
export function* sagaGetDeviceSerialNumber() {
  try {
    const serialNumber: string = yield call(getDeviceSerialNumber);
    yield put(setDeviceSerialNumber(serialNumber));
    return serialNumber;
  } catch (error) {
    logErrorMessage('An error occured while getting the device serial number', { error });
    return null;
  }
}
