import { createAction } from '@reduxjs/toolkit';
import type { EnumDocumentStatus } from '@/business/invoice/documentConstants';
import type {
  DocumentEditor,
  DocumentsLook,
  DocumentsQuery,
  DocumentsSettings,
  DocumentValidationBody,
} from '@/business/invoice/documentTypes';
import { createTrackedAction } from '@/core/analytics/createTrackedAction';

type OfDocument = { documentId: string };
type Validation = OfDocument & { documentValidation: DocumentValidationBody };
type BookQuery = Omit<DocumentsQuery, 'customerId'>;
type CustomerQuery = DocumentsQuery & { customerId: string };

// Unless something else is said, an action that fails has told the user, and rejects.

/** The four loads resolve with the documents that came. A next page that fails brings none. */
export const loadDocuments = createAction<BookQuery>('loadDocuments');
export const loadNextDocuments = createAction<BookQuery>('loadNextDocuments');
/** Makes this customer the one whose documents are kept. */
export const loadDocumentsByCustomer = createAction<CustomerQuery>('loadDocumentsByCustomer');
export const loadNextDocumentsByCustomer = createAction<CustomerQuery>('loadNextDocumentsByCustomer');
export const loadCount = createAction('loadCount');
export const loadCountByCustomer = createAction<{ customerId: string }>('loadCountByCustomer');

/** Brings the lists and counts that a change of this document touches up to date. Nobody waits for it. */
export const refreshDocuments = createAction<DocumentEditor>('refreshDocuments');

/**
 * Saves the document in the editor. Resolves with the stored document, which is no draft if it was issued before;
 * rejects without an alert.
 */
export const persistDocument = createTrackedAction('INVOICING_SAVE_DOCUMENT');
/** The same for a user who is led away from the editor. Nobody waits for it. */
export const keepDraft = createTrackedAction('keepDraft', persistDocument.type);
/** Resolves with the last number given to a document of the same type, empty without one; rejects without an alert. */
export const getLastDocumentNumber = createAction<OfDocument>('getLastDocumentNumber');
/** Resolves with a `PreviewOutcome`. */
export const previewDocument = createAction<Validation>('previewDocument');
/** Resolves with a `ValidationOutcome`. */
export const validateDocument = createAction<Validation>('validateDocument');
export const viewDocumentPdf = createAction<OfDocument>('viewDocumentPdf');
export const shareDocumentPdf = createAction<OfDocument>('shareDocumentPdf');
/** Puts the invoice made of a quote in its place in the editor, and resolves with it. */
export const convertToInvoice = createAction<OfDocument>('convertToInvoice');
/** Resolves with the changed document, or with null when it fails. */
export const updateDocumentStatus = createAction<{ id: string; status: EnumDocumentStatus }>(
  'updateDocumentStatus',
);
/** Resolves with the deleted document, or with null when it fails. */
export const deleteDocument = createAction<DocumentEditor>('deleteDocument');

/** Resolves with the settings, as does the next one. */
export const loadSettings = createAction('loadSettings');
export const patchSettings = createTrackedAction<Partial<DocumentsSettings>>('INVOICING_UPDATE_SETTINGS');
/** Resolves with the address of a sample, `file.url`. */
export const previewDocumentSettingsPdf = createAction<DocumentsLook>('previewDocumentSettingsPdf');
/** Loads the invoices for the company's own subscription. Rejects without an alert. */
export const fetchDocumentsHistory = createAction('fetchDocumentsHistory');
