/*
 * Lays out the tabs, the status chips and the list beneath them, for all customers or for a single
 * one. The tab and the filter are local state; each document type has its own `useDocumentList`,
 * and customers are left to `CustomersTab`. Gaining the focus loads the lists, changing the filter
 * asks the list in view for that status, and losing the focus clears the filter and scrolls back
 * to the start. Users who can't create documents get the company inquiry instead, and nothing is
 * loaded for them.
 */
import { useFocusEffect, useNavigation, useScrollToTop } from '@react-navigation/native';
import { type RefObject, useCallback, useEffectEvent, useMemo, useRef, useState } from 'react';
import { type FlatList, ScrollView, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { ACTIONS_MENU_BUTTON_SIZE } from '@/business/invoice/components/actions/actionsMenu';
import { EnumCustomerStatus } from '@/business/invoice/customerConstants';
import { selectCustomersCountByStatus } from '@/business/invoice/customerSelectors';
import { loadCount } from '@/business/invoice/documentActions';
import type { EnumDocumentStatus } from '@/business/invoice/documentConstants';
import {
  selectDocumentsCountByStatus,
  selectDocumentsCountByStatusByCustomer,
} from '@/business/invoice/documentSelectors';
import { useCanCreateDocuments } from '@/business/invoice/hooks/useCanCreateDocuments';
import { useHasDeletedLocalNotification } from '@/business/notifications/hooks/useHasDeletedLocalNotification';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { translateOr } from '@/core/texts/I18n';
import { GenericError } from '@/ui/block/GenericError';
import { WhitePage } from '@/ui/pages/WhitePage';
import { useTabBarSpace } from '@/ui/tab-bar/useTabBarSpace';
import { FilterChips } from '@/ui/tabs/FilterChips';
import type { TabItem } from '@/ui/tabs/TabItem';
import { Tabs } from '@/ui/tabs/Tabs';
import { CustomersTab } from './CustomersTab';
import { DocumentInquireKycCompany } from './DocumentInquireKycCompany';
import { DocumentsConfigurationButton } from './DocumentsConfigurationButton';
import { DocumentsList } from './DocumentsList';
import { EmptyTab } from './EmptyTab';
import { getFilters } from './getFilters';
import { ListCover } from './ListCover';
import { EnumTab, EnumTabIndex, useTabs, useTabsWithoutCustomerList } from './tabs';
import { useDocumentList } from './useDocumentList';

/**
 * A chip's id, not a status: it becomes undefined before it reaches the state or a list. The
 * counts use the same key for their total.
 */
const ALL = 'ALL';
const GAP = scaleUsingHeight(16);

/**
 * Does nothing when the list isn't drawn, as with the documents on the customers' tab.
 */
const showStart = <Item,>(list: RefObject<FlatList<Item> | null>) =>
  list.current?.scrollToOffset({ offset: 0, animated: false });

type DocumentBodyProps = {
  /** Without one, the documents of all customers, and the customers. */
  customerId?: string;
  initialTab?: EnumTab;
};

/** Quotes and invoices, and on the tab's own page the customers: by status, newest first. */
export function DocumentBody({ customerId, initialTab }: DocumentBodyProps) {
  const navigation = useNavigation<Navigation>();
  const dispatch = useDispatch();
  const { canCreateDocuments } = useCanCreateDocuments();
  const hasDismissedCard = useHasDeletedLocalNotification('CONFIGURATION_DOCUMENTS_NOTIFICATION');
  const { invoices, estimates } = useSelector(
    customerId ? selectDocumentsCountByStatusByCustomer : selectDocumentsCountByStatus,
  );
  const customers = useSelector(selectCustomersCountByStatus);

  const [tab, setTab] = useState<EnumTab>(EnumTab.invoice);
  // Undefined means no filter. It holds a document status or a customer status depending on the
  // tab, hence the casts, and has to be reset whenever the tab changes.
  const [filter, setFilter] = useState<string>();
  // The filter belongs to the tab in view; the other type's list is asked for without one.
  const statusFor = (each: EnumTab) =>
    each === tab ? (filter as EnumDocumentStatus | undefined) : undefined;
  // Both hooks run at each drawing, whatever the tab, because React needs the same hooks in the
  // same order. Customers have no such list, so `list` is undefined on their tab.
  const lists = {
    INVOICE: useDocumentList({ type: 'INVOICE', customerId, status: statusFor('INVOICE') }),
    ESTIMATE: useDocumentList({ type: 'ESTIMATE', customerId, status: statusFor('ESTIMATE') }),
    CUSTOMER: undefined,
  };
  const list = lists[tab];
  const listRef = useRef<FlatList>(null);
  useScrollToTop(listRef);
  const chipsRef = useRef<FlatList<TabItem>>(null);

  function changeTab(next: EnumTab) {
    if (next === tab) return;
    setTab(next);
    setFilter(undefined);
    showStart(chipsRef);
    // The list about to appear has had no status so far, which fits the filter just cleared.
    lists[next]?.complete();
  }

  function changeFilter(status: string, index: number) {
    // Comes before the comparison, so that tapping the active chip still brings it to the middle.
    chipsRef.current?.scrollToIndex({ index, viewPosition: 0.5, animated: true });
    const wanted = status === ALL ? undefined : status;
    if (wanted === filter) return;
    setFilter(wanted);
    // The status is handed over because `list` still comes from the drawing with the former
    // filter.
    list?.show(wanted as EnumDocumentStatus | undefined);
  }

  // An effect event sees the latest tab, lists and counts without being a dependency. Otherwise
  // each change of these would run the focus effect again, and its cleanup would clear the filter.
  const enter = useEffectEvent(() => {
    if (!canCreateDocuments) return;
    // A customer's page loads both types at once and needs no overall counts.
    if (customerId) {
      lists.INVOICE.show();
      lists.ESTIMATE.show();
      return;
    }
    list?.show();
    // The counts are fetched here while their total is missing; later visits find it in the store.
    if (!(ALL in invoices)) dispatch(loadCount());
  });
  const enterAt = useEffectEvent((first: EnumTab) => {
    setTab(first);
    setFilter(undefined);
    // Later the user's own choice counts.
    navigation.setParams({ initialTab: undefined });
  });
  // With `initialTab` set to CUSTOMER, say, the first run selects that tab, clears the parameter
  // and loads nothing. The cleared parameter changes the callback, so a second run calls `enter`
  // with the customers in view.
  useFocusEffect(
    useCallback(() => {
      // Not as it loses the focus: a browser moves nothing that is covered.
      showStart(chipsRef);
      // Without the parameter this runs again, with the tab in view.
      if (initialTab) {
        enterAt(initialTab);
        return;
      }
      enter();
      // Runs as the page loses the focus. The next `enter` calls `show` without a status, which
      // matches the cleared filter.
      return () => {
        showStart(listRef);
        setFilter(undefined);
      };
    }, [initialTab]),
  );

  const counts = { invoices, estimates, customers };
  // The count comes first and the list's own total replaces it while missing. If both are unknown
  // the result is false, so nothing is called empty before it is known.
  const isEmpty = {
    INVOICE: (invoices.ALL ?? lists.INVOICE.total) === 0,
    ESTIMATE: (estimates.ALL ?? lists.ESTIMATE.total) === 0,
    CUSTOMER: customers.active + customers.archived === 0,
  };
  // Keeps the same element until the tab changes, so a new drawing of the page doesn't hand the
  // lists a new one.
  const empty = useMemo(() => <EmptyTab tab={tab} />, [tab]);
  const allTabs = useTabs({ onChange: changeTab });
  const ownTabs = useTabsWithoutCustomerList({ onChange: changeTab });
  const labels = tab === EnumTab.customer ? 'customer.status' : 'document.status';
  // The card is for those who have neither invoices nor quotes; customers don't matter.
  const hasCard = !hasDismissedCard && canCreateDocuments && isEmpty.INVOICE && isEmpty.ESTIMATE;

  const tabBarSpace = useTabBarSpace();
  // The last amount or date would lie under the button for good.
  const bottomSpace = tabBarSpace + GAP + (customerId ? 0 : ACTIONS_MENU_BUTTON_SIZE + GAP);
  // Depends on the whole tab and not on the filter: a status without documents, among others that
  // have some, doesn't bring it up. A customer's page never passes it.
  const shownEmpty = !customerId && isEmpty[tab] ? empty : undefined;

  return (
    <WhitePage headerSize="large" style={{ alignItems: 'stretch' }}>
      {hasCard && (
        <View style={{ marginHorizontal: scaleUsingWidth(16), marginTop: GAP / 2, marginBottom: GAP / 2 }}>
          <DocumentsConfigurationButton />
        </View>
      )}
      <View style={{ marginHorizontal: scaleUsingWidth(16) }}>
        <Tabs
          data={customerId ? ownTabs : allTabs}
          activeId={EnumTabIndex[tab]}
          disabled={!canCreateDocuments}
        />
      </View>
      <View style={{ marginVertical: GAP / 2 }}>
        <FilterChips
          ref={chipsRef}
          data={getFilters(tab, counts).map((status, index) => ({
            id: status,
            label: translateOr(`${labels}.${status}`, 'document.status.ALL'),
            // The index is the chip's place in the same array that the row draws, as
            // `scrollToIndex` requires.
            onChange: () => changeFilter(status, index),
          }))}
          activeId={filter ?? (tab === EnumTab.customer ? EnumCustomerStatus.active : ALL)}
          style={{ paddingHorizontal: scaleUsingWidth(12) }}
        />
      </View>
      {canCreateDocuments ? (
        <View key={`${tab} ${filter}`} style={{ flex: 1 }}>
          {!list && (
            <CustomersTab
              status={filter as EnumCustomerStatus | undefined}
              empty={shownEmpty}
              bottomSpace={bottomSpace}
            />
          )}
          {list?.hasFailed && (
            <View style={{ padding: scaleUsingWidth(16) }}>
              <GenericError onRefreshPress={list.reload} />
            </View>
          )}
          {list?.documents && !list.hasFailed && (
            <DocumentsList
              documents={list.documents}
              listRef={listRef}
              isLoadingMore={list.isLoadingMore}
              isRefreshing={list.isRefreshing}
              onLoadMore={list.loadMore}
              onRefresh={list.pull}
              empty={shownEmpty}
              bottomSpace={bottomSpace}
            />
          )}
          <ListCover isLoading={Boolean(list?.isCovered)} />
        </View>
      ) : (
        <ScrollView contentContainerStyle={{ paddingBottom: tabBarSpace + GAP }}>
          <DocumentInquireKycCompany />
        </ScrollView>
      )}
    </WhitePage>
  );
}
