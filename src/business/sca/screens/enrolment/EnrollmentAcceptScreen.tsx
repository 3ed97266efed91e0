/*
 * Asks the user to enrol this phone, and fetches a registration code once they agree. The code
 * goes into `codes.current`, which the steps of the enrolment share, and the next step opens after
 * that. The name on the page is the one sent with the request, so the user sees what the phone
 * will be called.
 */
import { useFocusEffect } from '@react-navigation/native';
import { ScaInfo } from '@/business/sca/components/ScaInfo';
import { ScaStep } from '@/business/sca/components/ScaStep';
import { useGetDeviceName } from '@/business/sca/hooks/useGetDeviceName';
import { fetchRegistrationCode } from '@/business/sca/scaActions';
import type { CodesProps } from '@/business/sca/screens/enrolment/EnrollmentCodes';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { PhoneSecure } from '@/ui/pictures/PhoneSecure';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';

export function EnrollmentAcceptScreen({
  onFocus,
  goToNextPage,
  routeProps,
}: StepPageProps<object, CodesProps>) {
  const { t } = useTranslation();
  useFocusEffect(onFocus);
  const deviceName = useGetDeviceName();
  const [accept, { isLoading }] = useAsync(() => fetchRegistrationCode({ deviceName }), {
    onSuccess(registrationCode: string) {
      // Has to be stored before the step changes: `EnrollmentCodeValidation` uses it up when it
      // registers the phone, and fetches another if it finds none.
      routeProps!.codes.current.registrationCode = registrationCode;
      goToNextPage();
    },
  });
  return (
    <ScaStep
      picture={<PhoneSecure />}
      title={t('sca.enrollmentAccept.title')}
      text={t('sca.enrollmentAccept.desc')}
      footer={
        <Buttons.Primary
          label={t('sca.enrollmentAccept.button')}
          withoutSpacing
          noMargin
          loading={isLoading}
          onPress={() => accept()}
        />
      }
    >
      <ScaInfo title={t('sca.info.deviceName')} desc={deviceName} />
    </ScaStep>
  );
}
