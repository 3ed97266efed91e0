import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { MessageModal } from '@/ui/modals/MessageModal';
import { BrokenCup } from '@/ui/pictures/BrokenCup';

/** For a failure about which the user can do nothing but ask for help. */
export function TechnicalErrorScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  return (
    <MessageModal
      size={EnumModalSize.SMALL}
      picture={BrokenCup}
      title={t('screens.technicalError.title')}
      note={t('screens.technicalError.body')}
      buttons={[
        {
          label: t('common.contactSupport'),
          // Whoever closes the contacts finds the message again.
          staysOpen: true,
          onPress: () => navigate('MODAL_CONTACT_SUPPORT'),
        },
      ]}
    />
  );
}
