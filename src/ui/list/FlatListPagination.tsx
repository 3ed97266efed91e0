import type { ReactElement, Ref } from 'react';
import { FlatList } from 'react-native';
import type { ListViewProps } from './ListView';
import { DEFAULT_LIST_THRESHOLD, useListPagination } from './useListPagination';

export type FlatListPaginationProps<Item> = Omit<ListViewProps<Item>, 'refreshing' | 'ref'> & {
  /** Asks for the next page. */
  onPaginate?: () => void;
  /** Whether a page loads. */
  isLoading?: boolean;
  /** Without it the list can't be pulled. */
  onRefresh?: () => void;
  refreshing?: boolean;
  /** Shows below the list while a page loads. */
  footerSkeleton?: ReactElement;
  listRef?: Ref<FlatList<Item>>;
};

/** A list that loads more as the user scrolls. */
export function FlatListPagination<Item>({
  onPaginate,
  isLoading = false,
  data,
  refreshing = false,
  footerSkeleton,
  listRef,
  ...listProps
}: FlatListPaginationProps<Item>) {
  const reachEnd = useListPagination({ onPaginate, isLoading, itemCount: data.length });
  return (
    <FlatList
      ref={listRef}
      data={data}
      refreshing={refreshing}
      onEndReached={reachEnd}
      onEndReachedThreshold={DEFAULT_LIST_THRESHOLD}
      ListFooterComponent={isLoading ? footerSkeleton : undefined}
      {...listProps}
    />
  );
}
