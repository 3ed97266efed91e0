import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { initResetPassword } from '@/business/user/userActions';
import { selectFormValues } from '@/business/user/userSelectors';
import type { FormsState } from '@/business/user/userTypes';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useAsync } from '@/core/sagas/useAsync';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Typography } from '@/design-system/components/typography/Typography';
import { GenericMessageModal } from '@/ui/modals/GenericMessageModal';
import { MailSent } from '@/ui/pictures/MailSent';

/** Sends the e-mail with the link for a new password when it comes to the front, and again on demand. */
export function ResetPasswordConfirm() {
  const { t } = useTranslation();
  const dispatchPromise = useDispatchPromise();
  const { email } = useSelector((state: { forms: FormsState }) => selectFormValues(state, 'signInForm'));
  const [send, { isLoading }] = useAsync(
    useCallback(
      (successFeedback: boolean) => dispatchPromise(initResetPassword({ email, successFeedback })),
      [dispatchPromise, email],
    ),
  );
  useFocusEffect(
    useCallback(() => {
      send(false);
    }, [send]),
  );

  return (
    <GenericMessageModal
      header={<MailSent />}
      title={t('screens.resetPassword.confirmEmail.title')}
      messageStrong={t('screens.resetPassword.confirmEmail.body')}
      buttons={[
        {
          buttonKey: 'resend',
          buttonComponent: Buttons.Ternary,
          buttonLabel: t('screens.resetPassword.confirmEmail.resendText'),
          buttonOnClick: () => send(true),
          buttonLoading: isLoading,
        },
      ]}
    >
      <Typography.Text
        text={t('screens.resetPassword.confirmEmail.notReceivedQuestion')}
        family="MUKTA_BOLD"
        weight="H4"
        centered
        style={{ marginTop: scaleUsingHeight(15) }}
      />
      <Typography.Text
        text={t('screens.resetPassword.confirmEmail.messageLight')}
        family="MUKTA_LIGHT"
        weight="H4"
        color={THEME.info[500]}
        centered
      />
    </GenericMessageModal>
  );
}
