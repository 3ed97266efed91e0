import type { SagaIterator } from 'redux-saga';
import { call, put, select } from 'redux-saga/effects';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { showFailure } from '@/business/tdae/sagas/alerts';
import { getTdaeCorporateId } from '@/business/tdae/sagas/getTdaeCorporateId';
import { sagaFetchCorporateRecords } from '@/business/tdae/sagas/sagaFetchCorporateRecords';
import { setTdaeInformation } from '@/business/tdae/tdaeSlice';
import type { TdaeCorporateInfo, TdaeMandateResult, TdaeVerifyResult } from '@/business/tdae/tdaeTypes';

export function* sagaFetchCorporateTdaeVerifyInfo(): SagaIterator<TdaeVerifyResult> {
  const corporateId: string = yield select(getTdaeCorporateId, 'sagaRequestTdaeVerify');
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
  const corporateId: string = yield select(getTdaeCorporateId, 'sagaPostTdaeMandate');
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
  const corporateId: string = yield select(getTdaeCorporateId, 'sagaDeleteTdaeMandate');
  const information: TdaeCorporateInfo = yield call(ServicesApi.apiDeleteTdaeMandate, corporateId);
  yield put(setTdaeInformation(information));
  return information;
}
