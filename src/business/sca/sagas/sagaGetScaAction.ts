import { call } from 'redux-saga/effects';
import { ScaApi } from '@/business/sca/ScaApi';
import type { getScaAction } from '@/business/sca/scaActions';
import type { ScaAction } from '@/business/sca/scaTypes';

/** Says nothing of a failure: whoever asks will ask again. */
export function* sagaGetScaAction({ payload }: ReturnType<typeof getScaAction>) {
  const action: ScaAction = yield call(ScaApi.getScaAction, payload.actionId);
  return action;
}
