/*
 * Stores what companies note on their bank transactions, such as category, VAT, turnover and the
 * attached paper. A receipt takes two calls: the upload keeps the file and answers a reading, and
 * only the validation puts it on the transaction. Linking an invoice does so in one call. Both end
 * in attach, which merges the change into the notes and clears the transaction's missing mark;
 * deleting the attachment sets that mark again. The export route only sends a message.
 */
import { randomUUID } from 'node:crypto';
import {
  boolean,
  date,
  file,
  listOf,
  number,
  oneOf,
  optional,
  record,
  text,
  type Values,
} from '../../checks';
import { fileAddress, storeFile } from '../../files';
import { sendMessage } from '../../messages';
import { refuse } from '../../refuse';
import type { Service } from '../../service';
import { defineState } from '../../world';
import { seedTurnoverNotes } from '../declaration/turnoverNotes';
import { documents, findDocument, type InvoiceDocument, pdfAddress } from '../invoice/invoiceWorld';
import { findAccount, findOwnAccount, type Transaction, transactionsOf } from './bankWorld';
import { readReceipt } from './receiptReading';

const CATEGORIES = ['Achat', 'Carburant', 'Hébergement', 'Repas', 'Taxi', 'Voyage', 'Autre'] as const;
const TURNOVER_TYPES = ['Sale', 'Services', 'OtherServices', 'Rental', 'Cipav'] as const;

const VAT = listOf(record({ rate: number, amount: number }));
const ATTACHMENT = record({ id: text, file: record({ name: text, url: text }) });

const RECORD = {
  isProfessional: optional(boolean),
  debitCategory: optional(oneOf(...CATEGORIES)),
  isTurnover: optional(boolean),
  turnoverType: optional(oneOf(...TURNOVER_TYPES)),
  vat: optional(VAT),
  note: optional(text),
  transactionAttachment: optional(ATTACHMENT),
  date,
  type: oneOf('CREDIT', 'DEBIT'),
  amount: record({ ttc: number }),
};

/**
 * All fields are optional here, because attaching a paper can create a record that has no date,
 * type or amount yet.
 */
export type Bookkeeping = Partial<Values<typeof RECORD>>;

/** What the customers noted on their transactions, by transaction id: on some of Camille's debits and on Thomas's credits. */
export const bookkeeping = defineState('bookkeeping', (): Record<string, Bookkeeping> => {
  // The list runs from newest to oldest, so these are the two latest booked transactions that lack
  // a receipt. With fewer than two the seeding would throw on a missing id, so camille's history
  // has to provide them.
  const [purchase, privateOne] = transactionsOf(findOwnAccount('corporate-camille')!).filter(
    ({ status, missing }) => status === 'BOOKED' && missing === 'receipt',
  );
  return {
    [purchase.id]: {
      isProfessional: true,
      debitCategory: 'Achat',
      vat: [{ rate: 20, amount: 4.02 }],
      note: 'Cahiers pour l’atelier',
    },
    [privateOne.id]: { isProfessional: false },
    ...seedTurnoverNotes('corporate-thomas'),
  };
});

/** Receipts that were sent and wait for their reading to be confirmed, by attachment id. */
const uploads = defineState(
  'uploads',
  (): Record<string, { transactionId: string; fileName: string }> => ({}),
);

const PATH = '/:corporateId/accounts/:accountId/transactions/:transactionId';

function findTransaction(params: Record<'corporateId' | 'accountId' | 'transactionId', string>): Transaction {
  // The path parameters can stand in for a user because findAccount needs only a corporateId. An
  // account that does not belong to the company in the path gives 404.
  const transactions = transactionsOf(findAccount(params, params.accountId));
  const found = transactions.find(({ id }) => id === params.transactionId);
  return found ?? refuse(404, 'transaction_not_found', params.transactionId);
}

export function addBookkeeping(service: Service): void {
  service.get(PATH, {}, ({ params }) => {
    const { id } = findTransaction(params);
    return bookkeeping()[id] ?? refuse(404, 'transaction_complementary_information_not_found');
  });

  // The record replaces the stored one: a field that the application forgot is lost, as it should show.
  service.put(PATH, { body: RECORD }, ({ params, body }) => {
    const { id, transactionDate, type, amount } = findTransaction(params);
    // Date, type and amount are sent back only to be compared with the transaction; they cannot
    // change it. The amount must match exactly and with its sign, so a debit of 12.50 euros has to
    // arrive as -12.5.
    if (body.date !== transactionDate) refuse(400, 'wrong_value', 'date');
    if (body.type !== type) refuse(400, 'wrong_value', 'type');
    if (body.amount.ttc !== amount) refuse(400, 'wrong_value', 'amount.ttc');
    bookkeeping()[id] = body;
    return body;
  });

  service.post(`${PATH}/attachments`, { body: { file } }, ({ params, body }) => {
    const transaction = findTransaction(params);
    // Reading comes before storing, so a reading that throws leaves no upload behind.
    const reading = readReceipt(transaction);
    const transactionAttachmentId = randomUUID();
    // The transaction is remembered with the file so that the validation can tell whether the
    // attachment belongs to it. The notes stay untouched until then.
    uploads()[transactionAttachmentId] = {
      transactionId: transaction.id,
      fileName: storeFile(body.file.bytes),
    };
    return { transactionAttachmentId, ...reading };
  });

  service.patch(
    `${PATH}/attachments/:attachmentId/validate`,
    {
      body: {
        category: optional(oneOf(...CATEGORIES)),
        attachmentType: oneOf('CREDIT', 'DEBIT'),
        vat: VAT,
      },
    },
    ({ params, body, request }) => {
      const transaction = findTransaction(params);
      const upload = uploads()[params.attachmentId];
      // An unknown attachment id gives undefined, which differs from any transaction id, so it is
      // refused in the same way as an upload for another transaction.
      if (upload?.transactionId !== transaction.id) refuse(404, 'attachment_not_found', params.attachmentId);
      if (body.attachmentType !== transaction.type) refuse(400, 'wrong_value', 'attachmentType');
      const url = fileAddress(request, upload.fileName);
      // The category is spread in only when one was sent. As an undefined field it would wipe out
      // the stored category when attach merges.
      return attach(transaction, {
        ...(body.category && { debitCategory: body.category }),
        transactionAttachment: { id: params.attachmentId, file: { name: upload.fileName, url } },
        vat: body.vat,
      });
    },
  );

  service.delete(`${PATH}/attachments/:attachmentId`, {}, ({ params }) => {
    const transaction = findTransaction(params);
    // With no notes at all, the empty object leaves the attachment undefined, and the comparison
    // below refuses the request before anything is changed.
    const { transactionAttachment, ...rest } = bookkeeping()[transaction.id] ?? {};
    if (transactionAttachment?.id !== params.attachmentId) {
      refuse(404, 'attachment_not_found', params.attachmentId);
    }
    // Only the attachment goes; category, note and VAT stay in the record.
    bookkeeping()[transaction.id] = rest;
    // An invoice that was linked by mistake is then free for the right payment.
    const linked = documents().find(({ id }) => id === params.attachmentId);
    // Linked documents are attached under their own id, uploads under a random one. For a receipt
    // the search therefore finds no document and nothing is released.
    if (linked) linked.transactionLinked = false;
    // The mark that attach had removed returns: a debit lacks its receipt, a credit its client.
    transaction.missing = transaction.type === 'DEBIT' ? 'receipt' : 'client';
  });

  service.post(
    `${PATH}/attachments/link-document`,
    { body: { documentId: text } },
    ({ params, body, request }) => {
      const transaction = findTransaction(params);
      // Transaction and document are both looked up before the first change, so an unknown one
      // leaves no half-made link.
      const document = findDocument(params.corporateId, body.documentId);
      document.transactionLinked = true;
      // A draft has no number yet, so its file is called Brouillon.pdf.
      const name = `${document.documentNumber ?? 'Brouillon'}.pdf`;
      return attach(transaction, {
        transactionAttachment: { id: document.id, file: { name, url: pdfAddress(request, document) } },
        vat: listVat(document),
      });
    },
  );

  service.post(
    '/:corporateId/accounts/:accountId/transactions/export/advanced',
    { body: { email: text, date } },
    ({ params, body }) => {
      const { name, iban } = findAccount(params, params.accountId);
      // The length of the pattern is 7, which cuts the date after its month.
      const month = body.date.slice(0, 'YYYY-MM'.length);
      // An empty name counts as none here, and the IBAN takes its place.
      sendMessage('e-mail', body.email, `Export comptable de ${month}, compte ${name || iban}`);
    },
  );
}

/** One line for each rate of the document, in euros. */
function listVat({ items, discountRate = 0 }: InvoiceDocument) {
  // Sums are kept in cents and rounded only at the end, so that the discount on single items
  // causes no rounding errors. Two items at 0.2 with 1000 and 500 cents of VAT and a discount of
  // 0.1 add up to 900 + 450 = 1350, which gives rate 20 and amount 13.5.
  const cents = new Map<number, number>();
  for (const { VATRate, totalVAT } of items) {
    cents.set(VATRate, (cents.get(VATRate) ?? 0) + totalVAT * (1 - discountRate));
  }
  return [...cents].map(([rate, amount]) => ({
    rate: Math.round(rate * 1000) / 10,
    amount: Math.round(amount) / 100,
  }));
}

/** Puts a receipt or a document on the transaction, which then lacks nothing any more. */
function attach(transaction: Transaction, change: Bookkeeping): Bookkeeping {
  // New fields win and the others stay, so linking a paper keeps an earlier note. A transaction
  // without notes gets its first record here.
  bookkeeping()[transaction.id] = { ...bookkeeping()[transaction.id], ...change };
  delete transaction.missing;
  // The caller gets only what was changed, not the merged record.
  return change;
}
