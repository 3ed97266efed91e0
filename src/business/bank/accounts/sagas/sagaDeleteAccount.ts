/*
 * Orders the deletion of one account under a key that holds its id, and hands that id to
 * `forgetAccount` afterwards.
 */
import { call } from 'redux-saga/effects';
import type { deleteAccount } from '@/business/bank/accounts/accountsActions';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { forgetAccount } from '@/business/bank/accounts/sagas/forgetAccount';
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
    // Comes after the order: if `giveOrder` throws, this line isn't reached and the account isn't
    // forgotten.
    yield call(forgetAccount, accountId);
  },
  { fallbackText: 'errors.front.unknown_error' },
);
