/*
 * Joins the progress of one account's search with three lists read from the store. The hook spread
 * into the result starts the search once the page is in view; the lists don't pass through it, but
 * follow the store.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import {
  type AccountPage,
  useGetTdaeNotCategorizedTransactionsInitialization,
} from '@/business/tdae/hooks/useGetTdaeNotCategorizedTransactionsInitialization';
import {
  selectCategorizedTransactionsList,
  selectNoTurnoverTransactionsList,
  selectNotCategorizedTransactionsList,
} from '@/business/tdae/tdaeSelectors';

/** Searches for the account's credits of the period, and sorts them by what the customer says of them. */
export function useFetchTdaeNotCategorizedTransactions(page: AccountPage) {
  const { accountId } = page;
  // The selectors belong to one account and are kept until `accountId` changes. Built anew at each
  // drawing, they could lose what they had memoised.
  const selectors = useMemo(
    () => ({
      notCategorized: selectNotCategorizedTransactionsList(accountId),
      noTurnover: selectNoTurnoverTransactionsList(accountId),
      categorized: selectCategorizedTransactionsList(accountId),
    }),
    [accountId],
  );
  return {
    ...useGetTdaeNotCategorizedTransactionsInitialization(page),
    notCategorizedTransactionsList: useSelector(selectors.notCategorized),
    noTurnoverTransactionsList: useSelector(selectors.noTurnover),
    categorizedTransactionsList: useSelector(selectors.categorized),
  };
}
