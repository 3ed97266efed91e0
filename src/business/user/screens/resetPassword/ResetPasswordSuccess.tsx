import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { useHandleSignin } from '@/business/user/hooks/useHandleSignin';
import { useHandleSigninPayload } from '@/business/user/hooks/useHandleSigninPayload';
import { navigationRef } from '@/core/navigation/navigationRef';
import { useTranslation } from '@/core/texts/I18n';
import { MessageModal } from '@/ui/modals/MessageModal';
import { Validated } from '@/ui/pictures/Validated';

/** The link behind the new password leads here, also somebody in the middle of the steps after a sign-in. */
export function ResetPasswordSuccess({ navigation }: ScreenProps<'MODAL_RESET_PASSWORD_SUCCESS'>) {
  const { t } = useTranslation();
  const handleSignin = useHandleSignin();
  const payload = useHandleSigninPayload();
  const group = useSelector(selectCorporate) ? 'logged' : 'not_logged';

  function goOn() {
    if (group === 'not_logged') {
      navigation.navigate('APP', { screen: 'SIGNIN_EMAIL', params: { isLogOut: true } });
      return;
    }
    const front = navigationRef.getRootState()?.routes[0].state?.routes.at(-1)?.name;
    navigation.navigate('APP');
    // The sign-in that runs there, as with a finger, leads on by itself.
    if (front !== 'SIGNIN_EMAIL') handleSignin(payload);
  }

  return (
    <MessageModal
      picture={Validated}
      title={t('screens.resetPassword.success.title')}
      text={t(`screens.resetPassword.success.${group}.body`)}
      buttons={[
        { label: t(`screens.resetPassword.success.${group}.button`), onPress: goOn, staysOpen: true },
      ]}
    />
  );
}
