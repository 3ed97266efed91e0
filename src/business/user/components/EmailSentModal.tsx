import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { type TextKey, useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { GenericMessageModal, type MessageModalButton } from '@/ui/modals/GenericMessageModal';
import { MailSent } from '@/ui/pictures/MailSent';

type EmailSentModalProps = {
  /** The group of texts that tells what the e-mail is for. */
  texts: 'screens.resetPassword.confirmEmail' | 'screens.signup.validateAccount';
  /** Sends the e-mail again. */
  resend: Omit<MessageModalButton, 'buttonKey' | 'buttonLabel'>;
};

/** Sends the user to the mailbox, and tells what to do when nothing has arrived. */
export function EmailSentModal({ texts, resend }: EmailSentModalProps) {
  const { t } = useTranslation();
  const text = (name: 'title' | 'body' | 'resendText' | 'notReceivedQuestion' | 'messageLight') =>
    t(`${texts}.${name}` satisfies TextKey);
  return (
    <GenericMessageModal
      header={<MailSent />}
      title={text('title')}
      messageStrong={text('body')}
      buttons={[{ ...resend, buttonKey: 'resend', buttonLabel: text('resendText') }]}
    >
      <Typography.Text
        text={text('notReceivedQuestion')}
        family="MUKTA_BOLD"
        weight="H4"
        centered
        style={{ marginTop: scaleUsingHeight(15) }}
      />
      <Typography.Text
        text={text('messageLight')}
        family="MUKTA_LIGHT"
        weight="H4"
        color={THEME.info[500]}
        centered
      />
    </GenericMessageModal>
  );
}
