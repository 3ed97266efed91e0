/*
 * Shows a picture with an explanation and one button that leads on to the questionnaire. It loads
 * and sends nothing itself; the target is a sibling page in the step navigator of the activity, so
 * this page works only where that route can be reached.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { PicturePage } from '@/ui/pages/PicturePage';
import { Checklist } from '@/ui/pictures/Checklist';

/** Why the questionnaire has to be filled in. */
export function KYCActivityPedagogicalDetailsScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  return (
    <PicturePage
      picture={<Checklist />}
      title={t('screens.kyc.activity.pedagogicalDetails.title')}
      text={t('screens.kyc.activity.pedagogicalDetails.desc')}
    >
      <Buttons.Primary
        label={t('screens.kyc.activity.pedagogicalDetails.cta')}
        withoutSpacing
        noMargin
        onPress={() => navigation.navigate('KYC_ACTIVITY_TYPEFORM')}
      />
    </PicturePage>
  );
}
