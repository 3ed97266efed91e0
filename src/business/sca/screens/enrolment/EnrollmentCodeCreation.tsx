/*
 * Takes a six-digit code, turns down those that `isCodeValid` refuses, and keeps an accepted one
 * in the shared `codes.current` for the step that has it typed again. Nothing is sent yet.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import type { CodesProps } from '@/business/sca/screens/enrolment/EnrollmentCodes';
import { SecretCodeEntry } from '@/business/sca/screens/enrolment/SecretCodeEntry';
import { isCodeValid } from '@/business/user/identity/isCodeValid';
import { useTranslation } from '@/core/texts/I18n';
import { useCode } from '@/ui/forms/useCode';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';

/** The user makes up the code that will approve their operations. */
export function EnrollmentCodeCreation({
  onFocus,
  goToNextPage,
  routeProps,
}: StepPageProps<object, CodesProps>) {
  const { t } = useTranslation();
  useFocusEffect(onFocus);
  const code = useCode({
    limit: 6,
    isValid: isCodeValid,
    onFail: (setError) => setError('tooEasy'),
    onSuccessNavigate(pinCode) {
      // Stored before moving on, as the next step compares what is typed there with this value.
      routeProps!.codes.current.pinCode = pinCode;
      goToNextPage();
    },
  });
  // Drawn anew at each return, the boxes are empty.
  if (!useIsFocused()) return null;
  return (
    <SecretCodeEntry
      code={code}
      title={t('sca.enrollmentCode.title')}
      error={t('sca.enrollmentCode.error')}
    />
  );
}
