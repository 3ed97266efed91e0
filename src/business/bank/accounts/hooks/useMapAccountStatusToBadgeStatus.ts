/*
 * Reduces an account's status to one of four badge marks by asking the status predicates in turn,
 * where the first that decides wins.
 */
import { useMemo } from 'react';
import {
  isAccountFailed,
  isAccountSynchronized,
  isAccountSyncing,
} from '@/business/bank/accounts/accountStatuses';
import type { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
import type { BadgeStatus } from '@/design-system/components/badges/BadgeContainer';

/** The mark that tells an account's status on its badge. */
export function useMapAccountStatusToBadgeStatus(status?: EnumAccountStatuses | null): BadgeStatus {
  return useMemo(() => {
    if (isAccountSyncing(status)) return 'sync';
    // FAILED passes as synchronized and goes on to 'danger', whereas AUTH_FAILED stops here.
    if (!isAccountSynchronized(status)) return 'unlink';
    return isAccountFailed(status) ? 'danger' : 'none';
  }, [status]);
}
