/*
 * Asks for the limits of the account named in the payload and stores the answer. If the call
 * throws, nothing is put into the store and the error goes to `withAlert`.
 */
import { call, put } from 'redux-saga/effects';
import type { fetchAccountLimits } from '@/business/bank/accounts/accountsActions';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { setAccountLimit } from '@/business/bank/accounts/accountsSlice';
import type { AccountLimit } from '@/business/bank/accounts/accountsTypes';
import { withAlert } from '@/core/sagas/withAlert';

export const sagaFetchAccountLimits = withAlert(function* ({
  payload,
}: ReturnType<typeof fetchAccountLimits>) {
  const limits: AccountLimit[] = yield call(accountsApi.getAccountLimits, payload.accountId);
  yield put(setAccountLimit(limits));
});
