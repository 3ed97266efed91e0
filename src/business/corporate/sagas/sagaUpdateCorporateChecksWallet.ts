/*
 * Sends the new status of the cheque wallet, and keeps a mark in the store for as long as the
 * server has not confirmed it. The company in the answer replaces the stored one.
 */
import { call, put, select } from 'redux-saga/effects';
import { CorporateApi } from '@/business/corporate/CorporateApi';
import type { updateCorporateChecksWallet } from '@/business/corporate/corporateActions';
import { setChequeFormUnreported, setCorporate } from '@/business/corporate/corporateSlice';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { requireCorporate } from '@/business/corporate/sagas/requireCorporate';
import { giveError, withAlert } from '@/core/sagas/withAlert';

/** Tells that the form was sent that asks for cheques. */
export const sagaUpdateCorporateChecksWallet = withAlert(
  function* ({ payload: status }: ReturnType<typeof updateCorporateChecksWallet>) {
    // Set before anything can fail: a missing company or a failed request leaves it true, which
    // records that the report is still due.
    yield put(setChequeFormUnreported(true));
    const { id: corporateId }: Corporate = yield select(requireCorporate, 'sagaUpdateCorporateChecksWallet');
    const corporate: Corporate = yield call(CorporateApi.patchCorporateChecksWallet, { status, corporateId });
    yield put(setCorporate({ corporate }));
    // Reached after the answer alone, once the new company is stored.
    yield put(setChequeFormUnreported(false));
    return corporate;
  },
  { gives: giveError },
);
