/*
 * Shows the request for a new password, with or without a way to reconnect from here.
 * `SliderContent` asks for the button and passes the account's id.
 */
import { useReconnectAccount } from '@/business/bank/accounts/hooks/useReconnectAccount';
import { useTranslation } from '@/core/texts/I18n';
import { Password } from '@/ui/pictures/Password';
import { PanelText } from './panels/PanelText';
import { StatusPanel } from './panels/StatusPanel';

type TavixNewPasswordProps = {
  /** Adds a button that renews the credentials of `accountId`. */
  footerButton?: boolean;
  /**
   * Used for reconnecting alone, so a caller that shows no button can leave it out.
   */
  accountId?: string;
};

/** The bank wants the customer to choose a new password there. */
export function TavixNewPassword({ footerButton = false, accountId }: TavixNewPasswordProps) {
  const { t } = useTranslation();
  // Called even when no button is shown, since a hook may not depend on a condition. Nothing is
  // reconnected until the button is pressed.
  const reconnect = useReconnectAccount(accountId);
  return (
    <StatusPanel
      top={<Password size={120} />}
      title={t('screens.tavixNewPassword.title')}
      button={footerButton ? { label: t('screens.tavixNewPassword.button'), onPress: reconnect } : undefined}
    >
      <PanelText
        text={[
          t('screens.tavixNewPassword.desc.part2'),
          t('screens.tavixNewPassword.desc.part3'),
          t('screens.tavixNewPassword.desc.part4'),
          t('screens.tavixNewPassword.desc.part5'),
          t('screens.tavixNewPassword.desc.part6'),
        ]}
      />
    </StatusPanel>
  );
}
