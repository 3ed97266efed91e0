import { useCallback, useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { ScreenProps } from '@/app/routes/records';
import { usePollUser } from '@/business/user/hooks/usePollUser';
import { sendValidationEmail } from '@/business/user/userActions';
import { selectAuthenticatedUser } from '@/business/user/userSelectors';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useAsync } from '@/core/sagas/useAsync';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { GenericMessageModal } from '@/ui/modals/GenericMessageModal';
import { MailSent } from '@/ui/pictures/MailSent';

/** Stops at the sign-in whoever hasn't validated the address yet, until that is done. */
export function ValidateAccount({ navigation }: ScreenProps<'MODAL_SIGN_UP_VALIDATE'>) {
  const { t } = useTranslation();
  const isVerified = useSelector(selectAuthenticatedUser)?.emailVerified;
  const dispatchPromise = useDispatchPromise();
  const [resend, { isLoading }] = useAsync(
    useCallback(() => dispatchPromise(sendValidationEmail()), [dispatchPromise]),
  );
  usePollUser();
  useEffect(() => {
    if (isVerified) navigation.replace('MODAL_SIGN_UP_SUCCESS');
  }, [isVerified, navigation]);

  return (
    <GenericMessageModal
      header={<MailSent />}
      title={t('screens.signup.validateAccount.title')}
      messageStrong={t('screens.signup.validateAccount.body')}
      buttons={[
        {
          buttonKey: 'resend',
          buttonComponent: Buttons.Primary,
          buttonLabel: t('screens.signup.validateAccount.resendText'),
          buttonOnClick: resend,
          buttonLoading: isLoading,
          buttonWithoutSpacing: true,
        },
      ]}
    >
      <Typography.Text
        text={t('screens.signup.validateAccount.notReceivedQuestion')}
        family="MUKTA_BOLD"
        weight="H4"
        centered
        style={{ marginTop: scaleUsingHeight(15) }}
      />
      <Typography.Text
        text={t('screens.signup.validateAccount.messageLight')}
        family="MUKTA_LIGHT"
        weight="H4"
        color={THEME.info[500]}
        centered
      />
    </GenericMessageModal>
  );
}
