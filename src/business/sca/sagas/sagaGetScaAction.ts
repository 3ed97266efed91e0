import { call } from 'redux-saga/effects';
import { ScaApi } from '@/business/sca/ScaApi';
import { reportScaFailure } from '@/business/sca/sagas/reportScaFailure';
import type { getScaAction } from '@/business/sca/scaActions';
import type { ScaAction } from '@/business/sca/scaTypes';

export function* sagaGetScaAction({ payload }: ReturnType<typeof getScaAction>) {
  try {
    const action: ScaAction = yield call(ScaApi.getScaAction, payload.actionId);
    return action;
  } catch (error) {
    yield* reportScaFailure('An error occured during get sca action', error);
    throw error;
  }
}
