import { call, put, select } from 'redux-saga/effects';
import { loadCountByCustomer } from '@/business/invoice/documentActions';
import { MAX_DOCUMENTS_BY_TYPE } from '@/business/invoice/documentConstants';
import { selectDocumentsChanges, selectNextPageToken } from '@/business/invoice/documentSelectors';
import { addDocumentsPage, openCustomerDocuments } from '@/business/invoice/documentSlice';
import type { Document, DocumentsPage, DocumentsQuery } from '@/business/invoice/documentTypes';
import { InvoiceApi } from '@/business/invoice/InvoiceApi';
import { sagaFetchCountByStatus } from '@/business/invoice/sagas/sagaFetchCountByStatus';
import { attempt } from '@/core/sagas/attempt';
import { withAlert } from '@/core/sagas/withAlert';

type Load = { payload: DocumentsQuery };
const NONE: Document[] = [];
type PageOptions = { pageToken?: string; isUpdate?: boolean };

function* fetchPage(query: DocumentsQuery, { pageToken, isUpdate }: PageOptions = {}) {
  let changes: number;
  let page: DocumentsPage;
  do {
    // A page from before a change would undo it.
    changes = yield select(selectDocumentsChanges);
    page = yield call(InvoiceApi.getDocuments, query, pageToken);
  } while (changes !== ((yield select(selectDocumentsChanges)) as number));
  const isWhole = !pageToken && !query.status && page.data.length < MAX_DOCUMENTS_BY_TYPE;
  yield put(addDocumentsPage({ ...query, ...page, pageToken, isWhole, isUpdate }));
  return page.data;
}

export const sagaFetchFirstPage = withAlert(fetchPage);

export function* sagaFetchDocuments({ payload }: Load) {
  const documents = yield* sagaFetchFirstPage(payload);
  yield call(attempt, call(sagaFetchCountByStatus));
  return documents;
}

export function* sagaFetchDocumentsByCustomer({
  payload,
}: {
  payload: DocumentsQuery & { customerId: string };
}) {
  const { customerId } = payload;
  yield put(openCustomerDocuments(customerId));
  yield put(loadCountByCustomer({ customerId }));
  return yield* sagaFetchFirstPage(payload);
}

/** For one customer as for all. */
export const sagaFetchNextDocuments = withAlert(
  function* ({ payload }: Load) {
    const pageToken: string | null | undefined = yield select(selectNextPageToken, payload);
    return pageToken ? yield* fetchPage(payload, { pageToken }) : NONE;
  },
  { gives: () => NONE },
);
