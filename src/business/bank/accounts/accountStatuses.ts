import type { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';

type Status = EnumAccountStatuses | null | undefined;

const SYNCHRONIZED: Status[] = [undefined, null, 'SUCCESS', 'ACT', 'RUNNING', 'REQUEST_TIMED_OUT', 'FAILED'];
const SYNCING: Status[] = ['NEVER', 'RUNNING'];
const FAILED: Status[] = [
  'ZELTO_ERROR',
  'FAILED',
  'AUTH_FAILED',
  'TOO_MANY_ATTEMPTS',
  'SERVICE_UNAVAILABLE',
  'PASSWORD_CHANGE_REQUIRED',
  'USER_ACTION_REQUIRED',
  'CHALLENGE_REQUIRED',
  'CHALLENGE_TIMED_OUT',
  'CHALLENGE_FAILED',
  'CHALLENGE_CANCELLED',
  'TOKEN_EXPIRED',
  'DISCONNECTED',
];
/** Only the bank can end these, or the customer there: no button here does. */
const WAITING: Status[] = [
  ...SYNCING,
  'FAILED',
  'TOO_MANY_ATTEMPTS',
  'SERVICE_UNAVAILABLE',
  'USER_ACTION_REQUIRED',
];

// One status may be several of these at once, or none.
export const isAccountSynchronized = (status: Status) => SYNCHRONIZED.includes(status);
export const isAccountSyncing = (status: Status) => SYNCING.includes(status);
export const isAccountFailed = (status: Status) => FAILED.includes(status);
export const isAccountWaiting = (status: Status) => WAITING.includes(status);
