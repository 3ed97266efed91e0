/*
 * Reads the `tdae` branch of the store for screens and hooks. The plain selectors return what the
 * store holds, by reference. Those that filter go through `createSelector`, because `filter` makes
 * a new array each time, and a component that compares by reference would render again for
 * nothing. Selectors that need an account or a period are made by functions that take its key and
 * return the selector proper.
 */
import { createSelector } from '@reduxjs/toolkit';
import { TDAEState } from '@/business/tdae/tdaeConstants';
import type { TdaeState, UncategorizedTransaction } from '@/business/tdae/tdaeTypes';
import { isTransactionCategorized } from '@/business/tdae/uncategorizedTransactions';

type State = { tdae: TdaeState };

export const selectTdaeCorporateInfo = (state: State) => state.tdae.corporateInfo;
/**
 * Undefined both while the company's standing is unknown and when it is null; use
 * `selectTdaeCorporateInfo` to tell the two apart.
 */
export const selectTdaeCorporateInfoStatus = (state: State) => selectTdaeCorporateInfo(state)?.status;
export const selectTdaeRecords = (state: State) => state.tdae.records;
export const selectTdaeRecordsLoad = (state: State) => state.tdae.recordsLoad;
export const selectTdaeMandates = (state: State) => state.tdae.mandates;
export const selectTdaeMemories = (state: State) => state.tdae.memories;
export const selectTdaeVisit = (state: State) => state.tdae.visit;
export const selectTdaeAnswerCounts = (state: State) => state.tdae.answerCounts;
export const selectTdaeJobs = (state: State) => state.tdae.notCategorizedTransactions;

/**
 * Called just twice, as the module loads, so all readers of a list share one cached result until
 * `records` changes.
 */
const selectRecordsIn = (wanted: TDAEState) =>
  createSelector([selectTdaeRecords], (records) => records.filter(({ state }) => state === wanted));
export const selectArchivedRecords = selectRecordsIn(TDAEState.Archived);
export const selectInProgressRecords = selectRecordsIn(TDAEState.InProgress);

// Each call of the functions below makes a new selector: a hook keeps its own with `useMemo`.

export const selectTdaeRecord = (sortKey: string) =>
  createSelector([selectTdaeRecords], (records) => records.find((record) => record.sortKey === sortKey));

/**
 * Needs no `createSelector`: it only looks up a stored value, so a new function per call still
 * returns the same reference.
 */
export const selectDebitedIban = (sortKey: string) => (state: State) => state.tdae.debitedIbans[sortKey];

export const selectTurnoverEstimateByAccount = (accountId: string) => (state: State) =>
  state.tdae.turnoverEstimates[accountId];

/**
 * Looks up the period first, then the account; undefined when either has nothing kept.
 */
export const selectTdaeMemory = (sortKey: string, accountId: string) => (state: State) =>
  selectTdaeMemories(state)[sortKey]?.[accountId];

export const selectTdaeUnCategorizedTransactionsStatus = (accountId: string) => (state: State) =>
  selectTdaeJobs(state)[accountId]?.status;

/**
 * The default stands in the result function on purpose. For an account without a job the input
 * stays undefined, so the cached empty list is returned again; a default in the input selector
 * would be a new array at each call.
 */
const selectTransactions = (
  accountId: string,
  isWanted: (transaction: UncategorizedTransaction) => boolean,
) =>
  createSelector([(state: State) => selectTdaeJobs(state)[accountId]?.data], (transactions = []) =>
    transactions.filter(isWanted),
  );

export const selectNotCategorizedTransactionsList = (accountId: string) =>
  selectTransactions(accountId, (transaction) => !isTransactionCategorized(transaction));

export const selectCategorizedTransactionsList = (accountId: string) =>
  selectTransactions(accountId, ({ turnoverType }) => !!turnoverType);

/**
 * Compares with `false` itself, since an absent `isTurnover` means that nothing is said yet. A
 * credit with a type and `isTurnover: false` is in this list and in the categorised one.
 */
export const selectNoTurnoverTransactionsList = (accountId: string) =>
  selectTransactions(accountId, ({ isTurnover }) => isTurnover === false);
