/*
 * Sends the orders that confirm, link or delete a transaction's attachment, and brings the store
 * in line with the result. The three exported sagas go through orderAttachment, which hands
 * giveOrder a name, the request and a way to look in the notes for its effect. The answer may thus
 * be the server's reply or the notes themselves. The store is changed after that, and confirming
 * or linking then also restores a turnover mark that was never saved.
 */
import { type CallEffect, call, put } from 'redux-saga/effects';
import { setJustUploadedComplementaryInfo } from '@/business/bank/accounts/accountsSlice';
import { getNotes } from '@/business/bank/transactions/sagas/notes';
import {
  type deleteTransactionAttachment,
  type linkDocumentToTransaction,
  updateCreditTransactionIsTurnover,
  type validateTransactionAttachment,
} from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import {
  updateTransaction,
  updateTransactionComplementaryInfos,
} from '@/business/bank/transactions/transactionsSlice';
import type {
  BankTransaction,
  ComplementaryInformations,
  NotesLocation,
  VatLine,
} from '@/business/bank/transactions/transactionsTypes';
import { isError404 } from '@/core/errors/isError404';
import { giveOrder } from '@/core/sagas/giveOrder';

/**
 * Complete notes fit this type as well, so what findInNotes returns can take the place of a reply.
 */
type AttachmentReply = Pick<ComplementaryInformations, 'debitCategory' | 'transactionAttachment' | 'vat'>;

const doubtNotes = ({ accountId, transactionId: id }: NotesLocation) =>
  put(updateTransaction({ accountId, id, areNotesDoubtful: true }));

const changeNotes = ({ accountId, transactionId }: NotesLocation, change: AttachmentReply) =>
  put(updateTransactionComplementaryInfos({ accountId, transactionId, ...change }));

/**
 * Where the first notes on an income couldn't be saved, the server's record begins with the attachment and says nothing
 * of turnover. Only a record that was saved has a date.
 */
function* keepTurnover(transaction: BankTransaction) {
  // The transaction is the one from the action, as it was before the order. Marked as turnover
  // without a date, it gets the mark sent again; with a date, nothing happens.
  const { isTurnover, date } = transaction.complementaryInformations ?? {};
  if (isTurnover && !date) yield put(updateCreditTransactionIsTurnover(transaction, true));
}

/** Whether an order without an answer was carried out, the notes tell. */
const orderAttachment = <Reply>(
  name: string,
  location: NotesLocation,
  order: CallEffect<Reply>,
  isDone: (notes: ComplementaryInformations) => boolean,
) =>
  giveOrder<Reply | ComplementaryInformations>(
    `notes/${location.transactionId}/${name}`,
    order,
    function* findInNotes() {
      // It may still be under way.
      yield doubtNotes(location);
      // The doubt is recorded first, so it stands even if this reading fails. Undefined means that
      // the notes show no trace of the order.
      const notes: ComplementaryInformations = yield call(getNotes, location);
      return isDone(notes) ? notes : undefined;
    },
  );

/** Tells apart what was confirmed of a receipt: once corrected, it is another order. */
const describeReceipt = (id?: string, category?: string, vat?: VatLine[]) =>
  JSON.stringify([id, category, vat?.map(({ rate, amount }) => [rate, amount]) ?? []]);

export function* sagaValidateTransactionAttachment(
  {
    payload: { transaction, transactionAttachmentId, payload },
  }: ReturnType<typeof validateTransactionAttachment>,
  location: NotesLocation,
) {
  // The text names the order and is compared with the notes afterwards. An id "a" without category
  // or VAT gives ["a",null,[]], the same for missing VAT as for an empty list. The order of the
  // VAT lines counts.
  const confirmed = describeReceipt(transactionAttachmentId, payload.category, payload.vat);
  const reply: AttachmentReply = yield* orderAttachment(
    confirmed,
    location,
    call(transactionsApi.patchValidateTransactionAttachment, {
      ...location,
      transactionAttachmentId,
      payload,
    }),
    ({ transactionAttachment, debitCategory, vat }) =>
      describeReceipt(transactionAttachment?.id, debitCategory, vat) === confirmed,
  );
  // The reply may be the complete notes, so the three fields that concern the receipt are picked
  // out.
  const { debitCategory, transactionAttachment, vat } = reply;
  yield changeNotes(location, { debitCategory, transactionAttachment, vat });
  yield* keepTurnover(transaction);
  yield put(setJustUploadedComplementaryInfo(true));
  return reply;
}

/** Only a transaction without an attachment is linked. */
export function* sagaLinkDocumentToTransaction(
  { payload: { document, transaction } }: ReturnType<typeof linkDocumentToTransaction>,
  location: NotesLocation,
) {
  // Any attachment counts as proof here, which holds because there was none before.
  const reply: AttachmentReply = yield* orderAttachment(
    document.id,
    location,
    call(transactionsApi.postDocumentToLinkToTransaction, { ...location, documentId: document.id }),
    ({ transactionAttachment }) => !!transactionAttachment,
  );
  // The category is left out of the change, since linking doesn't set one.
  const { transactionAttachment, vat } = reply;
  yield changeNotes(location, { transactionAttachment, vat });
  yield* keepTurnover(transaction);
  return reply;
}

/**
 * A 404 ends in a normal return without a value, as the attachment is gone either way. Other
 * errors are passed on.
 */
function* removeAttachment(address: NotesLocation & { attachmentId: string }) {
  try {
    return (yield call(transactionsApi.deleteTransactionAttachment, address)) as unknown;
  } catch (error) {
    if (!isError404(error)) throw error;
    // It is gone already, and who knows what else has changed.
    yield doubtNotes(address);
  }
}

export function* sagaDeleteTransactionAttachment(
  { payload: { transaction } }: ReturnType<typeof deleteTransactionAttachment>,
  location: NotesLocation,
) {
  const attachmentId = transaction.complementaryInformations?.transactionAttachment?.id;
  // Without an id there is nothing to address, so it stops before any request is made.
  if (!attachmentId) {
    throw new Error(
      'sagaDeleteDebitTransactionAttachment: Trying to delete a transaction attachment but not attachment found',
    );
  }
  // The prefix keeps this name apart from that of linking. The deletion counts as done when the
  // notes hold no attachment or one with another id.
  const reply = yield* orderAttachment(
    `delete/${attachmentId}`,
    location,
    call(removeAttachment, { ...location, attachmentId }),
    ({ transactionAttachment }) => transactionAttachment?.id !== attachmentId,
  );
  // The key is passed with an undefined value on purpose: it names the field to clear, whereas an
  // empty change would name none.
  yield changeNotes(location, { transactionAttachment: undefined });
  return reply;
}
