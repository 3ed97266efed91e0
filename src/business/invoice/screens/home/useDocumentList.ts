import { useIsFocused } from '@react-navigation/native';
import { useCallback, useMemo, useState } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import {
  loadDocuments,
  loadDocumentsByCustomer,
  loadNextDocuments,
  loadNextDocumentsByCustomer,
} from '@/business/invoice/documentActions';
import type { EnumDocumentStatus, EnumDocumentType } from '@/business/invoice/documentConstants';
import { type State, selectHasFetchedAll, selectLoadedDocuments } from '@/business/invoice/documentSelectors';
import type { Document } from '@/business/invoice/documentTypes';
import { useAsync } from '@/core/sagas/useAsync';

type ListOptions = {
  type: EnumDocumentType;
  /** Without a customer, the documents of all. */
  customerId?: string;
  status?: EnumDocumentStatus;
};

const keepLast = () => true;

/**
 * The documents of one tab, and the loads that bring them. Each list in the store has pages of its own: whatever comes
 * late for another status, tab or customer never shows here.
 */
export function useDocumentList({ type, customerId, status }: ListOptions) {
  const query = useMemo(() => ({ type, customerId, status }), [type, customerId, status]);
  const isFocused = useIsFocused();
  const hasAll = useSelector((state: State) => selectHasFetchedAll(state, query));
  const documents = useSelector(
    (state: State) => selectLoadedDocuments(state, query),
    // Under another screen nothing is drawn anew, however often that one saves.
    isFocused ? shallowEqual : keepLast,
  );

  /** Of the list that came last. The sign-in has loaded one with every status. */
  const [loadedStatus, setLoadedStatus] = useState<EnumDocumentStatus>();
  const [isPull, setIsPull] = useState(false);
  const [runFirst, first] = useAsync(
    (wanted?: EnumDocumentStatus) =>
      customerId
        ? loadDocumentsByCustomer({ type, customerId, status: wanted })
        : loadDocuments({ type, status: wanted }),
    { newestWins: true },
  );
  const [nextOf, setNextOf] = useState<EnumDocumentStatus>();
  const [runNext, next] = useAsync(
    () => (customerId ? loadNextDocumentsByCustomer({ ...query, customerId }) : loadNextDocuments(query)),
    { newestWins: true },
  );

  const { isRunning: isLoadingFirst } = first;
  const load = useCallback(
    async (wanted: EnumDocumentStatus | undefined) => {
      const loaded = (await runFirst(wanted)) as Document[] | null;
      if (loaded) setLoadedStatus(wanted);
    },
    [runFirst],
  );

  // The same functions at every drawing: the rows aren't drawn anew for a count or a spinner.
  const pull = useCallback(() => {
    const isLoading = isLoadingFirst();
    // The cover of a load that it replaces stays.
    setIsPull((wasPull) => wasPull || !isLoading);
    load(status);
  }, [isLoadingFirst, load, status]);
  const loadMore = useCallback(() => {
    setNextOf(status);
    runNext();
  }, [runNext, status]);

  const isOtherList = !hasAll && loadedStatus !== status;
  return {
    documents,
    /** How many documents of the type there are, once all of them are here. */
    total: hasAll && !status ? documents?.length : undefined,
    /** The former list isn't the one that was asked for, or not the newest. */
    isCovered: isFocused && (first.isLoading ? !isPull : !documents && !first.error),
    isRefreshing: first.isLoading && isPull,
    isLoadingMore: next.isLoading && nextOf === status,
    hasFailed: !first.isLoading && Boolean(first.error) && (isOtherList || !documents),

    /** Asks the server for a list, unless all of it is here. */
    show(wanted?: EnumDocumentStatus) {
      if (hasAll) return;
      setIsPull(false);
      load(wanted);
    },
    /** For a tab that comes into view without a status: what is held shows at once. */
    complete() {
      if (hasAll || (documents && !loadedStatus && !first.isLoading)) return;
      setIsPull(false);
      load(undefined);
    },
    reload() {
      setIsPull(false);
      load(status);
    },
    pull,
    loadMore,
  };
}
