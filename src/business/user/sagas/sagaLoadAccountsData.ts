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

function loadsOf({ id: accountId, status, source }: BankAccount): CallEffect[] {
  const loads: CallEffect[] = [];
  // Called, not dispatched: of several accounts, a watcher would keep the last one only.
  if (status !== EnumAccountStatuses.DISCONNECTED) {
    loads.push(call(sagaFetchTransactions, fetchTransactions({ accountId })));
  }
  if (source === EnumAccountSource.internal) {
    loads.push(call(sagaFetchBeneficiaries, fetchBeneficiaries({ accountId })));
    loads.push(call(sagaFetchCards, fetchCards({ accountId })));
  }
  return loads;
}

export function* sagaLoadAccountsData() {
  const accounts: BankAccount[] = yield select(selectAccounts);
  const outcomes: boolean[] = yield all(accounts.flatMap(loadsOf).map((load) => call(attempt, load)));
  yield put(setAccountsReady(outcomes.every(Boolean) ? EnumReadyStatus.READY : EnumReadyStatus.ERROR));
}
