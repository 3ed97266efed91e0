/*
 * Creates a beneficiary at the bank and sorts the reply into two cases: a beneficiary, recognised
 * by its `iban`, or a request for approval with a `scaAction`. Both cases update the receiver of
 * the transfer and return the reply to the caller. A failure becomes an alert and is thrown again.
 */
import { electronicFormatIBAN } from 'ibantools';
import { call, put, select } from 'redux-saga/effects';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { requireInternalAccount } from '@/business/bank/accounts/requireInternalAccount';
import {
  type createBeneficiary,
  fetchBeneficiaries,
} from '@/business/bank/beneficiaries/beneficiariesActions';
import { beneficiariesApi } from '@/business/bank/beneficiaries/beneficiariesApi';
import { selectBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesSelectors';
import type { AwaitingApproval, Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { sagaFetchBeneficiaries } from '@/business/bank/beneficiaries/sagas/sagaFetchBeneficiaries';
import { sagaClearScaMessages } from '@/business/bank/transfers/sagas/sagaClearScaMessages';
import { setReceiver } from '@/business/bank/transfers/transferPageSlice';
import { selectReceiver } from '@/business/bank/transfers/transfersSelectors';
import type { Receiver } from '@/business/bank/transfers/transfersTypes';
import { alertOf } from '@/core/alerts/alertOf';
import { handleError } from '@/core/errors/handleError';
import { attempt } from '@/core/sagas/attempt';
import { findNew, giveOrder } from '@/core/sagas/giveOrder';

export function* sagaCreateBeneficiary({ payload }: ReturnType<typeof createBeneficiary>) {
  try {
    const { id: accountId }: BankAccount = yield select(requireInternalAccount);
    // Read before the order goes out, because the lookup below searches a fresh list for what
    // isn't in this one. Read later, it could already contain the new beneficiary.
    const known: Beneficiary[] = yield select(selectBeneficiaries);
    const iban = electronicFormatIBAN(payload.iban);
    // The key uses the electronic form, so `be68 5390 0754 7034` and `BE68539007547034` give the
    // same key, while the payload is sent as it was typed.
    const reply = yield* giveOrder<Beneficiary | AwaitingApproval>(
      `beneficiaries/new/${iban}`,
      call(beneficiariesApi.postBeneficiaryV2, accountId, payload),
      async () => {
        const beneficiaries = await beneficiariesApi.getBeneficiaries(accountId);
        return findNew(beneficiaries, known, (each) => electronicFormatIBAN(each.iban) === iban);
      },
    );
    if ('iban' in reply) {
      yield call(attempt, call(sagaFetchBeneficiaries, fetchBeneficiaries({ accountId })));
      yield put(setReceiver(reply));
      yield call(sagaClearScaMessages);
    } else {
      // The receiver stays and gains the id of the action. If there is none, spreading `null` adds
      // nothing and just `actionId` is stored.
      const receiver: Receiver | null = yield select(selectReceiver);
      yield put(setReceiver({ ...receiver, actionId: reply.scaAction.id }));
    }
    return reply;
  } catch (error) {
    // A refusal goes to the form, which tells the user itself.
    handleError(error, ['creditor.lastName', 'creditorAccount.iban', 'creditorAgent.bic']);
    yield put(alertOf(error, 'errors.front.add_beneficiary_failed'));
    // Without this the saga would end normally and its caller would take the failure for a
    // success.
    throw error;
  }
}
