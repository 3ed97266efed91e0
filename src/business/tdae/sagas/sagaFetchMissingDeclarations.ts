/*
 * Fills in the company's standing and then its records, each only if the store lacks it, and does
 * nothing for a company that isn't eligible.
 */
import { call, select } from 'redux-saga/effects';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { readRecords } from '@/business/tdae/sagas/sagaFetchCorporateRecords';
import { sagaFetchCorporateTdaeInfo } from '@/business/tdae/sagas/sagaFetchCorporateTdaeInfo';
import { TDAEStatus } from '@/business/tdae/tdaeConstants';
import { selectTdaeCorporateInfo, selectTdaeRecordsLoad } from '@/business/tdae/tdaeSelectors';
import type { TdaeCorporateInfo, TdaeState } from '@/business/tdae/tdaeTypes';

/** Loads what the home tab lacks of the company's declarations. */
export function* sagaFetchMissingDeclarations() {
  const corporate: Corporate | null = yield select(selectCorporate);
  if (!corporate?.features?.isUrssafTDAEEligible) return;
  let information: TdaeCorporateInfo | null | undefined = yield select(selectTdaeCorporateInfo);
  // Only undefined means that nobody has asked yet. Null is an answer, given for a company that
  // the service doesn't know, and isn't asked for again.
  if (information === undefined) information = yield call(sagaFetchCorporateTdaeInfo);
  const recordsLoad: TdaeState['recordsLoad'] = yield select(selectTdaeRecordsLoad);
  // A load that is already 'running' is left to finish instead of being doubled.
  if (information?.status === TDAEStatus.Accepted && recordsLoad === 'none') {
    yield call(readRecords, corporate.id);
  }
}
