import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { RouteName } from '@/app/routes/records';
import { enterApplication } from '@/business/user/enterApplication';
import { fillSignInForm } from '@/business/user/formsSlice';
import { getNextStep, type SigninSituation } from '@/business/user/getNextStep';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { resetMainStack } from '@/core/navigation/navigationHelpers';
import { navigationRef } from '@/core/navigation/navigationRef';
import { UserStorage } from '@/core/storage/UserStorage';
import { selectUpdateRequired } from '@/core/updates/updateAvailableSlice';
import { hasBiometrics } from '@/platform/biometrics';

export type HandleSigninPayload = SigninSituation & {
  /** The first screen once the user may enter, in place of the tab bar. */
  screenPostSignIn?: RouteName;
};

type WatchedState = Parameters<typeof selectUpdateRequired>[0] &
  Parameters<typeof selectAuthenticatedUser>[0];

type SignInForm = { reset: (values: { email: string; password: string }) => void };

/** Whether the user has still to be asked if a finger or a face may sign in. No answer is lost: a "no" is one. */
async function canOfferBiometrics(): Promise<boolean> {
  const answer = await UserStorage.getSignInBiometricsActivated();
  return answer === undefined && (await hasBiometrics());
}

/** A step that is done doesn't stay beneath the next: whoever came back to it could not go on from there. */
function closeStep(next: string): void {
  const pages = navigationRef.getRootState()?.routes[0].state?.routes ?? [];
  const front = pages.at(-1)?.name;
  if (pages.length > 1 && front !== 'SIGNIN_EMAIL' && front !== next) resetMainStack(pages.slice(0, -1));
}

/**
 * Gives the function that leads a user on after signing in, and again after each funnel that it has led to. The form
 * is that of the sign-in screen.
 */
export function useHandleSignin(form?: SignInForm) {
  const { dispatch, getState } = useStore<WatchedState>();
  const reset = form?.reset;

  return useCallback(
    async ({ screenPostSignIn, ...situation }: HandleSigninPayload): Promise<void> => {
      const { user } = situation;
      // Back on the sign-in screen meanwhile, they are nobody.
      const isGone = () => selectAuthenticatedUser(getState())?.id !== user?.id;
      if (isGone()) return;
      if (user?.emailVerified) {
        reset?.({ email: user.email, password: '' });
        // Or the address of somebody else, typed earlier, would get the e-mail that changes the password.
        dispatch(fillSignInForm({ email: user.email }));
      }
      const nextStep = getNextStep(situation);
      if (nextStep) {
        closeStep(nextStep);
        navigationRef.navigate(nextStep);
        return;
      }
      const canOffer = await canOfferBiometrics().catch(() => false);
      // The screen that demands the update has taken over.
      if (selectUpdateRequired(getState()) || isGone()) return;
      if (!canOffer) {
        enterApplication(dispatch, [screenPostSignIn ?? 'TABBAR']);
        return;
      }
      closeStep('APP_BIOMETRICS');
      navigationRef.navigate('APP_BIOMETRICS', { screenPostSignIn });
    },
    [dispatch, getState, reset],
  );
}
