/*
 * Has the bank delete one beneficiary of the internal account, together with a check that looks
 * for the same id in a freshly loaded list. A failure passes through `handleError` and is thrown
 * again, so the caller learns of it.
 */
import { call, put, select } from 'redux-saga/effects';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { requireInternalAccount } from '@/business/bank/accounts/requireInternalAccount';
import type { deleteBeneficiary } from '@/business/bank/beneficiaries/beneficiariesActions';
import { beneficiariesApi } from '@/business/bank/beneficiaries/beneficiariesApi';
import { resetBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesSlice';
import { handleError } from '@/core/errors/handleError';
import { findGone, giveOrder } from '@/core/sagas/giveOrder';

/** Empties the list, since a load never removes anybody from it; the next one fills it again. */
export function* sagaDeleteBeneficiary({ payload }: ReturnType<typeof deleteBeneficiary>) {
  try {
    const { id: accountId }: BankAccount = yield select(requireInternalAccount);
    yield* giveOrder(
      `beneficiaries/${payload.beneficiaryId}/deletion`,
      call(beneficiariesApi.deleteBeneficiary, { accountId, ...payload }),
      findGone(() => beneficiariesApi.getBeneficiaries(accountId), payload.beneficiaryId),
    );
    // Comes after the order, so a deletion that throws leaves the stored list as it was.
    yield put(resetBeneficiaries());
  } catch (error) {
    handleError(error, ['creditor.lastName']);
    throw error;
  }
}
