import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { useSigninForm } from '@/business/user/hooks/useSigninForm';
import type { useThisPhone } from '@/business/user/hooks/useThisPhone';
import { getSignInBiometricsBoolean } from '@/business/user/identity/biometricsFlags';
import type { SignInResult } from '@/business/user/sagas/sagaSignInAndLoadUserData';
import { signInWithBiometrics } from '@/business/user/userActions';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { useAsync } from '@/core/sagas/useAsync';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { UserStorage } from '@/core/storage/UserStorage';
import { t } from '@/core/texts/I18n';
import { selectIsCheckingUpdate, selectUpdateRequired } from '@/core/updates/updateAvailableSlice';
import { askForBiometrics } from '@/platform/biometrics';

type Options = Pick<ReturnType<typeof useSigninForm>, 'form' | 'handleSignin'> & {
  getThisPhone: ReturnType<typeof useThisPhone>;
  /** Whoever has just signed out is not asked for a finger at once. */
  isLogOut: boolean;
};

/** The sign-in with a finger or a face. It begins by itself when the screen opens. */
export function useBiometricsSignin({ form, handleSignin, getThisPhone, isLogOut }: Options) {
  const dispatch = useDispatch();
  const dispatchPromise = useDispatchPromise();
  const isCheckingUpdate = useSelector(selectIsCheckingUpdate);
  const updateRequired = useSelector(selectUpdateRequired);
  const [isAvailable, setIsAvailable] = useState(false);

  async function isProven(): Promise<boolean> {
    try {
      await askForBiometrics(t('common.connect'));
      return true;
    } catch {
      return false;
    }
  }

  async function proveAndSignIn() {
    const phone = await getThisPhone();
    if (!(await isProven())) return null;
    // Since the button came, somebody else may have typed their password: what the phone holds is theirs now.
    if (!(await UserStorage.getSignInBiometricsActivated())) throw new Error('This finger may not sign in');
    // Only for the eye.
    form.setValue('password', 'password');
    try {
      return await dispatchPromise<SignInResult>(signInWithBiometrics({ ...phone }));
    } finally {
      form.setValue('password', '');
    }
  }

  const [signIn, { isLoading, isRunning }] = useAsync(proveAndSignIn, {
    onSuccess: (result) => result && handleSignin(result),
    onError() {
      setIsAvailable(false);
      const title = t('screens.signin.errors.invalid_refresh_token');
      dispatch(setAlertMessage({ title, type: EnumTypeAlert.Error }));
    },
  });

  const begin = useEffectEvent(async () => {
    const canBegin = !isCheckingUpdate && !updateRequired && !isLogOut;
    const isWanted = await getSignInBiometricsBoolean().catch(() => false);
    setIsAvailable(isWanted);
    if (isWanted && canBegin) signIn();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: the end of the check is the moment to begin
  useEffect(() => {
    begin();
  }, [isCheckingUpdate]);

  return { isAvailable, isLoading, isRunning, signIn };
}
