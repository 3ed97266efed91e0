import { useIsFocused } from '@react-navigation/native';
import { fetchAccount } from '@/business/bank/accounts/accountsActions';
import { isWaitingForBank } from '@/business/bank/accounts/accountsSelectors';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { useInterval } from '@/core/app-state/useInterval';
import { useAsync } from '@/core/sagas/useAsync';

/** Milliseconds between two looks at the account: nobody tells this screen when its bank is done. */
const INTERVAL = 5000;

/** Notices when an account on the screen no longer waits for its bank. */
export function useWaitForBank(account?: BankAccount): void {
  const [look] = useAsync((accountId: string) => fetchAccount({ accountId }));
  const isWaiting = !!account && isWaitingForBank(account);
  useInterval(() => account && look(account.id), useIsFocused() && isWaiting ? INTERVAL : null);
}
