import { call, put, select } from 'redux-saga/effects';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { setTdaeInformation } from '@/business/tdae/tdaeSlice';
import type { TdaeCorporateInfo } from '@/business/tdae/tdaeTypes';
import { isCustomError } from '@/core/errors/logging';
import { readAfterOrders } from '@/core/sagas/giveOrder';

/** Loads the company's standing with the declaration service; a company without one is no failure. */
export function* sagaFetchCorporateTdaeInfo() {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaRequestTdae');
  try {
    const information: TdaeCorporateInfo = yield* readAfterOrders(
      'declaration',
      call(ServicesApi.apiFetchCorporateTdaeInfo, corporateId),
    );
    yield put(setTdaeInformation(information));
    return information;
  } catch (error) {
    if (isCustomError(error) && error.is404()) return null;
    throw error;
  }
}
