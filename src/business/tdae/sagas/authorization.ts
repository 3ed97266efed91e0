import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { showFailure } from '@/business/tdae/sagas/alerts';
import { sagaFetchCorporateRecords } from '@/business/tdae/sagas/sagaFetchCorporateRecords';
import { setTdaeInformation } from '@/business/tdae/tdaeSlice';
import type { TdaeCorporateInfo, TdaeMandateResult, TdaeVerifyResult } from '@/business/tdae/tdaeTypes';

export function* sagaFetchCorporateTdaeVerifyInfo(): SagaIterator<TdaeVerifyResult> {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaRequestTdaeVerify');
  try {
    return yield call(ServicesApi.apiFetchCorporateTdaeVerifyInfo, corporateId);
  } catch (error) {
    yield showFailure(error, {
      title: 'screens.services.urssaf.errors.api.verify.title',
      message: 'screens.services.urssaf.errors.api.verify.message',
    });
    return error as Error;
  }
}

export function* sagaPostTdaeMandate(): SagaIterator<TdaeMandateResult> {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaPostTdaeMandate');
  try {
    const information: TdaeCorporateInfo = yield call(ServicesApi.apiPostTdaeMandate, corporateId);
    yield put(setTdaeInformation(information));
    // Tells of its own failure: the authorisation stands without the records.
    yield call(sagaFetchCorporateRecords);
    return information;
  } catch (error) {
    yield showFailure(error, {
      title: 'screens.services.urssaf.errors.api.createTdaeMandate.title',
      message: 'screens.services.urssaf.errors.api.createTdaeMandate.message',
    });
    return error as Error;
  }
}

export function* sagaDeleteTdaeMandate() {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaDeleteTdaeMandate');
  const information: TdaeCorporateInfo = yield call(ServicesApi.apiDeleteTdaeMandate, corporateId);
  yield put(setTdaeInformation(information));
  return information;
}
