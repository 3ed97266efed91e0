import { call } from 'redux-saga/effects';
import { ScaApi } from '@/business/sca/ScaApi';
import { reportScaFailure } from '@/business/sca/sagas/reportScaFailure';
import type { fetchRegistrationCode } from '@/business/sca/scaActions';

export function* sagaFetchRegistrationCode({ payload }: ReturnType<typeof fetchRegistrationCode>) {
  try {
    const code: string = yield call(ScaApi.postCreateRegistrationCode, payload.deviceName);
    return code;
  } catch (error) {
    yield* reportScaFailure('An error occured during enrollment', error);
    throw error;
  }
}
