import { useDispatch } from 'react-redux';
import { useHandleSignin } from '@/business/user/hooks/useHandleSignin';
import { useHandleSigninPayload } from '@/business/user/hooks/useHandleSigninPayload';
import { isCodeRefused } from '@/business/user/identity/mfaCalls';
import { confirmPhoneNumber } from '@/business/user/userActions';
import type { AuthenticatedUser, MfaChallenge } from '@/business/user/userTypes';
import { alertOf } from '@/core/alerts/alertOf';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { useAsync } from '@/core/sagas/useAsync';

/** Long enough to read that the number is verified. */
const SUCCESS_TIME = 1500;

type TypedCode = Required<MfaChallenge> & { code: string };

/** Checks an SMS code; a right one makes the number the user's, who is then led on. */
export function useValidateVerificationCode() {
  const dispatch = useDispatch();
  const handleSignin = useHandleSignin();
  const situation = useHandleSigninPayload();

  function check({ code, ...challenge }: TypedCode) {
    dispatch(trackEvent(EnumTrackedEvents.VALIDATE_CODE));
    return confirmPhoneNumber({ ...challenge, codeConfirm: code });
  }

  return useAsync(check, {
    onSuccess({ user }: { user: AuthenticatedUser }) {
      dispatch(trackEvent(EnumTrackedEvents.VALIDATE_CODE_SUCCESS));
      // It runs on when the page is left: the user has nothing more to do here.
      setTimeout(() => handleSignin({ ...situation, user }), SUCCESS_TIME);
    },
    onError(error) {
      dispatch(trackEvent(EnumTrackedEvents.VALIDATE_CODE_FAILED));
      // The boxes are empty again: without a word one would look for a mistake in the code.
      if (!isCodeRefused(error)) dispatch(alertOf(error, 'errors.front.unknown_error'));
    },
  });
}
