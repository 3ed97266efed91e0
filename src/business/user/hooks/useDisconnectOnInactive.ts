import { useCallback, useEffect, useRef } from 'react';
import { AppState, type ViewProps } from 'react-native';
import { useStore } from 'react-redux';
import { EnumSignUpRoute } from '@/app/routes/routeNames';
import { useKeepDraft } from '@/business/invoice/hooks/useKeepDraft';
import { signOut } from '@/business/user/userActions';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import type { AuthenticatedUser } from '@/business/user/userTypes';
import { getCurrentRouteName } from '@/core/navigation/navigationHelpers';

const IDLE_TIME = 300_000;

/** Nobody is signed out in front of these: the way in begins here, and takes its time. */
const LEFT_ALONE: string[] = [
  ...Object.values(EnumSignUpRoute),
  'SIGNIN_EMAIL',
  'APP_LANDING',
  'MAJOR_UPDATE_REQUIRED',
  'MODAL_CONNECTION_REQUEST',
];

/**
 * Signs the user out after five minutes without a touch. A new user record counts as a touch. The handler is for the
 * view around the application.
 */
export function useDisconnectOnInactive(
  user: AuthenticatedUser | null,
): Required<Pick<ViewProps, 'onStartShouldSetResponderCapture'>> {
  const { dispatch, getState } = useStore<Parameters<typeof selectAuthenticatedUser>[0]>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lastTouch = useRef(0);
  const keepDraft = useKeepDraft();

  const leave = useCallback(() => {
    const routeName = getCurrentRouteName();
    if (!routeName || LEFT_ALONE.includes(routeName)) return;
    keepDraft();
    dispatch(signOut());
  }, [dispatch, keepDraft]);

  const restart = useCallback(() => {
    clearTimeout(timer.current);
    lastTouch.current = Date.now();
    timer.current = setTimeout(leave, IDLE_TIME);
  }, [leave]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new record restarts the timer
  useEffect(() => {
    restart();
    return () => clearTimeout(timer.current);
  }, [user, restart]);

  useEffect(() => {
    const subscription = AppState.addEventListener('change', (appState) => {
      // Phones halt timers in the background: there the clock counts.
      clearTimeout(timer.current);
      if (appState !== 'active') return;
      const timeLeft = lastTouch.current + IDLE_TIME - Date.now();
      if (timeLeft > 0) timer.current = setTimeout(leave, timeLeft);
      else if (selectAuthenticatedUser(getState())?.emailVerified) leave();
      // The others may come from their mailbox, to confirm their address or with another password.
      else restart();
    });
    return () => subscription.remove();
  }, [getState, leave, restart]);

  return {
    onStartShouldSetResponderCapture: () => {
      restart();
      return false;
    },
  };
}
