/*
 * Ends the enrolment by signing in again with the name of this phone. The button and any attempt
 * to leave run the same finish action, so the session is renewed whichever one the user picks. The
 * page doesn't navigate by itself: what follows is up to that sign-in.
 */
import { useFocusEffect } from '@react-navigation/native';
import { ScaStep } from '@/business/sca/components/ScaStep';
import { useGetDeviceName } from '@/business/sca/hooks/useGetDeviceName';
import { enrollmentSignin } from '@/business/sca/scaActions';
import { THEME } from '@/core/brand/theme';
import { useNoWayBack } from '@/core/navigation/useNoWayBack';
import { useAsync } from '@/core/sagas/useAsync';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { PhoneSecure } from '@/ui/pictures/PhoneSecure';
import type { StepPageProps } from '@/ui/steps/StepNavigatorDeprecated';

/**
 * Has the shape of a running task that never ends, so the guard below holds from the first render
 * on, and not just while the sign-in runs. Declared outside the component, it stays the same
 * object on every render.
 */
const ALWAYS = { isLoading: true, isRunning: () => true };

/** The phone is enrolled. Every way out reads the user anew: without that they would be asked to enrol again. */
export function EnrollmentSuccessScreen({ onFocus }: StepPageProps) {
  const { t } = useTranslation();
  useFocusEffect(onFocus);
  const deviceName = useGetDeviceName();
  // If the sign-in fails, loading ends and the button can be pressed again.
  const [finish, { isLoading }] = useAsync(() => enrollmentSignin({ deviceName }));
  // Handing over finish turns the closing cross into a second way to sign in, instead of a dead
  // button.
  useNoWayBack(ALWAYS, finish);
  return (
    <ScaStep
      picture={<PhoneSecure outcome="success" />}
      title={t('sca.enrollmentSuccess.title')}
      text={
        <Typography.MixedText
          weight="H4"
          textFamily="MUKTA_REGULAR"
          style={{ textAlign: 'center' }}
          textArray={[
            { key: 'phone', text: `"${deviceName}"`, textFamily: 'MUKTA_BOLD' },
            { key: 'desc', text: t('sca.enrollmentSuccess.desc') },
            {
              key: 'email',
              text: t('screens.helpAndAssistance.email'),
              textFamily: 'MUKTA_BOLD',
              color: THEME.primary.default,
            },
          ]}
        />
      }
      footer={
        <Buttons.Primary
          label={t('sca.enrollmentSuccess.button')}
          withoutSpacing
          noMargin
          loading={isLoading}
          onPress={() => finish()}
        />
      }
    />
  );
}
