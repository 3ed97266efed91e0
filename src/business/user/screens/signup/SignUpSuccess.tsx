import type { ScreenProps } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { GenericMessageModal } from '@/ui/modals/GenericMessageModal';
import { Validated } from '@/ui/pictures/Validated';

/** The address is validated: the user may sign in. */
export function SignUpSuccess({ navigation }: ScreenProps<'MODAL_SIGN_UP_SUCCESS'>) {
  const { t } = useTranslation();
  return (
    <GenericMessageModal
      header={<Validated />}
      title={t('screens.signup.success.title')}
      messageStrong={t('screens.signup.success.body')}
      buttons={[
        {
          buttonKey: 'signIn',
          buttonComponent: Buttons.Primary,
          buttonLabel: t('screens.signup.success.button'),
          buttonWithoutSpacing: true,
          buttonOnClick: () =>
            navigation.navigate('APP', { screen: 'SIGNIN_EMAIL', params: { isLogOut: true } }),
        },
      ]}
    />
  );
}
