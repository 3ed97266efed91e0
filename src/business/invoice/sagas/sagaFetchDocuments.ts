/*
 * Fetches documents a page at a time and puts each page in the store. Every request goes through
 * fetchPage, which returns the documents of the page as well. A first page is asked for without a
 * token; a later one takes its token from the store, where it is looked up by the same query.
 */
import { call, put, select } from 'redux-saga/effects';
import { loadCount, loadCountByCustomer } from '@/business/invoice/documentActions';
import { MAX_DOCUMENTS_BY_TYPE } from '@/business/invoice/documentConstants';
import { selectNextPageToken } from '@/business/invoice/documentSelectors';
import { addDocumentsPage, openCustomerDocuments } from '@/business/invoice/documentSlice';
import type { Document, DocumentsQuery } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { readAfterOrders } from '@/core/sagas/giveOrder';
import { withAlert } from '@/core/sagas/withAlert';

type Load = { payload: DocumentsQuery };
/**
 * One shared array, so that having nothing to give doesn't make a new value each time.
 */
const NONE: Document[] = [];
type PageOptions = { pageToken?: string; isUpdate?: boolean };

function* fetchPage(query: DocumentsQuery, { pageToken, isUpdate }: PageOptions = {}) {
  const page = yield* readAfterOrders('documents', call(InvoiceApi.getDocuments, query, pageToken));
  // A first page, not narrowed to a status, that has fewer documents than the maximum is all there
  // is. A page of exactly the maximum doesn't count as whole: more may follow.
  const isWhole = !pageToken && !query.status && page.data.length < MAX_DOCUMENTS_BY_TYPE;
  yield put(addDocumentsPage({ ...query, ...page, pageToken, isWhole, isUpdate }));
  return page.data;
}

export const sagaFetchFirstPage = withAlert(fetchPage);

export function* sagaFetchDocuments({ payload }: Load) {
  const documents = yield* sagaFetchFirstPage(payload);
  // The list shows without them.
  yield put(loadCount());
  return documents;
}

export function* sagaFetchDocumentsByCustomer({
  payload,
}: {
  payload: DocumentsQuery & { customerId: string };
}) {
  const { customerId } = payload;
  // Comes before the request, so the store knows whose documents are open by the time their page
  // arrives.
  yield put(openCustomerDocuments(customerId));
  yield put(loadCountByCustomer({ customerId }));
  return yield* sagaFetchFirstPage(payload);
}

/** For one customer as for all. */
export const sagaFetchNextDocuments = withAlert(
  function* ({ payload }: Load) {
    // Without a token for this query there is no further page, and no request is made.
    const pageToken: string | null | undefined = yield select(selectNextPageToken, payload);
    return pageToken ? yield* fetchPage(payload, { pageToken }) : NONE;
  },
  { gives: () => NONE },
);
