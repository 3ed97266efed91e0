/*
 * Shows either an invitation to add a first account or a list with the adding row on top and one
 * row for each account. The accounts come from the store, and mounting the screen dispatches a
 * fetch that refreshes them. Hooks decide which of the two pages is shown and whether the
 * suggestion of an own account appears. Rows lead to other screens by navigation, with the
 * account's id as the only thing handed over.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { fetchAccounts } from '@/business/bank/accounts/accountsActions';
import { selectAccounts, selectHasNewChannelAvailable } from '@/business/bank/accounts/accountsSelectors';
import { AddNewAccount } from '@/business/bank/accounts/components/AddNewAccount';
import { useHasAccountToShow } from '@/business/bank/accounts/hooks/useHasAccountToShow';
import { useMissingBanks } from '@/business/bank/accounts/hooks/useMissingBanks';
import { useHasStartedAccountOpening } from '@/business/corporate/hooks/useHasStartedAccountOpening';
import { useOfferActions } from '@/business/corporate/hooks/useOfferActions';
import { InternalAccountSuggestion } from '@/business/settings/components/InternalAccountSuggestion';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { useTranslation } from '@/core/texts/I18n';
import { BankAdd } from '@/ui/icons/BankAdd';
import { EnumListItemVariant } from '@/ui/list/EnumListItemVariant';
import { List } from '@/ui/list/List';
import type { ListItemData } from '@/ui/list/ListItems';
import { WhitePage } from '@/ui/pages/WhitePage';
import { AccountRow } from './AccountRow';
import { NewChannelBanner } from './NewChannelBanner';

/** All accounts of the customer, and the way to connect more. */
export function BankAccountsSettingsScreen() {
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const accounts = useSelector(selectAccounts);
  const hasNewChannel = useSelector(selectHasNewChannelAvailable);
  const hasStartedOpening = useHasStartedAccountOpening();
  const hasAccountToShow = useHasAccountToShow();
  const { canCreateProAccount } = useOfferActions();
  // Called for its effects alone, as the result is not used. Like the other hooks it must stay
  // above the early return.
  useMissingBanks();
  useEffect(() => {
    dispatch(fetchAccounts());
  }, [dispatch]);

  // Each entry names the `component` that draws it beside that component's props, which lets this
  // row and the account rows share one list.
  const addRow: ListItemData = {
    id: 'add',
    component: List.Item,
    label: t('screens.addAggregatedAccount.selectProvider.addBankTitle'),
    icon: BankAdd,
    iconSize: 26,
    withBackgroundIcon: false,
    variant: EnumListItemVariant.action,
    onPress: () => navigate('MODAL_CHOOSE_AGGREGATED_ACCOUNT'),
  };
  const accountRows = accounts.map((account) => ({
    id: account.id,
    component: AccountRow,
    account,
    // Only the id is passed, not the account.
    onPress: () => navigate('MODAL_ACCOUNT_DETAILS', { accountId: account.id }),
  }));

  // Comes after all hooks, because React needs the same hooks in the same order on each render,
  // whichever page is returned.
  if (!hasAccountToShow) {
    return (
      <WhitePage headerSize="large" outsideTabNavigation>
        <AddNewAccount />
      </WhitePage>
    );
  }
  // The page scrolls as a whole, so the list inside has its own scrolling turned off; otherwise
  // two scroll areas would be nested. With no accounts in the store the list still holds the
  // adding row.
  return (
    <WhitePage
      isScrollable
      headerSize="large"
      outsideTabNavigation
      contentContainerStyle={{ gap: 16, paddingBottom: scaleUsingHeight(150) }}
    >
      {hasNewChannel && <NewChannelBanner />}
      {canCreateProAccount && !hasStartedOpening && (
        <InternalAccountSuggestion style={{ width: 'auto', alignSelf: 'stretch', marginHorizontal: 16 }} />
      )}
      <List.ListItems
        scrollEnabled={false}
        style={{ alignSelf: 'stretch' }}
        data={[addRow, ...accountRows]}
      />
    </WhitePage>
  );
}
