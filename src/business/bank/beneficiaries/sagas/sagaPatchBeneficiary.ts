/*
 * Sends a change of a beneficiary to the bank and then updates the receiver of the transfer with
 * the result. A failure leaves the receiver alone and is thrown again after `handleError`.
 */
import { call, put, select } from 'redux-saga/effects';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { requireInternalAccount } from '@/business/bank/accounts/requireInternalAccount';
import type { patchBeneficiary } from '@/business/bank/beneficiaries/beneficiariesActions';
import { beneficiariesApi } from '@/business/bank/beneficiaries/beneficiariesApi';
import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { setReceiver } from '@/business/bank/transfers/transferPageSlice';
import { selectReceiver } from '@/business/bank/transfers/transfersSelectors';
import type { Receiver } from '@/business/bank/transfers/transfersTypes';
import { handleError } from '@/core/errors/handleError';
import { giveOrder } from '@/core/sagas/giveOrder';

/** Changes the receiver only: the list gets the new name with its next load. */
export function* sagaPatchBeneficiary({ payload }: ReturnType<typeof patchBeneficiary>) {
  try {
    const { id: accountId }: BankAccount = yield select(requireInternalAccount);
    const order = call(beneficiariesApi.patchBeneficiary, { accountId, ...payload });
    const stored: Beneficiary | null = yield* giveOrder(`beneficiaries/${payload.beneficiaryId}`, order);
    // Selected after the order has ended, so a receiver that changed during the wait is the one
    // that gets completed.
    const held: Receiver | null = yield select(selectReceiver);
    // A `null` reply falls back to the held receiver: `{ iban, nameAccount: 'A' }` with a payload
    // name of `B` becomes `{ iban, nameAccount: 'B' }`. The name must follow the spread, or the
    // old one would win.
    yield put(setReceiver(stored ?? { ...held, nameAccount: payload.nameAccount }));
  } catch (error) {
    handleError(error, ['creditor.lastName']);
    throw error;
  }
}
