import { put, select } from 'redux-saga/effects';
import type { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
import { isWaitingForBank, selectAccountById } from '@/business/bank/accounts/accountsSelectors';
import { setAccountStatus } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';

/** Tells that a load of the account has failed. One that waits for its bank is looked at again soon anyway. */
export function* markUnreachable(id: string, status: EnumAccountStatuses) {
  const account: BankAccount | undefined = yield select(selectAccountById(id));
  if (account && !isWaitingForBank(account)) yield put(setAccountStatus({ id, status }));
}
