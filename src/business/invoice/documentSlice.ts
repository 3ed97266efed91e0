import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import { EnumReadyStatus } from '@/business/bank/accounts/accountsConstants';
import { computeTotals } from '@/business/invoice/computeTotals';
import { addAndSelectCustomer } from '@/business/invoice/customerActions';
import { setCustomers } from '@/business/invoice/customerSlice';
import type { Customer, NewCustomer } from '@/business/invoice/customerTypes';
import { updateDocumentStatus } from '@/business/invoice/documentActions';
import { EnumDocumentStatus } from '@/business/invoice/documentConstants';
import type {
  Document,
  DocumentEditor,
  DocumentHistoryItem,
  DocumentItem,
  DocumentsCountByStatus,
  DocumentsPage,
  DocumentsQuery,
  DocumentsSettings,
} from '@/business/invoice/documentTypes';
import { mergeById } from '@/core/lists/mergeById';

/** The pages of one list, from its first without a gap. */
type LoadedPages = {
  ids: string[];
  /** Null when all of the list is here. */
  nextPageToken: string | null;
};

/** A page that came, and how it was asked for. */
type PageReply = DocumentsQuery &
  DocumentsPage & {
    /** Absent for a first page. */
    pageToken?: string;
    isWhole?: boolean;
    /** A first page that only brings the beginning of the list up to date: somebody may have scrolled far by now. */
    isUpdate?: boolean;
  };

/** The documents loaded so far, those of one customer or of all. */
type DocumentsBook = {
  list: Document[];
  /** No further page exists. */
  fetchedAllInvoices: boolean;
  fetchedAllEstimates: boolean;
  /** What came of each list that was asked for: one type, with or without a status. */
  pages: Record<string, LoadedPages>;
  count: DocumentsCountByStatus;
};

type StatusChange = { id: string; status: EnumDocumentStatus };

export type DocumentsState = DocumentsBook & {
  /** Of one customer at a time: what comes for any other is dropped. */
  documentsByCustomer: DocumentsBook & { customerId: string | null };
  documentEditor: DocumentEditor;
  /** The document as it entered the editor. It also tells two new documents apart, which have no id. */
  documentOpened: DocumentEditor;
  /** What was asked for last about that document, while it runs. Each has a record of its own, to be told apart. */
  editorOrder: { type: string } | null;
  /** The document stored last: it may have left the editor before it got its id. */
  lastStored: { opened: DocumentEditor; id: string } | null;
  /** The customer who is being created for the open document, unless another one was chosen since. */
  customerToCome: NewCustomer | null;
  /** Statuses that the user has chosen and the server hasn't answered yet, oldest first. */
  statusChanges: StatusChange[];
  settings: DocumentsSettings;
  documentsReady: EnumReadyStatus;
  documentsHistory: DocumentHistoryItem[];
};

const emptyBook: DocumentsBook = {
  list: [],
  fetchedAllInvoices: false,
  fetchedAllEstimates: false,
  pages: {},
  count: {
    invoices: { DRAFT: 0, WAITING: 0, SENT: 0, PAID: 0, CANCELLED: 0 },
    estimates: { DRAFT: 0, WAITING: 0, SENT: 0, ACCEPTED: 0, CANCELLED: 0 },
  },
};

const initialState: DocumentsState = {
  ...emptyBook,
  documentsByCustomer: { ...emptyBook, customerId: null },
  documentEditor: {},
  documentOpened: {},
  editorOrder: null,
  lastStored: null,
  customerToCome: null,
  statusChanges: [],
  settings: {
    corporateId: '',
    header: '',
    footer: '',
    logo: '',
    mainColor: '',
    hasVAT: false,
    exonerationVAT: '',
    VATRate: 0.2,
    invoicePaymentDays: 30,
    invoicePaymentTerms: '',
    invoiceAdditionnalMention: '',
    estimateAcceptationDays: 30,
    estimateAcceptationTerms: '',
    estimateAdditionnalMention: '',
  },
  documentsReady: EnumReadyStatus.LOADING,
  documentsHistory: [],
};

const FETCHED_ALL = { INVOICE: 'fetchedAllInvoices', ESTIMATE: 'fetchedAllEstimates' } as const;

const nameOf = ({ type, status }: DocumentsQuery) => `${type} ${status ?? ''}`;

type CustomerId = { customerId?: string };

/** Where the documents of this customer, or of all, are kept; nowhere when another customer's are. */
function bookOf(state: DocumentsState, { customerId }: CustomerId): DocumentsBook | undefined {
  if (!customerId) return state;
  return state.documentsByCustomer.customerId === customerId ? state.documentsByCustomer : undefined;
}

export const getLoadedPages = (state: DocumentsState, query: DocumentsQuery): LoadedPages | undefined =>
  bookOf(state, query)?.pages[nameOf(query)];

function joinPages(held: LoadedPages | undefined, reply: PageReply): LoadedPages | undefined {
  const { data, pageToken, nextPageToken, isUpdate } = reply;
  const ids = data.map(({ id }) => id);
  if (pageToken) {
    // The list may have begun anew since this page was asked for: then it would leave a gap.
    return held?.nextPageToken === pageToken ? { ids: [...held.ids, ...ids], nextPageToken } : held;
  }
  const end = isUpdate && nextPageToken && held ? held.ids.indexOf(ids[ids.length - 1]) : -1;
  return held && end >= 0 ? { ...held, ids: [...ids, ...held.ids.slice(end + 1)] } : { ids, nextPageToken };
}

const withSum = (counts: Record<string, number>) => ({
  ALL: Object.values(counts).reduce((sum, count) => sum + count, 0),
  ...counts,
});

function setItems(editor: DocumentEditor, items: DocumentItem[]): void {
  Object.assign(editor, { items }, computeTotals(items, editor.discountRate));
}

const documentSlice = createSlice({
  name: 'document',
  initialState,
  reducers: {
    /** Adds or replaces these documents, and drops none. */
    addDocuments(state, { payload }: PayloadAction<Document[]>) {
      const { list } = original(state)!;
      for (const { id, type, status } of payload) {
        // A draft that wasn't there is new: its list shows it before it has been loaded again.
        const isNew = status === EnumDocumentStatus.DRAFT && !list.some((held) => held.id === id);
        if (isNew) state.pages[nameOf({ type })]?.ids.unshift(id);
      }
      state.list = mergeById(payload, list);
    },
    addDocumentsPage(state, { payload }: PayloadAction<PageReply>) {
      const book = bookOf(state, payload);
      if (!book) return;
      // Thousands of documents are compared as a plain list, never through the reducer's draft.
      const { list, pages } = original(book)!;
      book.list = mergeById(payload.data, list);
      const joined = joinPages(pages[nameOf(payload)], payload);
      if (joined) book.pages[nameOf(payload)] = joined;
      if (payload.isWhole) book[FETCHED_ALL[payload.type]] = true;
    },
    deleteDocumentById(state, { payload }: PayloadAction<{ documentId: string }>) {
      for (const book of [state, state.documentsByCustomer]) {
        book.list = book.list.filter(({ id }) => id !== payload.documentId);
      }
    },
    setCountByStatus(state, { payload }: PayloadAction<CustomerId & DocumentsCountByStatus>) {
      const book = bookOf(state, payload);
      if (!book) return;
      book.count = { invoices: withSum(payload.invoices), estimates: withSum(payload.estimates) };
    },
    /** Makes room for the documents of this customer, unless it is theirs that are kept. */
    openCustomerDocuments(state, { payload: customerId }: PayloadAction<string>) {
      if (state.documentsByCustomer.customerId === customerId) return;
      state.documentsByCustomer = { ...emptyBook, customerId };
    },
    clearDocumentsByCustomer(state) {
      state.documentsByCustomer = initialState.documentsByCustomer;
    },

    setDocumentEditor(state, { payload }: PayloadAction<DocumentEditor>) {
      state.documentEditor = payload;
      state.documentOpened = { ...payload };
      state.editorOrder = null;
      state.customerToCome = null;
    },
    setEditorOrder(state, { payload }: PayloadAction<DocumentsState['editorOrder']>) {
      state.editorOrder = payload;
    },
    updateDocumentEditor(state, { payload }: PayloadAction<DocumentEditor>) {
      Object.assign(state.documentEditor, payload);
    },
    /** For a reply that comes late: does nothing when another document is in the editor by now. */
    updateOpenDocument(state, { payload }: PayloadAction<DocumentEditor & { id: string }>) {
      if (state.documentEditor.id === payload.id) Object.assign(state.documentEditor, payload);
    },
    setLastStored(state, { payload }: PayloadAction<{ opened: DocumentEditor; id: string }>) {
      state.lastStored = payload;
    },
    setDocumentEditorClient(state, { payload }: PayloadAction<Customer>) {
      state.documentEditor.customer = payload;
      state.customerToCome = null;
    },
    /** The server has answered: if it agreed, the document has the status by now. */
    endStatusChange({ statusChanges }, { payload }: PayloadAction<StatusChange>) {
      const first = statusChanges.findIndex(({ id }) => id === payload.id);
      statusChanges.splice(first, 1);
    },
    setDocumentEditorDiscount({ documentEditor }, { payload }: PayloadAction<number | undefined>) {
      documentEditor.discountRate = payload;
      Object.assign(documentEditor, computeTotals(documentEditor.items, payload));
    },
    addDocumentEditorService({ documentEditor }, { payload }: PayloadAction<DocumentItem>) {
      setItems(documentEditor, [...(documentEditor.items ?? []), payload]);
    },
    updateDocumentEditorService({ documentEditor }, { payload }: PayloadAction<DocumentItem>) {
      if (!documentEditor.items) return;
      setItems(
        documentEditor,
        documentEditor.items.map((item) => (item.id === payload.id ? payload : item)),
      );
    },
    /** Takes the line's id. */
    deleteDocumentEditorService({ documentEditor }, { payload }: PayloadAction<string>) {
      if (!documentEditor.items) return;
      setItems(
        documentEditor,
        documentEditor.items.filter(({ id }) => id !== payload),
      );
    },

    setSettings(state, { payload }: PayloadAction<DocumentsSettings>) {
      state.settings = payload;
    },
    /** Tells whether the first load after a sign-in is over. */
    setDocumentsReady(state, { payload }: PayloadAction<EnumReadyStatus>) {
      state.documentsReady = payload;
    },
    setDocumentsHistory(state, { payload }: PayloadAction<DocumentHistoryItem[]>) {
      state.documentsHistory = payload;
    },
  },
  extraReducers: (builder) =>
    builder
      .addCase(addAndSelectCustomer, (state, { payload }) => {
        state.customerToCome = payload;
      })
      // A draft follows its customer; what was issued stays as it was sent.
      .addCase(setCustomers, (state, { payload }) => {
        state.list = original(state)!.list.map((document) => {
          const isDraft = document.status === EnumDocumentStatus.DRAFT;
          const customer = isDraft && payload.find(({ id }) => id === document.customer?.id);
          return customer ? { ...document, customer } : document;
        });
      })
      .addCase(updateDocumentStatus, (state, { payload }) => {
        state.statusChanges.push(payload);
      }),
});

export const {
  addDocuments,
  addDocumentsPage,
  deleteDocumentById,
  setCountByStatus,
  openCustomerDocuments,
  clearDocumentsByCustomer,
  setDocumentEditor,
  setEditorOrder,
  updateDocumentEditor,
  updateOpenDocument,
  setLastStored,
  setDocumentEditorClient,
  endStatusChange,
  setDocumentEditorDiscount,
  addDocumentEditorService,
  updateDocumentEditorService,
  deleteDocumentEditorService,
  setSettings,
  setDocumentsReady,
  setDocumentsHistory,
} = documentSlice.actions;
export const documentReducer = documentSlice.reducer;
