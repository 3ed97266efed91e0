/*
 * Holds the user at a modal until the address is verified. usePollUser runs while the modal is
 * mounted, the selector picks up emailVerified from the store, and the effect then swaps the modal
 * for the one that tells of the success. Meanwhile the e-mail can be sent again.
 */
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { EmailSentModal } from '@/business/user/components/EmailSentModal';
import { usePollUser } from '@/business/user/hooks/usePollUser';
import { sendValidationEmail } from '@/business/user/userActions';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { useAsync } from '@/core/sagas/useAsync';

/** Stops at the sign-in whoever hasn't validated the address yet, until that is done. */
export function ValidateAccount({ navigation }: ScreenProps<'MODAL_SIGN_UP_VALIDATE'>) {
  const isVerified = useSelector(selectAuthenticatedUser)?.emailVerified;
  const [resend, { isLoading }] = useAsync(sendValidationEmail);
  usePollUser();
  // Navigating is a side effect and must not happen during a render. Without a user the value is
  // undefined, and the modal stays.
  useEffect(() => {
    if (isVerified) navigation.replace('MODAL_SIGN_UP_SUCCESS');
  }, [isVerified, navigation]);

  return (
    <EmailSentModal
      texts="screens.signup.validateAccount"
      resend={{ onPress: () => resend(), loading: isLoading }}
    />
  );
}
