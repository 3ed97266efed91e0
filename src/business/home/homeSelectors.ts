import { isAccountSynchronized } from '@/business/bank/accounts/accountStatuses';
import { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
import { selectAccounts } from '@/business/bank/accounts/accountsSelectors';

/**
 * Whether the connection to a bank needs the user. An account that we could not fetch says nothing of its bank: one
 * lost request must not ask anybody to connect it again.
 */
export const selectHasBrokenConnection = (state: Parameters<typeof selectAccounts>[0]) =>
  selectAccounts(state).some(
    ({ status }) => status !== EnumAccountStatuses.ZELTO_ERROR && !isAccountSynchronized(status),
  );
