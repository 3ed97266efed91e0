/*
 * Connects the actions on transactions with the workers that carry them out. Loading lists,
 * sending a picture and fetching documents have watchers of their own. Whatever reads or changes
 * the notes goes through a single watcher instead: it queues the actions, works out where the
 * notes are, and lets a table pick the worker by action type. `transactionsSagas` starts all the
 * watchers together.
 */
import { all } from 'redux-saga/effects';
import {
  sagaDeleteTransactionAttachment,
  sagaLinkDocumentToTransaction,
  sagaValidateTransactionAttachment,
} from '@/business/bank/transactions/sagas/attachments';
import { sagaGetTransactionComplementaryInfo } from '@/business/bank/transactions/sagas/notes';
import { sagaFetchTransactions } from '@/business/bank/transactions/sagas/sagaFetchTransactions';
import { sagaLoadNextPageTransactions } from '@/business/bank/transactions/sagas/sagaLoadNextPageTransactions';
import { sagaPostTransactionAttachment } from '@/business/bank/transactions/sagas/sagaPostTransactionAttachment';
import { sagaUpdateTransactionComplementaryInfos } from '@/business/bank/transactions/sagas/sagaUpdateTransactionComplementaryInfos';
import {
  deleteTransactionAttachment,
  fetchInvoicesToLinkToTransaction,
  fetchQuotesToLinkToTransaction,
  fetchTransactions,
  getTransactionComplementaryInfo,
  linkDocumentToTransaction,
  loadNextPageTransactions,
  postTransactionAttachment,
  updateCreditTransactionIsTurnover,
  updateCreditTransactionTurnoverType,
  updateDebitTransactionCategory,
  updateDebitTransactionIsProfessional,
  updateTransactionNote,
  updateTransactionVat,
  validateTransactionAttachment,
} from '@/business/bank/transactions/transactionsActions';
import { transactionsApi } from '@/business/bank/transactions/transactionsApi';
import type { BankTransaction, NotesLocation } from '@/business/bank/transactions/transactionsTypes';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import type { EnumDocumentType } from '@/business/invoice/documentConstants';
import { CustomError } from '@/core/errors/CustomError';
import type { Worker } from '@/core/sagas/promiseHandlingSaga';
import { watch } from '@/core/sagas/watch';

/**
 * Invoices and quotes can share this worker because the payload of each action already holds the
 * document type to ask for.
 */
const sagaFetchDocumentsToLinkToTransaction = ({ payload }: { payload: { type: EnumDocumentType } }) =>
  transactionsApi.getDocumentsToLinkToTransaction(payload.type);

/**
 * The keys are also the list of types that the queue watches. A new action on the notes therefore
 * needs only an entry here, whereas a watcher of its own would let it overtake the others. Reading
 * is in the table as well, so that it takes its turn among the changes.
 */
const NOTES_SAGAS: Record<string, Worker> = {
  [getTransactionComplementaryInfo.type]: sagaGetTransactionComplementaryInfo,
  [updateDebitTransactionIsProfessional.type]: sagaUpdateTransactionComplementaryInfos,
  [updateTransactionNote.type]: sagaUpdateTransactionComplementaryInfos,
  [updateTransactionVat.type]: sagaUpdateTransactionComplementaryInfos,
  [updateDebitTransactionCategory.type]: sagaUpdateTransactionComplementaryInfos,
  [deleteTransactionAttachment.type]: sagaDeleteTransactionAttachment,
  [validateTransactionAttachment.type]: sagaValidateTransactionAttachment,
  [updateCreditTransactionIsTurnover.type]: sagaUpdateTransactionComplementaryInfos,
  [updateCreditTransactionTurnoverType.type]: sagaUpdateTransactionComplementaryInfos,
  [linkDocumentToTransaction.type]: sagaLinkDocumentToTransaction,
};

type OnTransaction = { type: string; payload: { transaction: BankTransaction } };

function sagaOnNotes(action: OnTransaction, location: NotesLocation) {
  // Checked before the worker is called, so that no request goes out to an address without a
  // corporate. The type in the name tells which action it was.
  if (!location.corporateId) throw new CustomError({ overrideName: `${action.type}: Corporate is missing` });
  // Calling a generator function only creates its iterator. It has to be returned for the caller
  // to run, or the worker would never start.
  return NOTES_SAGAS[action.type](action, location);
}

/**
 * One thing at a time for the notes on a transaction: the server keeps whole records, so that what is sent too early,
 * or arrives too late, erases a newer change.
 */
const ONE_BY_ONE = {
  order: 'queue',
  // The account and the transaction come from the action, the corporate from the state. The result
  // also reaches `sagaOnNotes` as `location`, so the workers get the ids without looking them up.
  recordOf: (
    { payload: { transaction } }: OnTransaction,
    state: Parameters<typeof selectCorporate>[0],
  ): NotesLocation => ({
    corporateId: selectCorporate(state)?.id ?? '',
    accountId: transaction.accountId,
    transactionId: transaction.id,
  }),
  outlastsSignOut: true,
} as const;

/**
 * For loads the record is the account alone, so a load of one account is told apart from that of
 * another.
 */
const OF_ACCOUNT = {
  recordOf: ({ payload: { accountId } }: ReturnType<typeof fetchTransactions>) => accountId,
};

export function* transactionsSagas() {
  // `all` takes the watchers as one group: if one of them fails with an error, the others are
  // cancelled and the error goes up to the caller.
  yield all([
    watch(fetchTransactions.type, sagaFetchTransactions, OF_ACCOUNT),
    watch(loadNextPageTransactions.type, sagaLoadNextPageTransactions),
    watch(Object.keys(NOTES_SAGAS), sagaOnNotes, ONE_BY_ONE),
    watch(postTransactionAttachment.type, sagaPostTransactionAttachment),
    watch(fetchInvoicesToLinkToTransaction.type, sagaFetchDocumentsToLinkToTransaction),
    watch(fetchQuotesToLinkToTransaction.type, sagaFetchDocumentsToLinkToTransaction),
  ]);
}
