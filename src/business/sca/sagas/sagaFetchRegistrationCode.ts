/*
 * Asks the back end for the code under which the named phone may register and returns it, with the
 * domain's generic error text for failures.
 */
import { call } from 'redux-saga/effects';
import { ScaApi } from '@/business/sca/ScaApi';
import { SCA_FAILED } from '@/business/sca/sagas/scaFailed';
import type { fetchRegistrationCode } from '@/business/sca/scaActions';
import { withAlert } from '@/core/sagas/withAlert';

export const sagaFetchRegistrationCode = withAlert(function* ({
  payload,
}: ReturnType<typeof fetchRegistrationCode>) {
  const code: string = yield call(ScaApi.postCreateRegistrationCode, payload.deviceName);
  return code;
}, SCA_FAILED);
