/*
 * Asks for the PIN again and compares it with the one handed over in the route's params. Only a
 * match reaches the store, through setCardPin, and leads to the next page. A mismatch sets the
 * notSame error, which CardCodePage then shows.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { setCardPin } from '@/business/corporate/corporateSlice';
import { useCode, ValidationError } from '@/ui/forms/useCode';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';
import { CardCodePage } from './CardCodePage';
import { PIN_LENGTH } from './cardPin';

/** The PIN once more: only then does it count. */
export function KYCCardCodeConfirmScreen({ onFocus, goToNextPage, route }: StepPageProps<{ code: string }>) {
  useFocusEffect(onFocus);
  const dispatch = useDispatch();
  const chosen = route.params?.code;
  const code = useCode({
    limit: PIN_LENGTH,
    // Without params `chosen` is undefined, which equals no typed text, so nothing passes.
    isValid: (typed) => typed === chosen,
    onSuccess: (pin) => void dispatch(setCardPin(pin)),
    // Back from the recap leads to the choice of a new one.
    onSuccessNavigate: () => goToNextPage({}, true),
    timeoutBeforeSuccessNavigate: 0,
    onFail: (setError, error) => error instanceof ValidationError && setError('notSame'),
    autoSubmit: false,
  });
  return (
    <CardCodePage
      code={code}
      texts="confirm"
      message={code.hasError() ? 'confirm.error.notSame' : 'confirm.subtitle'}
    />
  );
}
