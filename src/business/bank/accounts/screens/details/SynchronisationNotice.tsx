import { isAccountFailed, isAccountSyncing } from '@/business/bank/accounts/accountStatuses';
import { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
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

  function getProblem() {
    if (isAccountFailed(account.status)) {
      return {
        title: t('screens.accountDetails.accountDesyncronized.title'),
        content: t('screens.accountDetails.accountDesyncronized.desc', variables),
        buttonLabel: t('common.restart'),
      };
    }
    // The settings send the customer here to reconnect such a bank.
    if (account.status === EnumAccountStatuses.NEW_CHANNEL_AVAILABLE) {
      return {
        title: t('screens.newChannelAvailableInfo.title'),
        content: t('screens.newChannelAvailableInfo.singleAccount'),
        buttonLabel: t('screens.newChannelAvailableInfo.reconnectAccount'),
      };
    }
  }
  const problem = getProblem();
  if (problem) {
    return (
      <>
        <Message variant="warning" withIcon title={problem.title} content={problem.content} />
        <Buttons.Primary
          label={problem.buttonLabel}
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
