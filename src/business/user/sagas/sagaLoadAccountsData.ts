import { all, type CallEffect, call, put, select } from 'redux-saga/effects';
import {
  EnumAccountSource,
  EnumAccountStatuses,
  EnumReadyStatus,
} from '@/business/bank/accounts/accountsConstants';
import { selectAccounts } from '@/business/bank/accounts/accountsSelectors';
import { setAccountsReady } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { fetchBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesActions';
import { sagaFetchBeneficiaries } from '@/business/bank/beneficiaries/sagas/sagaFetchBeneficiaries';
import { fetchCards } from '@/business/bank/cards/cardsActions';
import { sagaFetchCards } from '@/business/bank/cards/sagas/sagaFetchCards';
import { sagaFetchTransactions } from '@/business/bank/transactions/sagas/sagaFetchTransactions';
import { fetchTransactions } from '@/business/bank/transactions/transactionsActions';
import { attempt } from '@/core/sagas/attempt';

/**
 * The tabs are ready with the own account. Another bank may take half a minute: its transactions are only asked for, and
 * their list has placeholders of its own.
 */
export function* sagaLoadAccountsData() {
  const accounts: BankAccount[] = yield select(selectAccounts);
  const loads: CallEffect[] = [];
  for (const { id: accountId, status, source } of accounts) {
    const isOwn = source === EnumAccountSource.internal;
    const action = fetchTransactions({ accountId });
    if (isOwn) {
      loads.push(call(sagaFetchBeneficiaries, fetchBeneficiaries({ accountId })));
      loads.push(call(sagaFetchCards, fetchCards({ accountId })));
    }
    if (status === EnumAccountStatuses.DISCONNECTED) continue;
    if (isOwn) loads.push(call(sagaFetchTransactions, action));
    else yield put(action);
  }
  const outcomes: boolean[] = yield all(loads.map((load) => call(attempt, load)));
  yield put(setAccountsReady(outcomes.every(Boolean) ? EnumReadyStatus.READY : EnumReadyStatus.ERROR));
}
