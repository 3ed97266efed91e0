import { put, select } from 'redux-saga/effects';
import { setAccounts } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { setCardPin, setDeliveryAddress } from '@/business/corporate/corporateSlice';
import type { Corporate } from '@/business/corporate/corporateTypes';

/**
 * An order whose answer got lost turns out to have been carried out: its PIN and address count, not those that the user
 * has given since.
 */
export function* takeEarlierOrder(accounts: BankAccount[]) {
  const corporate: Corporate | null = yield select(selectCorporate);
  if (corporate?.deliveryAddress) yield put(setDeliveryAddress(corporate.deliveryAddress));
  yield put(setAccounts(accounts));
  yield put(setCardPin(null));
  return accounts;
}
