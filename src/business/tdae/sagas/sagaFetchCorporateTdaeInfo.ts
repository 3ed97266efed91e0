import { call, put, select } from 'redux-saga/effects';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { getTdaeCorporateId } from '@/business/tdae/sagas/getTdaeCorporateId';
import { setTdaeInformation } from '@/business/tdae/tdaeSlice';
import type { TdaeCorporateInfo } from '@/business/tdae/tdaeTypes';
import { isCustomError } from '@/core/errors/logging';

/** Loads the company's standing with the declaration service; a company without one is no failure. */
export function* sagaFetchCorporateTdaeInfo() {
  const corporateId: string = yield select(getTdaeCorporateId, 'sagaRequestTdae');
  try {
    const information: TdaeCorporateInfo = yield call(ServicesApi.apiFetchCorporateTdaeInfo, corporateId);
    yield put(setTdaeInformation(information));
    return information;
  } catch (error) {
    if (isCustomError(error) && error.is404()) return null;
    throw error;
  }
}
