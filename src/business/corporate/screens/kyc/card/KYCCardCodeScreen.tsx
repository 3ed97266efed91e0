/*
 * Lets the user choose a PIN and has isCodeValid judge it. A good one goes to the next page as the
 * param `code`, which KYCCardCodeConfirmScreen reads, and isn't put in the store here. A refused
 * one sets the tooEasy error.
 */
import { useFocusEffect } from '@react-navigation/native';
import { isCodeValid } from '@/business/user/identity/isCodeValid';
import { useCode, ValidationError } from '@/ui/forms/useCode';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { CardCodePage } from './CardCodePage';
import { PIN_LENGTH } from './cardPin';

/** The user makes up the PIN of the card. */
export function KYCCardCodeScreen({ onFocus, goToNextPage }: StepPageProps) {
  useFocusEffect(onFocus);
  const code = useCode({
    limit: PIN_LENGTH,
    isValid: isCodeValid,
    onSuccessNavigate: (pin) => goToNextPage({ code: pin }),
    timeoutBeforeSuccessNavigate: 0,
    onFail: (setError, error) => error instanceof ValidationError && setError('tooEasy'),
    autoSubmit: false,
  });
  return (
    <CardCodePage
      code={code}
      texts="code"
      message={code.hasError() ? 'code.error.tooEasy' : 'code.subtitle'}
    />
  );
}
