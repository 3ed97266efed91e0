import { createAction } from '@reduxjs/toolkit';
import type { ChargeEstimateRequest, TdaeMandate, TdaeMemories, TdaeRecord } from '@/business/tdae/tdaeTypes';
import { createTrackedAction } from '@/core/analytics/createTrackedAction';
import { addTrackingMeta } from '@/core/analytics/TrackingMeta';

/** Names of the requests, and of the event that goes with each. */
export const TdaeActionType = {
  FETCH_TDAE_INFO: 'FETCH_TDAE_INFO',
  FETCH_TDAE_VERIFY: 'FETCH_TDAE_VERIFY',
  FETCH_TDAE_RECORDS: 'FETCH_TDAE_RECORDS',
  POST_TDAE_MANDATE: 'POST_TDAE_MANDATE',
  DELETE_TDAE_MANDATE: 'DELETE_TDAE_MANDATE',
  FETCH_TDAE_ESTIMATE: 'FETCH_TDAE_ESTIMATE',
  POST_DECLARE_TDAE: 'POST_DECLARE_TDAE',
  PATCH_TDAE_RECORD: 'PATCH_TDAE_RECORD',
  FETCH_TDAE_TURNOVER_ESTIMATE: 'FETCH_TDAE_TURNOVER_ESTIMATE',
  FETCH_TDAE_NOT_CATEGORIZED_TRANSACTIONS_INITIALIZATION:
    'FETCH_TDAE_NOT_CATEGORIZED_TRANSACTIONS_INITIALIZATION',
  POST_TDAE_ZELTO_IBAN: 'POST_TDAE_ZELTO_IBAN',
  POST_TDAE_PAY: 'POST_TDAE_PAY',
  FETCH_TDAE_MANDATES: 'FETCH_TDAE_MANDATES',
  POST_TDAE_EXTERNAL_IBAN: 'POST_TDAE_EXTERNAL_IBAN',
} as const;

/** Whatever it is called with, such as the touch of a button, stays out of the action. */
const createPlain = (type: string) =>
  createAction(type, (..._ignored: unknown[]) => ({ payload: null, meta: addTrackingMeta(type) }));

/** Asks the agency whether the company may let us declare for it. Resolves with a `TdaeVerifyResult`. */
export const fetchCorporateTdaeVerifyInfo = createPlain(TdaeActionType.FETCH_TDAE_VERIFY);
/** Resolves with null for a company that has never asked for the service. */
export const fetchCorporateTdaeInfo = createPlain(TdaeActionType.FETCH_TDAE_INFO);
/** Lets us declare for the company. Resolves with a `TdaeMandateResult`. */
export const postTdaeMandate = createPlain(TdaeActionType.POST_TDAE_MANDATE);
/** Ends what `postTdaeMandate` began. Resolves with the company's new standing. */
export const deleteTdaeMandate = createPlain(TdaeActionType.DELETE_TDAE_MANDATE);
/** Resolves with the records, or with the error when it fails. */
export const fetchCorporateTdaeRecords = createPlain(TdaeActionType.FETCH_TDAE_RECORDS);
/** Of the two loads above, those without which the home tab can't tell what there is to declare. */
export const fetchMissingDeclarations = createAction('fetchMissingDeclarations');

/** Resolves with the charges for a turnover, in euros. */
export const fetchTdaeEstimate = createTrackedAction<ChargeEstimateRequest>(
  TdaeActionType.FETCH_TDAE_ESTIMATE,
);
/** Changes the record as it is when this save's turn comes. */
export const patchTdaeRecord = createTrackedAction<{
  sortKey: string;
  change: (record: TdaeRecord) => TdaeRecord;
  /** What the phone remembers of it. An account without a memory loses the one that it had. */
  memories?: TdaeMemories;
}>(TdaeActionType.PATCH_TDAE_RECORD);
/** Resolves once the saves are over that are under way, and the store has what the phone remembers of former ones. */
export const awaitTdaeSaves = createAction('awaitTdaeSaves');
/** Resolves with the record as stored. */
export const postTdaeDeclare = createTrackedAction<TdaeRecord>(TdaeActionType.POST_DECLARE_TDAE);

/** Resolves with a `TdaeTurnoverSet`: what the account received in the period. */
export const fetchTdaeTurnoverEstimate = createTrackedAction<{ sortKey: string; accountId: string }>(
  TdaeActionType.FETCH_TDAE_TURNOVER_ESTIMATE,
);
/**
 * Has the account's credits of the period looked for, until they are all known; one account at a time.
 * Takes half a minute at most.
 */
export const fetchTdaeNotCategorizedTransactionsInitialization = createTrackedAction<{
  recordSortKey: string;
  accountId: string;
}>(TdaeActionType.FETCH_TDAE_NOT_CATEGORIZED_TRANSACTIONS_INITIALIZATION);

/** The direct debit mandates that the agency holds. Resolves with them. */
export const fetchCorporateTdaeMandates = createPlain(TdaeActionType.FETCH_TDAE_MANDATES);
// Both hand an IBAN to the agency, and resolve with the mandate that it makes of it.
export const postTdaeInternalIban = createPlain(TdaeActionType.POST_TDAE_ZELTO_IBAN);
export const postTdaeExternalIban = createTrackedAction<{ accountId: string }>(
  TdaeActionType.POST_TDAE_EXTERNAL_IBAN,
);
/** Lets the agency take the charges of a declared period. Resolves with the record as stored. */
export const postTdaePay = createTrackedAction<{ sortKey: string; mandate: TdaeMandate }>(
  TdaeActionType.POST_TDAE_PAY,
);
