import { put } from 'redux-saga/effects';
import { updateAccount, type updateChequeTermsOfUse } from '@/business/bank/accounts/accountsActions';

const ACCEPTED = { isAccepted: true };

export function* sagaUpdateChequeTermsOfUse({ payload }: ReturnType<typeof updateChequeTermsOfUse>) {
  // `termsOfUse` stands after the spread, so it replaces one that the payload may bring.
  yield put(updateAccount({ ...payload, termsOfUse: { zelto: ACCEPTED, lemonway: ACCEPTED } }));
}
