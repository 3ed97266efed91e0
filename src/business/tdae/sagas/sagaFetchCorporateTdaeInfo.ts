import { call, put, select } from 'redux-saga/effects';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { setTdaeInformation } from '@/business/tdae/tdaeSlice';
import type { TdaeCorporateInfo } from '@/business/tdae/tdaeTypes';
import { isCustomError } from '@/core/errors/logging';
import { readAfterOrders } from '@/core/sagas/giveOrder';

/** Gives null for a company that the service doesn't know. */
export async function readInformation(corporateId: string): Promise<TdaeCorporateInfo | null> {
  try {
    return await ServicesApi.apiFetchCorporateTdaeInfo(corporateId);
  } catch (error) {
    if (isCustomError(error) && error.is404()) return null;
    throw error;
  }
}

/** Loads the company's standing with the declaration service; a company without one is no failure. */
export function* sagaFetchCorporateTdaeInfo() {
  const { id }: Corporate = yield select(requireCorporate, 'sagaRequestTdae');
  const information = yield* readAfterOrders('declaration', call(readInformation, id));
  yield put(setTdaeInformation(information));
  return information;
}
