import { call } from 'redux-saga/effects';
import { ScaApi } from '@/business/sca/ScaApi';
import { SCA_FAILED } from '@/business/sca/sagas/scaFailed';
import type { getScaAction } from '@/business/sca/scaActions';
import type { ScaAction } from '@/business/sca/scaTypes';
import { withAlert } from '@/core/sagas/withAlert';

export const sagaGetScaAction = withAlert(function* ({ payload }: ReturnType<typeof getScaAction>) {
  const action: ScaAction = yield call(ScaApi.getScaAction, payload.actionId);
  return action;
}, SCA_FAILED);
