/*
 * Posts a new account as an order under the fixed key `accounts/new` and returns the result of
 * `giveOrder`, with `withAlert` around the whole run.
 */
import { call } from 'redux-saga/effects';
import type { createAccount } from '@/business/bank/accounts/accountsActions';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { giveOrder } from '@/core/sagas/giveOrder';
import { giveError, withAlert } from '@/core/sagas/withAlert';

export const sagaCreateAccount = withAlert(
  function* ({ payload }: ReturnType<typeof createAccount>) {
    return yield* giveOrder('accounts/new', call(accountsApi.postAccount, payload));
  },
  { fallbackText: 'errors.front.unknown_error', gives: giveError },
);
