import { all } from 'redux-saga/effects';
import { sagaDeleteTransactionAttachment } from '@/business/bank/transactions/sagas/sagaDeleteTransactionAttachment';
import { sagaFetchTransactions } from '@/business/bank/transactions/sagas/sagaFetchTransactions';
import { sagaGetTransactionComplementaryInfo } from '@/business/bank/transactions/sagas/sagaGetTransactionComplementaryInfo';
import { sagaLinkDocumentToTransaction } from '@/business/bank/transactions/sagas/sagaLinkDocumentToTransaction';
import { sagaLoadNextPageTransactions } from '@/business/bank/transactions/sagas/sagaLoadNextPageTransactions';
import { sagaPostTransactionAttachment } from '@/business/bank/transactions/sagas/sagaPostTransactionAttachment';
import { sagaUpdateTransactionComplementaryInfos } from '@/business/bank/transactions/sagas/sagaUpdateTransactionComplementaryInfos';
import { sagaValidateTransactionAttachment } from '@/business/bank/transactions/sagas/sagaValidateTransactionAttachment';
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
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import type { EnumDocumentType } from '@/business/invoice/documentConstants';
import { watch } from '@/core/sagas/watch';

const sagaFetchDocumentsToLinkToTransaction = ({ payload }: { payload: { type: EnumDocumentType } }) =>
  transactionsApi.getDocumentsToLinkToTransaction(payload.type);

/** A newer change replaces an earlier one of its kind, but never one on another transaction. */
const OF_TRANSACTION = {
  recordOf: ({ payload: { transaction } }: { payload: { transaction: BankTransaction } }) =>
    `${transaction.accountId}/${transaction.id}`,
};

const OF_ACCOUNT = {
  recordOf: ({ payload: { accountId } }: ReturnType<typeof fetchTransactions>) => accountId,
};

export function* transactionsSagas() {
  yield all([
    watch(fetchTransactions.type, sagaFetchTransactions, OF_ACCOUNT),
    watch(loadNextPageTransactions.type, sagaLoadNextPageTransactions),
    watch(getTransactionComplementaryInfo.type, sagaGetTransactionComplementaryInfo),
    watch(updateDebitTransactionIsProfessional.type, sagaUpdateTransactionComplementaryInfos, OF_TRANSACTION),
    watch(updateTransactionNote.type, sagaUpdateTransactionComplementaryInfos, OF_TRANSACTION),
    watch(updateTransactionVat.type, sagaUpdateTransactionComplementaryInfos, OF_TRANSACTION),
    watch(updateDebitTransactionCategory.type, sagaUpdateTransactionComplementaryInfos, OF_TRANSACTION),
    watch(postTransactionAttachment.type, sagaPostTransactionAttachment),
    watch(deleteTransactionAttachment.type, sagaDeleteTransactionAttachment, OF_TRANSACTION),
    watch(validateTransactionAttachment.type, sagaValidateTransactionAttachment, OF_TRANSACTION),
    watch(updateCreditTransactionIsTurnover.type, sagaUpdateTransactionComplementaryInfos, OF_TRANSACTION),
    watch(updateCreditTransactionTurnoverType.type, sagaUpdateTransactionComplementaryInfos, OF_TRANSACTION),
    watch(fetchInvoicesToLinkToTransaction.type, sagaFetchDocumentsToLinkToTransaction),
    watch(fetchQuotesToLinkToTransaction.type, sagaFetchDocumentsToLinkToTransaction),
    watch(linkDocumentToTransaction.type, sagaLinkDocumentToTransaction, OF_TRANSACTION),
  ]);
}
