/*
 * Offers a button that opens the screen suited to the trouble an account has. The status is
 * checked first for two special cases, then the flags worked out by TdaeAggregatedAccountItem
 * decide between the widget for new credentials and the failure modal. The sortKey is carried
 * along for the widget alone.
 */
import { useNavigation } from '@react-navigation/native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { EnumWidgetType } from '@/business/bank/accounts/aggregationConstants';
import { selectProviderById } from '@/business/bank/accounts/aggregationSelectors';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Unlink } from '@/ui/icons/Unlink';

type TdaeAggregatedAccountResyncButtonProps = {
  sortKey: string;
  account: BankAccount;
  isDesynchronized: boolean;
  isFailed: boolean;
};

/** Leads to what makes the account work again. */
export function TdaeAggregatedAccountResyncButton({
  sortKey,
  account: { id: accountId, status, providerId },
  isDesynchronized,
  isFailed,
}: TdaeAggregatedAccountResyncButtonProps) {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const provider = useSelector(selectProviderById(providerId));

  function repair() {
    // The provider may not be found in the store, in which case both fields are undefined and the
    // modals open without them.
    const bank = { name: provider?.name, logo: provider?.logoUrl };
    // These two statuses are tested before the flag, so they lead to their own modals even if the
    // account also counts as out of sync.
    if (status === EnumAccountStatuses.USER_ACTION_REQUIRED) {
      navigate('MODAL_TAVIX_USER_ACTION_REQUIRED', bank);
    } else if (status === EnumAccountStatuses.PASSWORD_CHANGE_REQUIRED) {
      navigate('MODAL_TAVIX_PASSWORD_CHANGE_REQUIRED', bank);
    } else if (isDesynchronized) {
      // Opens the credentials widget for this very account. The period's sortKey and the redirect
      // flag go with it as parameters, since the widget lies outside the funnel.
      navigate('MODAL_ADD_AGGREGATED_ACCOUNT', {
        screen: 'AGGREGATED_WIDGET',
        params: { type: EnumWidgetType.EditCredentials, accountId, redirectToTDAE: true, sortKey },
      });
    } else {
      // What remains is an account that is in sync but failed, because the row shows this button
      // only if at least one of the two flags is set.
      navigate('MODAL_TAVIX_FAILED', bank);
    }
  }

  // Colour and label depend on isFailed alone, whereas repair looks at the status first. Changing
  // the one doesn't change the other.
  return (
    <Buttons.Ternary
      icon={Unlink}
      iconSize={24}
      color={isFailed ? 'danger' : 'default'}
      label={t(
        `screens.services.urssaf.declaration.accountsSelection.aggregatedAccounts.${
          isFailed ? 'accountFailed' : 'resynchronizeAccount'
        }`,
      )}
      withoutSpacing
      onPress={repair}
      style={{ alignSelf: 'flex-start', marginBottom: scaleUsingHeight(12) }}
    />
  );
}
