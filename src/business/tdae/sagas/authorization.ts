/*
 * Verifies a company's standing, and gives or ends the mandate to declare for it. Each exported
 * saga reads the company from the store first and then works with its id. Giving and ending share
 * `changeMandate`, and both put the resulting information into the store, while verification only
 * returns its reply.
 */
import { type CallEffect, call, put, select } from 'redux-saga/effects';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { ServicesApi } from '@/business/tdae/ServicesApi';
import { sagaFetchCorporateRecords } from '@/business/tdae/sagas/sagaFetchCorporateRecords';
import { readInformation } from '@/business/tdae/sagas/sagaFetchCorporateTdaeInfo';
import { TDAEStatus } from '@/business/tdae/tdaeConstants';
import { setTdaeInformation } from '@/business/tdae/tdaeSlice';
import type { TdaeCorporateInfo } from '@/business/tdae/tdaeTypes';
import { giveOrder } from '@/core/sagas/giveOrder';
import { giveError, withAlert } from '@/core/sagas/withAlert';

/**
 * Takes the id as an argument, so the lookup of the company stays outside the alert: an error
 * thrown there reaches the caller without this text.
 */
const verify = withAlert(
  function* (corporateId: string) {
    return yield call(ServicesApi.apiFetchCorporateTdaeVerifyInfo, corporateId);
  },
  {
    text: {
      title: 'screens.services.urssaf.errors.api.verify.title',
      message: 'screens.services.urssaf.errors.api.verify.message',
    },
    gives: giveError,
  },
);

export function* sagaFetchCorporateTdaeVerifyInfo() {
  const { id }: Corporate = yield select(requireCorporate, 'sagaRequestTdaeVerify');
  return yield* verify(id);
}

/** When the answer gets lost, the company's standing tells whether we may declare by now. */
const changeMandate = (corporateId: string, order: CallEffect<TdaeCorporateInfo>, isGiven: boolean) =>
  giveOrder(`declaration/mandate/${isGiven}`, order, async () => {
    const information = await readInformation(corporateId);
    // Only a standing that fits the order counts as proof. With `isGiven` true, Accepted returns
    // the information and Refused gives undefined; with `isGiven` false it is the other way round.
    return information && (information.status === TDAEStatus.Accepted) === isGiven ? information : undefined;
  });

const giveMandate = withAlert(
  function* (corporateId: string) {
    // `call` merely describes the request. Nothing is sent until the effect is run within
    // `giveOrder`.
    const order = call(ServicesApi.apiPostTdaeMandate, corporateId);
    const information = yield* changeMandate(corporateId, order, true);
    // Stored before the records are loaded, so the new standing doesn't wait for them.
    yield put(setTdaeInformation(information));
    // Tells of its own failure: the authorisation stands without the records.
    yield call(sagaFetchCorporateRecords);
    return information;
  },
  {
    text: {
      title: 'screens.services.urssaf.errors.api.createTdaeMandate.title',
      message: 'screens.services.urssaf.errors.api.createTdaeMandate.message',
    },
    gives: giveError,
  },
);

export function* sagaPostTdaeMandate() {
  const { id }: Corporate = yield select(requireCorporate, 'sagaPostTdaeMandate');
  return yield* giveMandate(id);
}

/**
 * Has no alert wrapped around it, unlike giving the mandate: a failure goes to the caller as it
 * is. The store changes only after the order has succeeded, so a failed one leaves the former
 * standing.
 */
export function* sagaDeleteTdaeMandate() {
  const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaDeleteTdaeMandate');
  const order = call(ServicesApi.apiDeleteTdaeMandate, corporateId);
  const information = yield* changeMandate(corporateId, order, false);
  yield put(setTdaeInformation(information));
  return information;
}
