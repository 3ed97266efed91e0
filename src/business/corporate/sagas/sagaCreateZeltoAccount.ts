import { call, put, select } from 'redux-saga/effects';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { EnumCreateAccountSource } from '@/business/bank/accounts/accountsConstants';
import { isInternal } from '@/business/bank/accounts/accountsSelectors';
import { setAccounts } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import {
  selectCorporateOfferId,
  selectDeliveryAddress,
  selectPinCode,
} from '@/business/corporate/corporateSelectors';
import { setCardPin, setCorporate } from '@/business/corporate/corporateSlice';
import type { Corporate, DeliveryAddress } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { sagaFetchCorporateOffer } from '@/business/corporate/sagas/sagaFetchCorporateOffer';
import { takeEarlierOrder } from '@/business/corporate/sagas/takeEarlierOrder';

/** What succeeded before a failure stays; the PIN is kept until all has, so that the user may try again. */
export function* sagaCreateZeltoAccount() {
  const { id }: Corporate = yield select(requireCorporate, 'sagaCreateZeltoAccount');
  const known: BankAccount[] = yield call(accountsApi.getAccounts);
  if (known.some(isInternal)) return (yield call(takeEarlierOrder, known)) as BankAccount[];

  const deliveryAddress: DeliveryAddress | null = yield select(selectDeliveryAddress);
  const offerId: string | undefined = yield select(selectCorporateOfferId);
  const pinCode: string | null = yield select(selectPinCode);

  const changes = { deliveryAddress: deliveryAddress ?? undefined, offerId };
  const corporate: Corporate = yield call(CorporateApi.patchCorporate, changes, id);
  yield put(setCorporate({ corporate }));
  yield call(sagaFetchCorporateOffer);

  const source = EnumCreateAccountSource.bankable;
  yield call(accountsApi.postAccount, { source, pinCode: pinCode ?? undefined });
  const accounts: BankAccount[] = yield call(accountsApi.getAccounts);
  yield put(setAccounts(accounts));
  yield put(setCardPin(null));
  return accounts;
}
