/*
 * Checks which mark each status gets, with one row of the table for each mark. The marks of a row
 * are gathered first and compared as one list, so a failure shows which status differs.
 */
import { renderHook } from '@testing-library/react-native';
import type { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
import { useMapAccountStatusToBadgeStatus } from './useMapAccountStatusToBadgeStatus';

test.each<[string, (EnumAccountStatuses | undefined)[]]>([
  ['none', [undefined, 'SUCCESS', 'ACT', 'REQUEST_TIMED_OUT']],
  ['sync', ['NEVER', 'RUNNING']],
  ['danger', ['FAILED']],
  ['unlink', ['AUTH_FAILED', 'DISCONNECTED', 'NEW_CHANNEL_AVAILABLE', 'ZELTO_ERROR', 'CLOSED']],
])('%s marks %j', (mark, statuses) => {
  const marks = statuses.map(
    (status) => renderHook(() => useMapAccountStatusToBadgeStatus(status)).result.current,
  );
  expect(marks).toEqual(statuses.map(() => mark));
});
