import { call } from 'redux-saga/effects';
import { ScaApi } from '@/business/sca/ScaApi';
import type { getScaAction } from '@/business/sca/scaActions';
import type { ScaAction } from '@/business/sca/scaTypes';

/** Whoever asks does so again and again, and tells the user when that leads nowhere. */
export function* sagaGetScaAction({ payload }: ReturnType<typeof getScaAction>) {
  const action: ScaAction = yield call(ScaApi.getScaAction, payload.actionId);
  return action;
}
