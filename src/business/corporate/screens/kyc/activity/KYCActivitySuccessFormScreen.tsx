/*
 * Confirms that the questionnaire was sent and leads back to the steps. The questionnaire page
 * arrives here by resetting the navigator to this page alone, so there is no earlier page of this
 * step to go back to, and the button uses `returnToSteps` instead.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { returnToSteps } from '@/business/corporate/screens/kyc/returnToSteps';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { PicturePage } from '@/ui/pages/PicturePage';
import { DocumentsGlass } from '@/ui/pictures/DocumentsGlass';

export function KYCActivitySuccessFormScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  return (
    <PicturePage
      picture={<DocumentsGlass />}
      title={t('screens.kyc.activity.successForm.title')}
      text={t('screens.kyc.activity.successForm.desc')}
    >
      <Buttons.Primary
        label={t('common.continue')}
        withoutSpacing
        noMargin
        onPress={() => returnToSteps(navigation)}
      />
    </PicturePage>
  );
}
