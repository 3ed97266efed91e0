import { put, select } from 'redux-saga/effects';
import {
  EnumAccountSource,
  EnumAccountStatuses,
  EnumReadyStatus,
} from '@/business/bank/accounts/accountsConstants';
import { selectAccounts } from '@/business/bank/accounts/accountsSelectors';
import { setAccountsReady } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { fetchBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesActions';
import { fetchCards } from '@/business/bank/cards/cardsActions';
import { fetchTransactions } from '@/business/bank/transactions/transactionsActions';

/**
 * Asks for all that belongs to the accounts, and waits for none of it: each screen has placeholders of its own, and
 * whoever has lost their card must get to it while something else hangs.
 */
export function* sagaLoadAccountsData() {
  const accounts: BankAccount[] = yield select(selectAccounts);
  for (const { id: accountId, status, source } of accounts) {
    if (source === EnumAccountSource.internal) {
      yield put(fetchCards({ accountId }));
      yield put(fetchBeneficiaries({ accountId }));
    }
    if (status !== EnumAccountStatuses.DISCONNECTED) yield put(fetchTransactions({ accountId }));
  }
  yield put(setAccountsReady(EnumReadyStatus.READY));
}
