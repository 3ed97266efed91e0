/*
 * Picks the last page of the sign-up from the store: EmailValidated for a user with a verified
 * address, EmailConfirmation otherwise, also without a user. When the store changes, the page
 * follows by itself.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { EmailConfirmation } from './EmailConfirmation';
import { EmailValidated } from './EmailValidated';

/** The account exists; its address has still to be validated. */
export function SignUpValidationStepScreen({ onFocus }: StepPageProps) {
  const user = useSelector(selectAuthenticatedUser);
  useFocusEffect(onFocus);
  return user?.emailVerified ? <EmailValidated /> : <EmailConfirmation />;
}
