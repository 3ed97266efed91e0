/*
 * Loads the beneficiaries of an account and adds them to the store. `call` merely describes the
 * request; `readAfterOrders` gets it with the key `beneficiaries`, which is also the first segment
 * of the keys under which beneficiaries are created, changed and deleted.
 */
import { call, put } from 'redux-saga/effects';
import type { fetchBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesActions';
import { beneficiariesApi } from '@/business/bank/beneficiaries/beneficiariesApi';
import { addBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesSlice';
import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { readAfterOrders } from '@/core/sagas/giveOrder';
import { withAlert } from '@/core/sagas/withAlert';

export const sagaFetchBeneficiaries = withAlert(function* ({
  payload,
}: ReturnType<typeof fetchBeneficiaries>) {
  const load = call(beneficiariesApi.getBeneficiaries, payload.accountId);
  const beneficiaries: Beneficiary[] = yield* readAfterOrders('beneficiaries', load);
  yield put(addBeneficiaries(beneficiaries));
});
