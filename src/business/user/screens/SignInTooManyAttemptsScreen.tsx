/*
 * Shows a large modal message with a padlock, its title, text and note taken from the
 * translations. The one button opens the contact page for support.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { MessageModal } from '@/ui/modals/MessageModal';
import { Padlock } from '@/ui/pictures/Padlock';

export function SignInTooManyAttemptsScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  return (
    <MessageModal
      picture={Padlock}
      title={t('screens.signin.tooManyAttempts.title')}
      text={t('screens.signin.tooManyAttempts.messageStrong')}
      note={t('screens.signin.tooManyAttempts.messageLight')}
      size={EnumModalSize.LARGE}
      buttons={[
        {
          label: t('screens.signin.tooManyAttempts.buttonNeedHelp'),
          // Pressing it only navigates. The entry is marked `staysOpen`, so the message is not
          // asked to close for the sake of the support modal.
          onPress: () => navigation.navigate('MODAL_CONTACT_SUPPORT'),
          staysOpen: true,
        },
      ]}
      testID="SignInTooManyAttemptsScreen"
    />
  );
}
