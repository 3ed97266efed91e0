import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { EnumModalSize } from '@/ui/modals/EnumModalSize';
import { GenericMessageModal } from '@/ui/modals/GenericMessageModal';
import { Padlock } from '@/ui/pictures/Padlock';

export function SignInTooManyAttemptsScreen() {
  const { t } = useTranslation();
  const navigation = useNavigation<Navigation>();
  return (
    <GenericMessageModal
      header={<Padlock />}
      title={t('screens.signin.tooManyAttempts.title')}
      messageStrong={t('screens.signin.tooManyAttempts.messageStrong')}
      messageLight={t('screens.signin.tooManyAttempts.messageLight')}
      size={EnumModalSize.LARGE}
      buttons={[
        {
          buttonKey: 'need_help_button',
          buttonLabel: t('screens.signin.tooManyAttempts.buttonNeedHelp'),
          buttonOnClick: () => navigation.navigate('MODAL_CONTACT_SUPPORT'),
          buttonComponent: Buttons.Primary,
          buttonWithoutSpacing: true,
        },
      ]}
      testID="SignInTooManyAttemptsScreen"
    />
  );
}
