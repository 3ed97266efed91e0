/*
 * Shows in a modal that the address is validated and leads to the sign-in. ValidateAccount
 * replaces itself with this route once the user is verified. The button has staysOpen set;
 * goToSignIn does the leaving and passes isLogOut along.
 */
import type { ScreenProps } from '@/app/routes/records';
import { useTranslation } from '@/core/texts/I18n';
import { MessageModal } from '@/ui/modals/MessageModal';
import { Validated } from '@/ui/pictures/Validated';

/** The address is validated: the user may sign in. */
export function SignUpSuccess({ navigation }: ScreenProps<'MODAL_SIGN_UP_SUCCESS'>) {
  const { t } = useTranslation();
  const goToSignIn = () => navigation.navigate('APP', { screen: 'SIGNIN_EMAIL', params: { isLogOut: true } });
  return (
    <MessageModal
      picture={Validated}
      title={t('screens.signup.success.title')}
      text={t('screens.signup.success.body')}
      buttons={[{ label: t('screens.signup.success.button'), onPress: goToSignIn, staysOpen: true }]}
    />
  );
}
