import { call, put } from 'redux-saga/effects';
import type { fetchBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesActions';
import { beneficiariesApi } from '@/business/bank/beneficiaries/beneficiariesApi';
import { addBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesSlice';
import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { withAlert } from '@/core/sagas/withAlert';

export const sagaFetchBeneficiaries = withAlert(function* ({
  payload,
}: ReturnType<typeof fetchBeneficiaries>) {
  const beneficiaries: Beneficiary[] = yield call(beneficiariesApi.getBeneficiaries, payload.accountId);
  yield put(addBeneficiaries(beneficiaries));
});
