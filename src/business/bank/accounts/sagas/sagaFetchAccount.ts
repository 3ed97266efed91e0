import { call, put } from 'redux-saga/effects';
import type { fetchAccount } from '@/business/bank/accounts/accountsActions';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
import { setAccount, setAccountStatus } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { CustomError } from '@/core/errors/CustomError';
import { logUnlessReported } from '@/core/errors/logging';
import { readAfterOrders } from '@/core/sagas/giveOrder';

export function* sagaFetchAccount({ payload: { accountId } }: ReturnType<typeof fetchAccount>) {
  try {
    if (!accountId) throw new Error('Invalid account id');
    const load = call(accountsApi.getAccount, accountId);
    const account: BankAccount = yield* readAfterOrders('accounts', load);
    yield put(setAccount(account));
  } catch (error) {
    yield put(setAccountStatus({ id: accountId, status: EnumAccountStatuses.ZELTO_ERROR }));
    logUnlessReported(error);
    throw new CustomError({ message: `Error on Fetch Account : ${error}`, log: false });
  }
}
