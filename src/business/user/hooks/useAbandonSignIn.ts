import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useDispatch } from 'react-redux';
import { abandonSignIn } from '@/business/user/userActions';

/**
 * Ends a sign-in for good when its screen is left meanwhile, and when the user comes back to it from the steps that
 * followed.
 */
export function useAbandonSignIn(isSigningIn: () => boolean): void {
  const dispatch = useDispatch();
  const leave = useEffectEvent(() => {
    if (isSigningIn()) dispatch(abandonSignIn());
  });
  // Other modals may open and close above a sign-in that runs.
  const comeBack = useEffectEvent(() => {
    if (!isSigningIn()) dispatch(abandonSignIn());
  });
  useEffect(() => () => leave(), []);
  useFocusEffect(useCallback(() => comeBack(), []));
}
