import { call, put } from 'redux-saga/effects';
import type { deleteAccount } from '@/business/bank/accounts/accountsActions';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { removeAccount } from '@/business/bank/accounts/accountsSlice';
import { removeTransactions } from '@/business/bank/transactions/transactionsSlice';
import { findGone, giveOrder } from '@/core/sagas/giveOrder';
import { withAlert } from '@/core/sagas/withAlert';

export const sagaDeleteAccount = withAlert(
  function* ({ payload }: ReturnType<typeof deleteAccount>) {
    const { accountId } = payload;
    yield* giveOrder(
      `accounts/${accountId}/deletion`,
      call(accountsApi.deleteAccount, payload),
      findGone(accountsApi.getAccounts, accountId),
    );
    yield put(removeAccount(payload));
    yield put(removeTransactions(payload));
  },
  { fallbackText: 'errors.front.unknown_error' },
);
