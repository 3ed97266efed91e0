/*
 * Compares the second entry with the code chosen in the step before, and registers the phone when
 * they match. The registration code comes from the shared `codes.current` or, if that one is used
 * up, from a new fetch. Success opens the next step; a failure of either call ends in the
 * technical error.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useGetDeviceName } from '@/business/sca/hooks/useGetDeviceName';
import { fetchRegistrationCode, registerDevice } from '@/business/sca/scaActions';
import type { CodesProps } from '@/business/sca/screens/enrolment/EnrollmentCodes';
import { SecretCodeEntry } from '@/business/sca/screens/enrolment/SecretCodeEntry';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useReplaceModal } from '@/core/navigation/useReplaceModal';
import { useAsync } from '@/core/sagas/useAsync';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { useTranslation } from '@/core/texts/I18n';
import { SETTINGS } from '@/settings';
import { useCode } from '@/ui/forms/useCode';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';

/** The user types the new code a second time, and the phone is registered under it. */
export function EnrollmentCodeValidation({
  onFocus,
  goToNextPage,
  routeProps,
}: StepPageProps<object, CodesProps>) {
  const { t } = useTranslation();
  useFocusEffect(onFocus);
  const { codes } = routeProps!;
  const deviceName = useGetDeviceName();
  const dispatchPromise = useDispatchPromise();
  const replaceModal = useReplaceModal();

  async function registerPhone(pinCode: string) {
    // Whoever comes back from the next step to choose another code has used the first one.
    const held =
      codes.current.registrationCode ??
      (await dispatchPromise<string>(fetchRegistrationCode({ deviceName })));
    // Cleared before the call, not after it, so that a registration that fails doesn't leave a
    // spent code for the next try.
    codes.current.registrationCode = undefined;
    // `??` above fetches when no code is held at all, while `||` also passes over an empty one and
    // takes the setting instead.
    const registrationCode = held || SETTINGS.SCA_FALLBACK_REGISTRATION_CODE || '';
    await dispatchPromise(registerDevice({ registrationCode, pinCode }));
  }
  const [register, registering] = useAsync(registerPhone, {
    onSuccess: () => goToNextPage({}, true),
    onError: () => replaceModal('MODAL_TECHNICAL_ERROR'),
  });
  useNoWayBack(registering);

  const code = useCode({
    limit: 6,
    // Reads the shared value at the moment of the check, so a code that was chosen anew is the one
    // that counts.
    isValid: (typed) => typed === codes.current.pinCode,
    onFail: (setError) => setError('notSame'),
    onSuccess: register,
  });
  // Stays below the hooks, which React needs in the same order at each render. Drawing nothing
  // while out of focus empties the boxes.
  if (!useIsFocused()) return null;
  return (
    <SecretCodeEntry
      code={code}
      title={t('sca.enrollmentCode.titleValidation')}
      error={t('sca.enrollmentCode.errorValidation')}
      isLoading={registering.isLoading}
    />
  );
}
