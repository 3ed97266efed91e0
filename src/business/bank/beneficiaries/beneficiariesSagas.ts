/*
 * Ties the beneficiary actions to the sagas that carry them out. `beneficiariesSagas` puts one
 * watcher beside the other, and each gets the `type` of an action and its handler. The check of an
 * IBAN is a single call to the API, so its handler stands right here.
 */
import { all } from 'redux-saga/effects';
import {
  createBeneficiary,
  deleteBeneficiary,
  fetchBeneficiaries,
  fetchIbanValidation,
  patchBeneficiary,
} from '@/business/bank/beneficiaries/beneficiariesActions';
import { beneficiariesApi } from '@/business/bank/beneficiaries/beneficiariesApi';
import { sagaCreateBeneficiary } from '@/business/bank/beneficiaries/sagas/sagaCreateBeneficiary';
import { sagaDeleteBeneficiary } from '@/business/bank/beneficiaries/sagas/sagaDeleteBeneficiary';
import { sagaFetchBeneficiaries } from '@/business/bank/beneficiaries/sagas/sagaFetchBeneficiaries';
import { sagaPatchBeneficiary } from '@/business/bank/beneficiaries/sagas/sagaPatchBeneficiary';
import { watch } from '@/core/sagas/watch';

/**
 * Stores nothing: what the call gives is simply returned to `watch`.
 */
const sagaFetchIbanValidation = ({ payload }: ReturnType<typeof fetchIbanValidation>) =>
  beneficiariesApi.getIbanValidation(payload.iban);

export function* beneficiariesSagas() {
  // The watchers share one `all`, so an error that escapes from one of them ends the others too.
  yield all([
    // The sign-in asks for those of each own account.
    watch(fetchBeneficiaries.type, sagaFetchBeneficiaries, { recordOf: ({ payload }) => payload.accountId }),
    watch(createBeneficiary.type, sagaCreateBeneficiary),
    watch(fetchIbanValidation.type, sagaFetchIbanValidation),
    watch(patchBeneficiary.type, sagaPatchBeneficiary),
    watch(deleteBeneficiary.type, sagaDeleteBeneficiary),
  ]);
}
