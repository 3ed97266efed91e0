/*
 * Chooses between a notice of a running synchronisation, nothing at all, and a warning with a
 * button to reconnect. The order of the checks matters: syncing comes first, then the healthy
 * case, and whatever is left gets the warning. The status also decides the wording.
 */
import {
  isAccountFailed,
  isAccountSynchronized,
  isAccountSyncing,
} from '@/business/bank/accounts/accountStatuses';
import { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { useReconnectAccount } from '@/business/bank/accounts/hooks/useReconnectAccount';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Message } from '@/ui/block/Message';
import { InProgress } from '@/ui/icons/InProgress';

type SynchronisationNoticeProps = { account: BankAccount; bankName: string };

/** Tells what keeps the account from being up to date, if anything does. */
export function SynchronisationNotice({ account: { id, status }, bankName }: SynchronisationNoticeProps) {
  const { t } = useTranslation();
  const reconnect = useReconnectAccount(id);
  // The next word of both texts follows the name directly.
  const variables = { bankName: bankName && `${bankName} ` };

  // No button here, so a reconnection can't be started from this notice while the account is
  // syncing.
  if (isAccountSyncing(status)) {
    return (
      <Message
        withIcon
        title={t('screens.accountDetails.syncingAccount.title')}
        content={t('screens.accountDetails.syncingAccount.desc', variables)}
      />
    );
  }
  // A status that counts as both synchronised and failed still gets the warning.
  if (isAccountSynchronized(status) && !isAccountFailed(status)) return null;

  // The settings send the customer here to reconnect such a bank.
  const hasMoved = status === EnumAccountStatuses.NEW_CHANNEL_AVAILABLE;
  // Both cases give title, content and button label in this order, which the destructuring relies
  // on. The button does the same in each; just its label differs.
  const [title, content, buttonLabel] = hasMoved
    ? [
        t('screens.newChannelAvailableInfo.title'),
        t('screens.newChannelAvailableInfo.singleAccount'),
        t('screens.newChannelAvailableInfo.reconnectAccount'),
      ]
    : [
        t('screens.accountDetails.accountDesyncronized.title'),
        t('screens.accountDetails.accountDesyncronized.desc', variables),
        t('common.restart'),
      ];
  return (
    <>
      <Message variant="warning" withIcon title={title} content={content} />
      <Buttons.Primary
        label={buttonLabel}
        icon={InProgress}
        color="warning"
        withoutSpacing
        onPress={reconnect}
      />
    </>
  );
}
