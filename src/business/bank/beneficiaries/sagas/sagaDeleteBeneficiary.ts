import { call, put, select } from 'redux-saga/effects';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { requireInternalAccount } from '@/business/bank/accounts/requireInternalAccount';
import type { deleteBeneficiary } from '@/business/bank/beneficiaries/beneficiariesActions';
import { beneficiariesApi } from '@/business/bank/beneficiaries/beneficiariesApi';
import { resetBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesSlice';
import { handleError } from '@/core/errors/handleError';
import { ApiError } from '@/core/requests/ApiError';

/** A former attempt had succeeded, though its reply was lost. */
const isGone = (error: unknown) => error instanceof ApiError && error.is404();

/** Empties the list, since a load never removes anybody from it; the next one fills it again. */
export function* sagaDeleteBeneficiary({ payload }: ReturnType<typeof deleteBeneficiary>) {
  try {
    const { id: accountId }: BankAccount = yield select(requireInternalAccount);
    try {
      yield call(beneficiariesApi.deleteBeneficiary, { accountId, ...payload });
    } catch (error) {
      if (!isGone(error)) throw error;
    }
    yield put(resetBeneficiaries());
  } catch (error) {
    handleError(error, ['creditor.lastName']);
    throw error;
  }
}
