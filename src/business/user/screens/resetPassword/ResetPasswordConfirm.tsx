import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { EmailSentModal } from '@/business/user/components/EmailSentModal';
import { initResetPassword } from '@/business/user/userActions';
import { selectSignInForm } from '@/business/user/userSelectors';
import { useAsync } from '@/core/sagas/useAsync';

/** Sends the e-mail with the link for a new password when it comes to the front, and again on demand. */
export function ResetPasswordConfirm() {
  const { email } = useSelector(selectSignInForm);
  const [send, { isLoading }] = useAsync((successFeedback: boolean) =>
    initResetPassword({ email, successFeedback }),
  );
  useFocusEffect(
    useCallback(() => {
      send(false);
    }, [send]),
  );

  return (
    <EmailSentModal
      texts="screens.resetPassword.confirmEmail"
      resend={{ kind: 'Ternary', onPress: () => send(true), loading: isLoading }}
    />
  );
}
