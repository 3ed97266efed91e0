/*
 * Reads the search jobs of all accounts once and answers for whichever account is asked about, so
 * that a caller can go through a list without a hook for each.
 */
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { EnumTdaeJobStatus } from '@/business/tdae/tdaeConstants';
import { selectTdaeJobs } from '@/business/tdae/tdaeSelectors';
import {
  hasOneTransactionBeenCategorizedFn,
  isAllTdaeTransactionsCategorizedFn,
} from '@/business/tdae/uncategorizedTransactions';

/** Gives a function that tells whether an account's credits are all categorised, and whether it has any to show. */
export function useIsAccountTransactionsAllCategorized() {
  const jobs = useSelector(selectTdaeJobs);
  const isAccountTransactionsAllCategorized = useCallback(
    (accountId: string) => {
      const job = jobs[accountId];
      const isTransactionsAllCategorized = isAllTdaeTransactionsCategorizedFn(job);
      // A failed search is skipped whatever it holds. With everything categorised, one credit the
      // customer has categorised is enough to keep the step.
      return {
        isTransactionsAllCategorized,
        shouldSkipCategorization:
          job?.status === EnumTdaeJobStatus.ERROR ||
          (isTransactionsAllCategorized && !hasOneTransactionBeenCategorizedFn(job)),
      };
    },
    [jobs],
  );
  return { isAccountTransactionsAllCategorized };
}
