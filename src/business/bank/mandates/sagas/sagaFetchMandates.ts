import { call, put, select } from 'redux-saga/effects';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { requireInternalAccount } from '@/business/bank/accounts/requireInternalAccount';
import { mandatesApi } from '@/business/bank/mandates/mandatesApi';
import { setFetchingMandates, setMandates } from '@/business/bank/mandates/mandatesSlice';
import type { Mandate } from '@/business/bank/mandates/mandatesTypes';
import { readAfterOrders } from '@/core/sagas/giveOrder';
import { withAlert } from '@/core/sagas/withAlert';

export const sagaFetchMandates = withAlert(function* () {
  try {
    yield put(setFetchingMandates(true));
    const { id: accountId }: BankAccount = yield select(requireInternalAccount);
    const mandates: Mandate[] = yield* readAfterOrders(
      'mandates',
      call(mandatesApi.getMandates, { accountId }),
    );
    yield put(setMandates(mandates));
  } finally {
    yield put(setFetchingMandates(false));
  }
});
