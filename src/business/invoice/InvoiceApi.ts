import { MAX_DOCUMENTS_BY_TYPE } from '@/business/invoice/documentConstants';
import { selectDocumentEditor } from '@/business/invoice/documentSelectors';
import type {
  Document,
  DocumentEditor,
  DocumentHistoryItem,
  DocumentsCountByStatus,
  DocumentsLook,
  DocumentsPage,
  DocumentsQuery,
  DocumentsSettings,
  DocumentValidationBody,
} from '@/business/invoice/documentTypes';
import { type DocumentReply, mapFromApi } from '@/business/invoice/mapFromApi';
import { mapToApi } from '@/business/invoice/mapToApi';
import { exportFile } from '@/core/files/exportFile';
import { ApiClient } from '@/core/requests/ApiClient';
import { deleteRecord } from '@/core/requests/deleteRecord';
import { path } from '@/core/requests/path';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';
import { getStore } from '@/core/store/getStore';
import { t } from '@/core/texts/I18n';
import { appendFile } from '@/platform/form-file';

const address = (endpoint: string) => getApiServiceUrl(ServiceName.INVOICE) + endpoint;
const mapOne = ({ data }: { data: DocumentReply }): Document => mapFromApi([data])[0];

const upperCaseNames = (counts?: Record<string, number>) =>
  Object.fromEntries(Object.entries(counts ?? {}).map(([status, count]) => [status.toUpperCase(), count]));

/** The service finds out by itself what kind of picture it gets. */
const appendLogo = (form: FormData, uri: string) =>
  appendFile(form, 'logo', { uri, type: 'image/jpeg', name: 'logo.jpg' });

export const InvoiceApi = {
  async getCountByStatus(customerId?: string): Promise<DocumentsCountByStatus> {
    const { data } = await ApiClient.get(address('/documents/countByStatus'), { params: { customerId } });
    return { invoices: upperCaseNames(data.invoices), estimates: upperCaseNames(data.estimates) };
  },

  /** Without a customer, the documents of all. */
  async getDocuments(
    { customerId, type, status }: DocumentsQuery,
    pageToken?: string,
  ): Promise<DocumentsPage> {
    const { data } = await ApiClient.get(address('/documents'), {
      params: { customerId, type, status, pageToken, resultsPerPage: MAX_DOCUMENTS_BY_TYPE },
    });
    return { data: mapFromApi(data.data), nextPageToken: data.nextPageToken || null };
  },

  getDocument: async (documentId: string): Promise<Document> =>
    mapOne(await ApiClient.get(address(path`/documents/${documentId}`))),

  postDocument: async (document: DocumentEditor): Promise<Document> =>
    mapOne(await ApiClient.post(address('/documents'), mapToApi(document))),

  async patchDocument(id: string, changes: DocumentEditor): Promise<Document> {
    const reply = await ApiClient.patch(address(path`/documents/${id}`), mapToApi(changes));
    return reply.data ? mapOne(reply) : InvoiceApi.getDocument(id);
  },

  deleteDocument: (documentId: string): Promise<void> =>
    deleteRecord(address(path`/documents/${documentId}`)),

  postConvertToInvoice: async (documentId: string): Promise<Document> =>
    mapOne(await ApiClient.post(address(path`/documents/${documentId}/convertToInvoice`))),

  /** The last number that a document of the same type was given; empty when there is none. */
  async getValidation(documentId: string): Promise<string> {
    const { data } = await ApiClient.get(address(path`/documents/${documentId}/validate`));
    // A space that a keyboard has left behind it would count as a part of the next one.
    return (data.lastDocumentNumber ?? '').trim();
  },

  postValidateDocument: async (body: DocumentValidationBody, documentId: string): Promise<Document> =>
    mapOne(await ApiClient.post(address(path`/documents/${documentId}/validate`), body)),

  /** The document as it would be once validated. */
  async postPreviewDocument(
    body: DocumentValidationBody,
    documentId: string,
  ): Promise<{ base64PDF: string }> {
    return (await ApiClient.post(address(path`/documents/${documentId}/preview`), body)).data;
  },

  /** Hands the document to another application, if it is still open then. Of a failed download the user learns there. */
  async shareDocument({ id, type, documentNumber, documentPDF, customer }: Document): Promise<void> {
    // An empty address is a page of its own for a browser.
    if (!documentPDF) throw new Error('the document has no file');
    const subject = `${t(`document.shareDocument.${type}`)}-${documentNumber}`;
    await exportFile({
      apiUrl: documentPDF,
      fileName: subject.replaceAll(' ', ''),
      action: 'share',
      sharingOptions: { email: customer?.email || undefined, subject },
      withAuthorizationBearer: false,
      isStillWanted: () => selectDocumentEditor(getStore()!.getState()).id === id,
    });
  },

  async getSettings(): Promise<DocumentsSettings> {
    return (await ApiClient.get(address('/settings'))).data;
  },

  async patchSettings(changes: Partial<DocumentsSettings>): Promise<DocumentsSettings> {
    return (await ApiClient.patch(address('/settings'), changes)).data ?? InvoiceApi.getSettings();
  },

  /** Stores the picture at this address of the phone as the company's logo, and gives the address it has then. */
  async postLogo(uri: string): Promise<{ logo?: string }> {
    const form = new FormData();
    await appendLogo(form, uri);
    return (await ApiClient.post(address('/settings/logo'), form)).data ?? InvoiceApi.getSettings();
  },

  async deleteLogo(): Promise<void> {
    await ApiClient.delete(address('/settings/logo'));
  },

  /** Gives the address of a sample document in this look. */
  async postPreviewDocumentSettings(
    corporateId: string,
    { logo, mainColor }: DocumentsLook,
  ): Promise<{ file: { url: string } }> {
    const form = new FormData();
    if (logo) await appendLogo(form, logo);
    form.append('mainColor', mainColor);
    const endpoint = path`/corporate/${corporateId}/documents/settings/preview/pdf`;
    return (await ApiClient.post(address(endpoint), form)).data;
  },

  async getDocumentsHistory(corporateId: string): Promise<DocumentHistoryItem[]> {
    return (await ApiClient.get(address(path`/monthly/${corporateId}/documents`))).data.data ?? [];
  },

  async getDocumentHistoryUrl({
    corporateId,
    documentNumber,
  }: Pick<DocumentHistoryItem, 'corporateId' | 'documentNumber'>): Promise<string> {
    const endpoint = path`/monthly/${corporateId}/documents/${documentNumber}/url`;
    return (await ApiClient.get(address(endpoint))).data.fileUrl;
  },
};
