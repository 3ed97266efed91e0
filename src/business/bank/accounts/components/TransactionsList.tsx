/*
 * Shows one account's transactions in sections by month, under the row of actions.
 * `useTransactionsMethods` supplies the loads and their state, the store supplies the
 * transactions, and `ListGroup` draws them and asks for further pages or a refresh. A failed load
 * replaces the list with `AccountError`, whereas a missed page keeps the list and offers a retry
 * at its end.
 */
import { useNavigation, useRoute, useScrollToTop } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect, useMemo } from 'react';
import { type FlatList, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation, ScreenProps } from '@/app/routes/records';
import type { BankAccount } from '@/business/bank/accounts/accountsTypes';
import { useTransactionsMethods } from '@/business/bank/accounts/hooks/useTransactionsMethods';
import { useTransactionsSurveys } from '@/business/bank/accounts/hooks/useTransactionsSurveys';
import { Transaction } from '@/business/bank/transactions/components/Transaction';
import { selectTransactionMonths } from '@/business/bank/transactions/transactionsSelectors';
import type { BankTransaction, TransactionsState } from '@/business/bank/transactions/transactionsTypes';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { formatDateToMonth } from '@/core/format/dateFormatters';
import { dayjs } from '@/core/format/frenchDates';
import { useTranslation } from '@/core/texts/I18n';
import { Typography } from '@/design-system/components/typography/Typography';
import { GenericError } from '@/ui/block/GenericError';
import { ListGroup } from '@/ui/list/ListGroup';
import { Skeleton } from '@/ui/skeleton/Skeleton';
import { useTabBarSpace } from '@/ui/tab-bar/useTabBarSpace';
import { AccountError } from './AccountError';
import { TransactionsListActions } from './actions/TransactionsListActions';
import { PanelArea } from './panels/PanelArea';

/**
 * Made once outside the component, so the footer gets the same element at each render.
 */
const LOADING = (
  <Skeleton.List containerStyle={{ paddingHorizontal: scaleUsingWidth(15) }}>
    <Skeleton.Transaction number={2} />
  </Skeleton.List>
);

/**
 * The ref comes from outside, so the owner of the list can scroll it too. It is `null` while no
 * list is mounted.
 */
export type ListRef = RefObject<FlatList | null>;

type TransactionsListProps = { account: BankAccount; listRef: ListRef };

/** The transactions of an account by month. Its loads and their failures are this account's alone: give it a key. */
export function TransactionsList({ account, listRef }: TransactionsListProps) {
  const { id: accountId, source: accountSource } = account;
  const { t } = useTranslation();
  const { navigate } = useNavigation<Navigation>();
  const loads = useTransactionsMethods(accountId);
  // Selects by account id, so transactions of other accounts in the store stay out of this list.
  const months = useSelector((state: { transactions: TransactionsState }) =>
    selectTransactionMonths(state, { accountId }),
  );
  // Sections are rebuilt when `months` changes and otherwise keep their identity, which spares the
  // list needless work. The title is formatted from the month; the transactions are passed on
  // untouched.
  const sections = useMemo(
    () => months.map(({ month, data }) => ({ title: formatDateToMonth(dayjs(month)), data })),
    [months],
  );
  useTransactionsSurveys(account);
  // Lets a tap on the tab that is already active bring the list back to its top.
  useScrollToTop(listRef);
  const { params } = useRoute<ScreenProps<'BANK_ACCOUNTS'>['route']>();
  // Each call for the top comes with parameters of its own.
  useEffect(() => {
    // While the failure panel stands in for the list the ref is empty, and the call does nothing.
    if (params?.fromTop) listRef.current?.scrollToOffset({ offset: 0 });
  }, [params, listRef]);
  const tabBarSpace = useTabBarSpace();

  // Hands over the whole transaction, and the source of its account with it. The callback keeps
  // its identity until the source changes, and so does `renderRow`, which depends on it.
  const open = useCallback(
    (transaction: BankTransaction) => navigate('TRANSACTION_INFORMATION', { transaction, accountSource }),
    [navigate, accountSource],
  );
  const renderRow = useCallback(
    ({ item }: { item: BankTransaction }) => <Transaction data={item} onPress={open} />,
    [open],
  );

  // Stands after the hooks, which have to run at each render. When the reload in `AccountError`
  // succeeds, `forgetFailure` clears the flag and the list returns.
  if (loads.hasFailed) {
    return (
      <PanelArea>
        <AccountError accountId={accountId} onReload={loads.forgetFailure} />
      </PanelArea>
    );
  }
  // Covers the first load and further pages, but not a refresh, which has its own indicator in the
  // list. While it holds, the footer shows the skeleton and the empty text is held back; otherwise
  // a first load would claim that there are no transactions before the answer is in.
  const isLoading = loads.isInitializing || loads.isLoadingMoreItems;
  // Or the transactions would seem to end here.
  const missingPage = loads.hasMissedPage ? <GenericError onRefreshPress={loads.loadMoreItems} /> : undefined;
  return (
    <View style={{ flex: 1, alignSelf: 'stretch' }}>
      <TransactionsListActions account={account} customStyle={{ marginBottom: scaleUsingHeight(16) }} />
      <ListGroup
        listRef={listRef}
        sections={sections}
        renderSectionItem={renderRow}
        isLoading={isLoading}
        ListFooterComponent={isLoading ? LOADING : missingPage}
        onPaginate={loads.loadMoreItems}
        refreshing={loads.isRefreshingItems}
        onRefresh={loads.refreshItems}
        ListEmptyComponent={
          isLoading ? undefined : (
            <Typography.Text
              text={t('screens.transactionsList.noTransactions')}
              family="MUKTA_REGULAR"
              weight="H4"
              centered
            />
          )
        }
        contentContainerStyle={{ paddingBottom: tabBarSpace + scaleUsingHeight(16) }}
      />
    </View>
  );
}
