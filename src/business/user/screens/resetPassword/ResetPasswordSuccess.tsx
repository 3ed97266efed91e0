import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { useHandleSignin } from '@/business/user/hooks/useHandleSignin';
import { useHandleSigninPayload } from '@/business/user/hooks/useHandleSigninPayload';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { GenericMessageModal } from '@/ui/modals/GenericMessageModal';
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
    navigation.navigate('APP');
    handleSignin(payload);
  }

  return (
    <GenericMessageModal
      header={<Validated />}
      title={t('screens.resetPassword.success.title')}
      messageStrong={t(`screens.resetPassword.success.${group}.body`)}
      buttons={[
        {
          buttonKey: 'continue',
          buttonComponent: Buttons.Primary,
          buttonLabel: t(`screens.resetPassword.success.${group}.button`),
          buttonOnClick: goOn,
          buttonWithoutSpacing: true,
        },
      ]}
    />
  );
}
