/*
 * Turns an account and its provider from the store into one list item. The provider supplies the
 * logo for the badge and a fallback for the texts, while the account's status decides whether the
 * description reports a problem or just says where the account is.
 */
import { useCallback } from 'react';
import { useSelector } from 'react-redux';
import { isAccountFailed, isAccountSyncing } from '@/business/bank/accounts/accountStatuses';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { selectProviderById } from '@/business/bank/accounts/aggregationSelectors';
import { AccountBadge } from '@/business/bank/accounts/components/AccountBadge';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { EnumListItemVariant } from '@/ui/list/EnumListItemVariant';
import { List } from '@/ui/list/List';

type AccountRowProps = { account: BankAccount; onPress: () => void };

/** An account in the settings: its name, and how it stands or where it is. */
export function AccountRow({ account, onPress }: AccountRowProps) {
  const { name, providerId, status, featured } = account;
  const { t } = useTranslation();
  const bank = useSelector(selectProviderById(providerId));
  // `||` also skips an empty branch name, so the order is branch, then bank, then undefined when
  // the store has no such provider.
  const bankLabel = bank?.branchName || bank?.name;
  const logoUrl = bank?.logoUrl;
  // React remounts a component whose identity changes, so the function passed as `icon` is kept
  // until the logo or the status differs.
  const badge = useCallback(
    () => <AccountBadge providerUri={logoUrl} accountStatus={status} />,
    [logoUrl, status],
  );

  // The state of the connection comes first: a featured account that has failed shows the failure,
  // not that it is featured. Only these states need a colour, hence an element for them and a
  // plain string otherwise.
  function describe() {
    const isFailed = isAccountFailed(status);
    if (isFailed || isAccountSyncing(status)) {
      return (
        <Typography.Text
          text={t(`screens.bankAccountsSettings.${isFailed ? 'accountFailed' : 'accountSyncing'}`)}
          family="MUKTA_REGULAR"
          weight="H6"
          color={isFailed ? THEME.warning.default : THEME.primary.default}
        />
      );
    }
    return featured ? t('screens.bankAccountsSettings.featuredAccount') : bankLabel || 'Zelto';
  }

  return (
    <List.Item
      label={name || bankLabel || '<Pas de Nom>'}
      desc={describe()}
      icon={badge}
      variant={EnumListItemVariant.transparent}
      withBackgroundIcon={false}
      onPress={onPress}
    />
  );
}
