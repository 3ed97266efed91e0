/*
 * Wraps the startSmsMfa action in useAsync, so that a caller gets a function to send the code
 * along with its loading state. Each attempt is tracked when it starts and again when it succeeds
 * or fails. A success hands the challenge to goToNextPage; a failure leaves the user on the page
 * with an alert.
 */
import { useDispatch } from 'react-redux';
import { startSmsMfa } from '@/business/user/userActions';
import type { MfaChallenge } from '@/business/user/userTypes';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { EnumTrackedEvents } from '@/core/analytics/EnumTrackedEvents';
import { trackEvent } from '@/core/analytics/trackEvent';
import { useAsync } from '@/core/sagas/useAsync';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { useTranslation } from '@/core/texts/I18n';

/** Sends an SMS code to a number in its international form, and goes on to the page that asks for the code. */
export function useUpdatePhoneNumber(goToNextPage: (challenge: MfaChallenge) => void) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const dispatchPromise = useDispatchPromise();

  async function sendCode(phoneNumber: string) {
    dispatch(trackEvent(EnumTrackedEvents.CREATE_AUTHENTICATOR));
    const challenge = await dispatchPromise<MfaChallenge | null>(startSmsMfa({ phoneNumber }));
    // No challenge means that no code is on its way. Throwing turns this into a failure, so
    // goToNextPage gets a real challenge and never null.
    if (!challenge) throw new Error('No code was sent');
    return challenge;
  }

  return useAsync(sendCode, {
    onSuccess(challenge) {
      dispatch(trackEvent(EnumTrackedEvents.CREATE_AUTHENTICATOR_SUCCESS));
      goToNextPage(challenge);
    },
    onError() {
      dispatch(trackEvent(EnumTrackedEvents.CREATE_AUTHENTICATOR_FAILED));
      const title = t('errors.front.fail_to_send_sms');
      dispatch(setAlertMessage({ title, type: EnumTypeAlert.Error }));
    },
  });
}
