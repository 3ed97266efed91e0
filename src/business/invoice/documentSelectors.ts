import { createSelector } from '@reduxjs/toolkit';
import { EnumDocumentType } from '@/business/invoice/documentConstants';
import { type DocumentsState, getLoadedPages } from '@/business/invoice/documentSlice';
import type { Document, DocumentsQuery } from '@/business/invoice/documentTypes';

export type State = { documents: DocumentsState };

export const selectDocuments = (state: State) => state.documents;

const selectList = (state: State) => state.documents.list;
const selectListByCustomer = (state: State) => state.documents.documentsByCustomer.list;
const keep = (wanted: EnumDocumentType) => (list: Document[]) => list.filter(({ type }) => type === wanted);

export const selectInvoices = createSelector([selectList], keep(EnumDocumentType.INVOICE));
export const selectEstimates = createSelector([selectList], keep(EnumDocumentType.ESTIMATE));
export const selectInvoicesByCustomer = createSelector(
  [selectListByCustomer],
  keep(EnumDocumentType.INVOICE),
);
export const selectEstimatesByCustomer = createSelector(
  [selectListByCustomer],
  keep(EnumDocumentType.ESTIMATE),
);
/** Of the documents of all customers, those loaded so far that name this one. */
export const selectDocumentsByCustomerId = createSelector(
  [selectList, (_state: State, customerId: string) => customerId],
  (list, customerId) => list.filter(({ customer }) => customer?.id === customerId),
);

export const selectDocumentsCount = (state: State) => selectList(state).length;
export const selectDocumentsCountByStatus = (state: State) => state.documents.count;
export const selectDocumentsCountByStatusByCustomer = (state: State) =>
  state.documents.documentsByCustomer.count;
export const hasFetchedAllInvoices = (state: State) => state.documents.fetchedAllInvoices;
export const hasFetchedAllEstimates = (state: State) => state.documents.fetchedAllEstimates;
export const hasFetchedAllInvoicesByCustomer = (state: State) =>
  state.documents.documentsByCustomer.fetchedAllInvoices;
export const hasFetchedAllEstimatesByCustomer = (state: State) =>
  state.documents.documentsByCustomer.fetchedAllEstimates;

export const selectNextPageToken = (state: State, query: DocumentsQuery) =>
  getLoadedPages(state.documents, query)?.nextPageToken;

const ALL = {
  INVOICE: { list: selectInvoices, hasAll: hasFetchedAllInvoices },
  ESTIMATE: { list: selectEstimates, hasAll: hasFetchedAllEstimates },
};
const BY_CUSTOMER = {
  INVOICE: { list: selectInvoicesByCustomer, hasAll: hasFetchedAllInvoicesByCustomer },
  ESTIMATE: { list: selectEstimatesByCustomer, hasAll: hasFetchedAllEstimatesByCustomer },
};
const selectorsOf = ({ type, customerId }: DocumentsQuery) => (customerId ? BY_CUSTOMER : ALL)[type];

/** Whether the store holds all documents of the type, so that each status is found here. */
export const selectHasFetchedAll = (state: State, query: DocumentsQuery) => selectorsOf(query).hasAll(state);

/**
 * The documents of one list, without those that another list has brought from further down: there would be gaps
 * between them. Undefined as long as its first page is missing.
 */
export const selectLoadedDocuments = createSelector(
  [
    (state: State, query: DocumentsQuery) => selectorsOf(query).list(state),
    selectHasFetchedAll,
    (state: State, query: DocumentsQuery) => getLoadedPages(state.documents, query)?.ids,
    (_state: State, { status }: DocumentsQuery) => status,
  ],
  (list, hasAll, ids, status) => {
    if (!hasAll && !ids) return undefined;
    const loaded = hasAll ? undefined : new Set(ids);
    return list.filter(
      (document) => (!status || document.status === status) && (!loaded || loaded.has(document.id)),
    );
  },
);
/** Whose documents are kept beside those of all. */
export const selectCustomerIdInView = (state: State) => state.documents.documentsByCustomer.customerId;

export const selectEditorOrder = (state: State) => state.documents.editorOrder;
export const selectDocumentEditor = (state: State) => state.documents.documentEditor;
/** Of the open document, as the user chose it last. */
export function selectChosenStatus(state: State) {
  const { id, status } = selectDocumentEditor(state);
  return state.documents.statusChanges.findLast((change) => change.id === id)?.status ?? status;
}
/** Whether there is something to save: a title counts even when it was erased. */
export function selectCanSubmitDocumentEditor(state: State): boolean {
  const editor = selectDocumentEditor(state);
  return 'id' in editor || 'title' in editor || 'customer' in editor || !!editor.items?.length;
}
export function selectCanStartValidation(state: State): boolean {
  const { customer, items } = selectDocumentEditor(state);
  return Object.keys(customer ?? {}).length > 0 && !!items?.length;
}

export const selectDocumentsSettings = (state: State) => state.documents.settings;
/** Until then the settings are defaults; saving these would erase the company's own. */
export const selectHasLoadedDocumentsSettings = (state: State) =>
  selectDocumentsSettings(state).corporateId !== '';
export const selectDocumentsHistory = (state: State) => state.documents.documentsHistory;
