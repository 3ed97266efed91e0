import { call, select } from 'redux-saga/effects';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { requireInternalAccount } from '@/business/bank/accounts/requireInternalAccount';
import { withAlert } from '@/core/sagas/withAlert';

/** Always the own account's, as its screens also open while another one is active. */
export const sagaExportAccountDetails = withAlert(function* () {
  const { id }: BankAccount = yield select(requireInternalAccount);
  yield call(accountsApi.exportAccountDetails, { accountId: id });
});
