/*
 * Draws documents as a list grouped by month, where a press on a row opens its document. The
 * parent owns the data, the loading flags and the ref; this component turns scrolling into
 * requests for the next page and a pull into a refresh. Its row callbacks keep their identity
 * while the documents change, so that memoised rows aren't drawn again when a page arrives.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, type ReactElement, type RefObject, useCallback, useEffect, useMemo, useRef } from 'react';
import {
  ActivityIndicator,
  type FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
} from 'react-native';
import { useDispatch } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { setDocumentEditor } from '@/business/invoice/documentSlice';
import type { Document } from '@/business/invoice/documentTypes';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { ListGroup } from '@/ui/list/ListGroup';
import { groupByMonth } from './groupByMonth';
import { ListItemInvoice } from './ListItemInvoice';

/** How far above the end of the content the next page is asked for. */
const NEAR_END = 1000;

const FOOTER = (
  <ActivityIndicator
    size="small"
    color={THEME.primary.default}
    style={{ marginVertical: scaleUsingHeight(8) }}
  />
);

type DocumentsListProps = {
  documents: readonly Document[];
  listRef: RefObject<FlatList | null>;
  isLoadingMore: boolean;
  isRefreshing: boolean;
  onLoadMore: () => void;
  onRefresh: () => void;
  /** Stands in place of an empty list. */
  empty?: ReactElement;
  /** Kept free below the last document. */
  bottomSpace: number;
};

/** Quotes or invoices by month. */
export const DocumentsList = memo(function DocumentsList({
  documents,
  listRef,
  isLoadingMore,
  isRefreshing,
  onLoadMore,
  onRefresh,
  empty,
  bottomSpace,
}: DocumentsListProps) {
  const dispatch = useDispatch();
  const { navigate } = useNavigation<Navigation>();
  // Sorting and grouping run again only for another array, so a change of the loading flags alone
  // costs neither.
  const months = useMemo(() => groupByMonth(documents), [documents]);

  // Lets open read the latest documents without depending on them. With documents among its
  // dependencies, each page would give the rows a new onPress and defeat their memo.
  const shown = useRef(documents);
  useEffect(() => {
    shown.current = documents;
  }, [documents]);
  const open = useCallback(
    (id: string) => {
      // Rows hand back only their id, so the whole document is looked up here and put in the store
      // before the next screen opens.
      const document = shown.current.find((each) => each.id === id)!;
      dispatch(setDocumentEditor(document));
      navigate(document.status === 'DRAFT' ? 'INVOICE_DOCUMENT_MANAGER' : 'INVOICE_DOCUMENT_SUMMARY');
    },
    [dispatch, navigate],
  );
  // Hands over plain values instead of the document, so the row's memo still finds them equal when
  // the same document is fetched again as a new object.
  const renderRow = useCallback(
    ({ item }: { item: Document }) => (
      <ListItemInvoice
        id={item.id}
        customerName={item.customer?.name ?? ''}
        title={item.title}
        status={item.status}
        amount={item.totalWithoutVAT}
        createdDate={item.createdAt}
        deadlineDate={item.dueDate}
        isLate={Boolean(item.isLate) && (item.status === 'WAITING' || item.status === 'SENT')}
        onPress={open}
      />
    ),
    [open],
  );

  function endScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    // With 400 visible, an offset of 5000 and a content of 6000, 5400 is at least 5000 and the
    // next page is due; at an offset of 4500, 4900 is not enough.
    const isNearEnd = layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR_END;
    // Asked for again at each fling, a slow page would never come.
    if (isNearEnd && !isLoadingMore) onLoadMore();
  }
  // Browsers tell nothing of momentum.
  const paging = Platform.OS === 'web' ? { onPaginate: onLoadMore } : { onMomentumScrollEnd: endScroll };

  return (
    <ListGroup
      {...paging}
      listRef={listRef}
      sections={months}
      renderSectionItem={renderRow}
      isLoading={isLoadingMore}
      footerSkeleton={FOOTER}
      refreshing={isRefreshing}
      onRefresh={onRefresh}
      ListEmptyComponent={empty}
      style={{ alignSelf: 'stretch' }}
      contentContainerStyle={{ paddingTop: scaleUsingHeight(16), paddingBottom: bottomSpace }}
    />
  );
});
