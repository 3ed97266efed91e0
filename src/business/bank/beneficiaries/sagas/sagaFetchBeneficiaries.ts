import { call, put } from 'redux-saga/effects';
import type { fetchBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesActions';
import { beneficiariesApi } from '@/business/bank/beneficiaries/beneficiariesApi';
import { addBeneficiaries } from '@/business/bank/beneficiaries/beneficiariesSlice';
import type { Beneficiary } from '@/business/bank/beneficiaries/beneficiariesTypes';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { getErrorText } from '@/core/errors/getErrorText';

/** Never fails: the loads after sign-in, which call it directly, go on without the beneficiaries. */
export function* sagaFetchBeneficiaries({ payload }: ReturnType<typeof fetchBeneficiaries>) {
  try {
    const beneficiaries: Beneficiary[] = yield call(beneficiariesApi.getBeneficiaries, payload.accountId);
    yield put(addBeneficiaries(beneficiaries));
  } catch (error) {
    const title = getErrorText(error, 'errors.front.load_data_failed');
    yield put(setAlertMessage({ title, type: EnumTypeAlert.Error }));
  }
}
