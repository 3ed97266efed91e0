import { call, put } from 'redux-saga/effects';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import type { updateCorporateInformations } from '@/business/corporate/corporateActions';
import { setCorporate } from '@/business/corporate/corporateSlice';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { withAlert } from '@/core/sagas/withAlert';

/** Tells the back end which company of the register it is. Its invoices load once the user is let in. */
export const sagaUpdateCorporateInformations = withAlert(function* ({
  payload,
}: ReturnType<typeof updateCorporateInformations>) {
  const corporate: Corporate = yield call(CorporateApi.patchCorporateInformations, payload);
  yield put(setCorporate({ corporate }));
  return corporate;
});
