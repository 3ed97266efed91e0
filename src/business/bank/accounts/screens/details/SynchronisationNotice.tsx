import { isAccountFailed, isAccountSyncing } from '@/business/bank/accounts/accountStatuses';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { useReconnectAccount } from '@/business/bank/accounts/hooks/useReconnectAccount';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Message } from '@/ui/block/Message';
import { InProgress } from '@/ui/icons/InProgress';

type SynchronisationNoticeProps = { account: BankAccount; bankName: string };

/** Tells what keeps the account from being up to date, if anything does. */
export function SynchronisationNotice({ account, bankName }: SynchronisationNoticeProps) {
  const { t } = useTranslation();
  const reconnect = useReconnectAccount(account.id);
  // The next word of both texts follows the name directly.
  const variables = { bankName: bankName && `${bankName} ` };

  if (isAccountFailed(account.status)) {
    return (
      <>
        <Message
          variant="warning"
          withIcon
          title={t('screens.accountDetails.accountDesyncronized.title')}
          content={t('screens.accountDetails.accountDesyncronized.desc', variables)}
        />
        <Buttons.Primary
          label={t('common.restart')}
          icon={InProgress}
          color="warning"
          withoutSpacing
          onPress={reconnect}
        />
      </>
    );
  }
  if (!isAccountSyncing(account.status)) return null;
  return (
    <Message
      withIcon
      title={t('screens.accountDetails.syncingAccount.title')}
      content={t('screens.accountDetails.syncingAccount.desc', variables)}
    />
  );
}
