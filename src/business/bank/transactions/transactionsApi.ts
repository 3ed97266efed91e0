/*
 * Turns each request about transactions into a call of `ApiClient`, and its reply into the type
 * that the callers work with. Lists come from the bank service, notes and attachments from
 * another, and documents to link from the invoice service. Replies without content get special
 * care: depending on the call they are refused, replaced by what was sent, or followed by a fresh
 * read of the notes. Nothing is kept here between calls.
 */
import type {
  BankTransaction,
  ComplementaryInformations,
  NotesLocation,
  ReceiptReading,
  ReceiptValidation,
  TransactionsPage,
} from '@/business/bank/transactions/transactionsTypes';
import type { EnumDocumentType } from '@/business/invoice/documentConstants';
import type { Document } from '@/business/invoice/documentTypes';
import { mapFromApi } from '@/business/invoice/mapFromApi';
import { exportFile } from '@/core/files/exportFile';
import { ApiClient } from '@/core/requests/ApiClient';
import { lastYearPage } from '@/core/requests/lastYearPage';
import { path } from '@/core/requests/path';
import { readBack } from '@/core/requests/readBack';
import { getApiServiceUrl, ServiceName } from '@/core/requests/serviceAddresses';

type AttachmentChange = Pick<ComplementaryInformations, 'transactionAttachment' | 'vat'>;

/**
 * The base of the addresses for notes and attachments. It needs all three ids, which is why the
 * methods below take a whole `NotesLocation`.
 */
const addressOf = ({ corporateId, accountId, transactionId }: NotesLocation) =>
  getApiServiceUrl(ServiceName.SERVICES) +
  path`/${corporateId}/accounts/${accountId}/transactions/${transactionId}`;

/** A service may answer nothing, and a gateway in its place an empty record. */
const isEmpty = (reply: unknown) => Object.keys(reply ?? {}).length === 0;

export const transactionsApi = {
  async getTransactions(accountId: string, pageToken?: string): Promise<TransactionsPage> {
    const address = getApiServiceUrl(ServiceName.BANK) + path`/accounts/${accountId}/transactions`;
    const { data } = await ApiClient.get(address, { params: lastYearPage(pageToken) });
    // Each row is given the id of its account, because the notes of a transaction are later
    // located by `transaction.accountId`. A missing `nextPageToken` means that this was the last
    // page.
    return {
      data: data.data.map((transaction: BankTransaction) => ({ ...transaction, accountId })),
      nextPageToken: data.nextPageToken,
    };
  },

  async getTransactionComplementaryInfo(transaction: NotesLocation): Promise<ComplementaryInformations> {
    const { data } = await ApiClient.get(addressOf(transaction));
    // It would pass for a transaction without notes, and the next change would erase them.
    if (isEmpty(data)) throw new Error('the reply holds no notes');
    return data;
  },

  async putTransactionComplementaryInfo(
    corporateId: string,
    accountId: string,
    transactionId: string,
    record: ComplementaryInformations,
  ): Promise<ComplementaryInformations> {
    const { data } = await ApiClient.put(addressOf({ corporateId, accountId, transactionId }), record);
    // The request carries the whole record, so after an empty reply what was sent can stand for
    // what is stored. `null`, an empty text and `{}` all count as empty.
    return isEmpty(data) ? record : data;
  },

  async postTransactionAttachment({
    payload,
    ...transaction
  }: NotesLocation & { payload: FormData }): Promise<ReceiptReading> {
    const { data } = await ApiClient.post(`${addressOf(transaction)}/attachments`, payload);
    // The id is needed in the address that validates the attachment, so a reading without it would
    // be of no use later. `?.` lets a reply of `null` end in this error, too.
    if (!data?.transactionAttachmentId) throw new Error('the reply names no attachment');
    return data;
  },

  async deleteTransactionAttachment({
    attachmentId,
    ...transaction
  }: NotesLocation & { attachmentId: string }): Promise<unknown> {
    // `attachmentId` is taken out of the argument, and what remains is the location that
    // `addressOf` expects.
    return (await ApiClient.delete(addressOf(transaction) + path`/attachments/${attachmentId}`)).data;
  },

  async patchValidateTransactionAttachment({
    transactionAttachmentId,
    payload,
    ...transaction
  }: NotesLocation & {
    transactionAttachmentId: string;
    payload: ReceiptValidation;
  }): Promise<AttachmentChange & Pick<ComplementaryInformations, 'debitCategory'>> {
    const address = addressOf(transaction) + path`/attachments/${transactionAttachmentId}/validate`;
    const { data } = await ApiClient.patch(address, payload);
    // Unlike the `put` above, this sends only the validation and not the whole record, so an empty
    // reply cannot be filled in from the request. The notes are read again instead, and that read
    // rejects if it is empty as well.
    return isEmpty(data)
      ? readBack(() => transactionsApi.getTransactionComplementaryInfo(transaction))
      : data;
  },

  /** The documents of this type that are linked to no transaction. */
  async getDocumentsToLinkToTransaction(type: EnumDocumentType): Promise<Document[]> {
    const params = { type, transactionLinked: false };
    // The server does the filtering, by type and by the missing link. The documents are then
    // mapped from the form of the API before anyone sees them.
    const { data } = await ApiClient.get(`${getApiServiceUrl(ServiceName.INVOICE)}/documents`, { params });
    return mapFromApi(data.data);
  },

  async postDocumentToLinkToTransaction({
    documentId,
    ...transaction
  }: NotesLocation & { documentId: string }): Promise<AttachmentChange> {
    const address = `${addressOf(transaction)}/attachments/link-document`;
    const { data } = await ApiClient.post(address, { documentId });
    // Only the id of the document was sent, so after an empty reply the attachment and the VAT
    // that came of the link have to be read from the notes.
    return isEmpty(data)
      ? readBack(() => transactionsApi.getTransactionComplementaryInfo(transaction))
      : data;
  },

  /** What comes of it is sent by e-mail. */
  async postExportTransactionsAdvanced({
    corporateId,
    payload: { email, date, account },
  }: {
    corporateId: string;
    payload: { email: string; date: string; account: { id: string } };
  }): Promise<unknown> {
    const address =
      getApiServiceUrl(ServiceName.SERVICES) +
      path`/${corporateId}/accounts/${account.id}/transactions/export/advanced`;
    return (await ApiClient.post(address, { email, date })).data;
  },

  getExportTransactionsSimple({ accountId, dateFrom }: { accountId: string; dateFrom: Date }): Promise<void> {
    // The query and the file name are both taken from this one text. `toISOString` throws on an
    // invalid date, so in that case no download starts.
    const moment = dateFrom.toISOString();
    // Split at the hyphens, the text gives the year and then the month with two digits, so March
    // yields a name that begins with `export-03-`. The rest, with the day and time, is not used.
    const [year, month] = moment.split('-');
    return exportFile({
      apiUrl: `${getApiServiceUrl(ServiceName.BANK)}${path`/accounts/${accountId}`}/transactions/statement?dateFrom=${moment}`,
      fileName: `export-${month}-${year}`,
    });
  },
};
