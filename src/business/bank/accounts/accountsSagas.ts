/*
 * Connects the account actions with the sagas that carry them out, under a single root saga. Most
 * are watched with the defaults of `watch`; only updates of an account ask for an order of their
 * own, because a later one must win over an earlier one. The export of the IBAN document is
 * watched in accountDetailsSagas instead.
 */
import { all } from 'redux-saga/effects';
import {
  createAccount,
  deleteAccount,
  fetchAccount,
  fetchAccountLimits,
  fetchAccounts,
  fetchTransactionsExchangeRates,
  setActiveAccount,
  updateAccount,
  updateChequeTermsOfUse,
} from '@/business/bank/accounts/accountsActions';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { sagaCreateAccount } from '@/business/bank/accounts/sagas/sagaCreateAccount';
import { sagaDeleteAccount } from '@/business/bank/accounts/sagas/sagaDeleteAccount';
import { sagaFetchAccount } from '@/business/bank/accounts/sagas/sagaFetchAccount';
import { sagaFetchAccountLimits } from '@/business/bank/accounts/sagas/sagaFetchAccountLimits';
import { sagaFetchAccounts } from '@/business/bank/accounts/sagas/sagaFetchAccounts';
import { sagaSetActiveAccount } from '@/business/bank/accounts/sagas/sagaSetActiveAccount';
import { sagaUpdateAccount } from '@/business/bank/accounts/sagas/sagaUpdateAccount';
import { sagaUpdateChequeTermsOfUse } from '@/business/bank/accounts/sagas/sagaUpdateChequeTermsOfUse';
import { watch } from '@/core/sagas/watch';

/**
 * Changes no state: the rate in the returned promise is the whole result.
 */
const sagaFetchTransactionsExchangeRates = ({ payload }: ReturnType<typeof fetchTransactionsExchangeRates>) =>
  accountsApi.getTransactionsExchangeRates(payload);

export function* accountsSagas() {
  yield all([
    watch(fetchAccount.type, sagaFetchAccount),
    watch(fetchAccounts.type, sagaFetchAccounts),
    watch(createAccount.type, sagaCreateAccount),
    watch(deleteAccount.type, sagaDeleteAccount),
    watch(updateAccount.type, sagaUpdateAccount, {
      order: 'queue',
      // Updates queue up by account id. Two names given to one account reach the bank in the order
      // they were chosen, while another account needn't wait for them.
      recordOf: ({ payload }: ReturnType<typeof updateAccount>) => payload.id,
    }),
    watch(updateChequeTermsOfUse.type, sagaUpdateChequeTermsOfUse),
    watch(fetchTransactionsExchangeRates.type, sagaFetchTransactionsExchangeRates),
    watch(setActiveAccount.type, sagaSetActiveAccount),
    watch(fetchAccountLimits.type, sagaFetchAccountLimits),
  ]);
}
