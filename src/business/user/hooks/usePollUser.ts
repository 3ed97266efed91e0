import { useIsFocused } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { getUser } from '@/business/user/userActions';
import { useInterval } from '@/core/app-state/useInterval';

const INTERVAL = 5000;

/**
 * Asks again and again for the user's record, which changes once the user has opened the link in the e-mail. Beneath the
 * sign-in screen, where nobody is signed in, it is not asked for.
 */
export function usePollUser(): void {
  const dispatch = useDispatch();
  useInterval(() => dispatch(getUser()), useIsFocused() ? INTERVAL : null);
}
