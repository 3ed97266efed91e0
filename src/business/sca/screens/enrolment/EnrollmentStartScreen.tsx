/*
 * Opens the enrolment: it shows the name of this phone with some explanations, and its button
 * leads to the modal that holds the steps. Nothing is registered here, and nothing is kept between
 * visits. Closing the modal on its early steps brings the user back to this page.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { SCAExplanations } from '@/business/sca/components/SCAExplanations';
import { ScaInfo } from '@/business/sca/components/ScaInfo';
import { ScaStep } from '@/business/sca/components/ScaStep';
import { useGetDeviceName } from '@/business/sca/hooks/useGetDeviceName';
import { useDisableAndroidBackButton } from '@/core/navigation/navigationHelpers';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { WhitePage } from '@/ui/pages/WhitePage';
import { PhoneSecure } from '@/ui/pictures/PhoneSecure';

/** Explains why this phone is to become the one that approves the user's operations. */
export function EnrollmentStartScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const deviceName = useGetDeviceName();
  // In React Native's back handling, true means that the press has been dealt with. Answering
  // false would let the default run, which leaves the page.
  useDisableAndroidBackButton(() => true);
  return (
    <WhitePage outsideTabNavigation headerSize="none" noPaddingTop>
      <ScaStep
        picture={<PhoneSecure size={124} />}
        title={t('sca.enrollmentStart.title')}
        text={t('sca.enrollmentStart.desc')}
        footer={
          <Buttons.Primary
            label={t('sca.enrollmentStart.button')}
            withoutSpacing
            noMargin
            onPress={() => navigate('MODAL_ENROLL_DEVICE')}
          />
        }
      >
        <ScaInfo title={t('sca.info.deviceName')} desc={deviceName} />
        <SCAExplanations />
      </ScaStep>
    </WhitePage>
  );
}
