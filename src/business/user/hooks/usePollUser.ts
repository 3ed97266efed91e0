import { useIsFocused } from '@react-navigation/native';
import { getUser } from '@/business/user/userActions';
import { useInterval } from '@/core/app-state/useInterval';
import { useAsync } from '@/core/sagas/useAsync';

const INTERVAL = 5000;

/**
 * Asks again and again for the user's record, which changes once the user has opened the link in the e-mail. Beneath the
 * sign-in screen, where nobody is signed in, it is not asked for.
 */
export function usePollUser(): void {
  // A second question would end one that runs, and with slow replies none would ever be answered.
  const [ask] = useAsync(() => getUser());
  useInterval(ask, useIsFocused() ? INTERVAL : null);
}
