import { call, put, select } from 'redux-saga/effects';
import { updateAccount } from '@/business/bank/accounts/accountsActions';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { requireInternalAccount } from '@/business/bank/accounts/requireInternalAccount';
import { sagaFetchAccounts } from '@/business/bank/accounts/sagas/sagaFetchAccounts';
import { sagaUpdateAccount } from '@/business/bank/accounts/sagas/sagaUpdateAccount';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import { selectDeliveryAddress, selectPinCode } from '@/business/corporate/corporateSelectors';
import { setCardPin, setCorporate } from '@/business/corporate/corporateSlice';
import type { Corporate, DeliveryAddress } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { CustomError } from '@/core/errors/CustomError';

/** The card is ordered by saving the account with a new PIN, which is kept until that has succeeded. */
export function* sagaRequestNewCard() {
  const { id }: Corporate = yield select(requireCorporate, 'sagaRequestNewCard');
  const account: BankAccount = yield select(requireInternalAccount);
  const deliveryAddress: DeliveryAddress | null = yield select(selectDeliveryAddress);
  const pinCode: string | null = yield select(selectPinCode);

  const changes = { deliveryAddress: deliveryAddress ?? undefined };
  const corporate: Corporate = yield call(CorporateApi.patchCorporate, changes, id);
  yield put(setCorporate({ corporate }));

  const order = updateAccount({ ...account, pinCode: pinCode ?? undefined });
  const saved: BankAccount | undefined = yield call(sagaUpdateAccount, order);
  if (!saved) throw new CustomError({ overrideName: 'sagaRequestNewCard: the account was not saved' });
  const accounts: BankAccount[] = yield call(sagaFetchAccounts);
  yield put(setCardPin(null));
  return accounts;
}
