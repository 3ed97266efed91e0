import { call, put, select } from 'redux-saga/effects';
import { accountsApi } from '@/business/bank/accounts/accountsApi';
import { isInternal } from '@/business/bank/accounts/accountsSelectors';
import { setAccount } from '@/business/bank/accounts/accountsSlice';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { sagaFetchAccounts } from '@/business/bank/accounts/sagas/sagaFetchAccounts';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import { selectDeliveryAddress, selectPinCode } from '@/business/corporate/corporateSelectors';
import { setCardPin, setCorporate } from '@/business/corporate/corporateSlice';
import type { Corporate, DeliveryAddress } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { takeEarlierOrder } from '@/business/corporate/sagas/takeEarlierOrder';
import { alertOf } from '@/core/alerts/alertOf';
import { MissingZeltoAccountError } from '@/core/errors/MissingZeltoAccountError';

const isCardOrdered = (accounts: BankAccount[]) => !!accounts.find(isInternal)?.isCardPreordered;

/** The card is ordered by saving the account with a new PIN, which is kept until that has succeeded. */
export function* sagaRequestNewCard() {
  const { id }: Corporate = yield select(requireCorporate, 'sagaRequestNewCard');
  const known: BankAccount[] = yield call(accountsApi.getAccounts);
  const account = known.find(isInternal);
  if (!account) throw new MissingZeltoAccountError();
  if (isCardOrdered(known)) return (yield call(takeEarlierOrder, known)) as BankAccount[];

  const deliveryAddress: DeliveryAddress | null = yield select(selectDeliveryAddress);
  const pinCode: string | null = yield select(selectPinCode);
  const changes = { deliveryAddress: deliveryAddress ?? undefined };
  const corporate: Corporate = yield call(CorporateApi.patchCorporate, changes, id);
  yield put(setCorporate({ corporate }));

  let failure: unknown;
  try {
    const saved: BankAccount = yield call(accountsApi.patchAccount, {
      ...account,
      pinCode: pinCode ?? undefined,
    });
    yield put(setAccount(saved));
  } catch (error) {
    failure = error;
  }
  const accounts: BankAccount[] = yield call(sagaFetchAccounts);
  // Without an answer the order may have been carried out all the same.
  if (failure && !isCardOrdered(accounts)) {
    yield put(alertOf(failure, 'errors.front.unknown_error'));
    throw failure;
  }
  yield put(setCardPin(null));
  return accounts;
}
