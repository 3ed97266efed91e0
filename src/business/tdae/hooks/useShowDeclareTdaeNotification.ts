/*
 * Derives the reminder from the company's status and its periods in progress, and computes it
 * again only when one of them changes.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';
import { TDAERecordStatus, TDAEStatus } from '@/business/tdae/tdaeConstants';
import { selectInProgressRecords, selectTdaeCorporateInfoStatus } from '@/business/tdae/tdaeSelectors';

/** Whether the home page reminds of a declaration: only when every period in progress waits for one. */
export function useShowDeclareTdaeNotification() {
  const status = useSelector(selectTdaeCorporateInfoStatus);
  const records = useSelector(selectInProgressRecords);
  return useMemo(() => {
    // `every` holds for an empty list, hence the check of the length. Of two periods with one
    // already declared, neither flag is set, yet `recordToDeclare` is still the first.
    const showDeclareTdaeNotification =
      status === TDAEStatus.Accepted &&
      records.length > 0 &&
      records.every((record) => record.status === TDAERecordStatus.NotDeclared);
    return {
      showDeclareTdaeNotification,
      hasMultipleTdaeRecordsToDeclare: showDeclareTdaeNotification && records.length > 1,
      recordToDeclare: records.at(0),
    };
  }, [status, records]);
}
