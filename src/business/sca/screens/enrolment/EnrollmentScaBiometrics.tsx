/*
 * Lets the user approve operations with the phone's biometrics, a step that can be skipped.
 * Accepting opens the system prompt through useAsync. Success stores the choice and moves on, a
 * refusal leaves the step as it was, and a failure raises an alert. Declining moves on too,
 * without touching the stored choice.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useDispatch } from 'react-redux';
import { ScaStep } from '@/business/sca/components/ScaStep';
import { EnumTypeAlert, setAlertMessage } from '@/core/alerts/alertSlice';
import { THEME } from '@/core/brand/theme';
import { useAsync } from '@/core/sagas/useAsync';
import { UserStorage } from '@/core/storage/UserStorage';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { askForBiometrics } from '@/platform/biometrics';
import { BiometricsRefusal } from '@/platform/biometrics/BiometricsRefusal';
import { Message } from '@/ui/block/Message';
import { Fingerprint } from '@/ui/icons/Fingerprint';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';

/** Offers a finger or a face in place of the secret code. */
export function EnrollmentScaBiometrics({ onFocus, goToNextPage }: StepPageProps) {
  const { t } = useTranslation();
  useFocusEffect(onFocus);
  const dispatch = useDispatch();
  // The loading state holds both buttons: the first shows it and the second is disabled, so nobody
  // can skip the step while the prompt is still open.
  const [accept, { isLoading }] = useAsync(() => askForBiometrics(t('common.connect')), {
    onSuccess() {
      // If it can't be written, the secret code still works.
      UserStorage.setScaBiometricsActivated(true).catch(() => {});
      // Doesn't wait for the write above, so slow storage can't hold up the enrolment.
      goToNextPage();
    },
    onError(error) {
      // Saying no to the prompt is an answer and not a fault, so no alert appears and the user may
      // try again or decline.
      if (error instanceof BiometricsRefusal) return;
      dispatch(setAlertMessage({ title: t('errors.front.unknown_error'), type: EnumTypeAlert.Error }));
    },
  });
  return (
    <ScaStep
      picture={<Fingerprint size={54} color={THEME.primary.default} />}
      title={t('sca.scaBiometrics.title')}
      text={t('sca.scaBiometrics.desc')}
      footer={
        <>
          <Buttons.Primary
            label={t('common.yes')}
            withoutSpacing
            noMargin
            loading={isLoading}
            onPress={() => accept()}
          />
          <Buttons.Secondary
            label={t('common.notForNow')}
            withoutSpacing
            disabled={isLoading}
            onPress={() => goToNextPage()}
          />
        </>
      }
    >
      <Message withIcon content={t('sca.scaBiometrics.info')} />
    </ScaStep>
  );
}
