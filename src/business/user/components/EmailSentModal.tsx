import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { type TextKey, useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import type { MessageButton } from '@/ui/modals/MessageModal';
import { MessageModal } from '@/ui/modals/MessageModal';
import { MailSent } from '@/ui/pictures/MailSent';

type EmailSentModalProps = {
  /** The group of texts that tells what the e-mail is for. */
  texts: 'screens.resetPassword.confirmEmail' | 'screens.signup.validateAccount';
  /** Sends the e-mail again. */
  resend: Omit<MessageButton, 'label' | 'staysOpen'>;
};

/** Sends the user to the mailbox, and tells what to do when nothing has arrived. */
export function EmailSentModal({ texts, resend }: EmailSentModalProps) {
  const { t } = useTranslation();
  const text = (name: 'title' | 'body' | 'resendText' | 'notReceivedQuestion' | 'messageLight') =>
    t(`${texts}.${name}` satisfies TextKey);
  return (
    <MessageModal
      picture={MailSent}
      title={text('title')}
      text={text('body')}
      buttons={[{ ...resend, label: text('resendText'), staysOpen: true }]}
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
    </MessageModal>
  );
}
