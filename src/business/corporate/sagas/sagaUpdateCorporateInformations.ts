import { call, put } from 'redux-saga/effects';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import type { updateCorporateInformations } from '@/business/corporate/corporateActions';
import { setCorporate } from '@/business/corporate/corporateSlice';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { sagaLoadDocumentsData } from '@/business/invoice/sagas/sagaLoadDocumentsData';
import { withAlert } from '@/core/sagas/withAlert';

/** Tells the back end which company of the register it is; only then are there invoices to load. */
export const sagaUpdateCorporateInformations = withAlert(function* ({
  payload,
}: ReturnType<typeof updateCorporateInformations>) {
  const corporate: Corporate = yield call(CorporateApi.patchCorporateInformations, payload);
  yield put(setCorporate({ corporate }));
  yield call(sagaLoadDocumentsData);
  return corporate;
});
