import { call, put, select } from 'redux-saga/effects';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { requireInternalAccount } from '@/business/bank/accounts/requireInternalAccount';
import type { refreshMandates } from '@/business/bank/mandates/mandatesActions';
import { mandatesApi } from '@/business/bank/mandates/mandatesApi';
import { setFetchingMandates, setMandates } from '@/business/bank/mandates/mandatesSlice';
import type { Mandate } from '@/business/bank/mandates/mandatesTypes';
import { readAfterOrders } from '@/core/sagas/giveOrder';
import { readUntilDone } from '@/core/sagas/readUntilDone';
import { withAlert } from '@/core/sagas/withAlert';

function* loadMandates(accountId: string) {
  const load = call(mandatesApi.getMandates, { accountId });
  const mandates: Mandate[] = yield* readAfterOrders('mandates', load);
  yield put(setMandates(mandates));
}

export function* sagaRefreshMandates({ payload: { accountId } }: ReturnType<typeof refreshMandates>) {
  yield readUntilDone(loadMandates, accountId);
}

export const sagaFetchMandates = withAlert(function* () {
  try {
    yield put(setFetchingMandates(true));
    const { id }: BankAccount = yield select(requireInternalAccount);
    yield call(loadMandates, id);
  } finally {
    yield put(setFetchingMandates(false));
  }
});
