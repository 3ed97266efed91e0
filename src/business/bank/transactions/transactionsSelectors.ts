/*
 * Reads the transactions slice for one account: its list by month, the day of the latest
 * transaction, and the notes on a single transaction. Notes are put together on reading: what
 * failed to save and what still waits for an answer are laid over the stored notes, and the state
 * itself stays as it is. The selectors that take ids directly are factories. Each call builds a
 * new selector with its own cache, so a component must keep the one it made for the cache to be of
 * use.
 */
import { createSelector } from '@reduxjs/toolkit';
import { getTransactionMonths } from '@/business/bank/transactions/getTransactionMonths';
import { EnumTransactionIndicator } from '@/business/bank/transactions/transactionsConstants';
import type {
  BankTransaction,
  NotesLocation,
  TransactionMonth,
  TransactionsState,
} from '@/business/bank/transactions/transactionsTypes';
import { dayjs } from '@/core/format/frenchDates';

type State = { transactions: TransactionsState };
type OfAccount = { accountId?: string | null };

/**
 * One shared list, because a new one at each call would look like a change to `useSelector` and
 * draw the component again.
 */
const NO_MONTHS: TransactionMonth[] = [];

export const selectTransactionStateByAccountId = (state: State, { accountId }: OfAccount) =>
  accountId ? state.transactions[accountId] : null;

/** The account's months, newest first. A month stays the same object while nothing in it changes. */
export function selectTransactionMonths(state: State, { accountId }: OfAccount): TransactionMonth[] {
  const entry = selectTransactionStateByAccountId(state, { accountId });
  return entry ? getTransactionMonths(entry.data) : NO_MONTHS;
}

/** The day of the latest transaction, DD/MM/YYYY. */
export function selectLastTransactionSaved(state: State, { accountId }: OfAccount): string | null {
  const [latest] = selectTransactionMonths(state, { accountId });
  return latest ? dayjs(latest.data[0].transactionDate).format('DD/MM/YYYY') : null;
}

export const selectFailedNotes = (
  state: State,
  { accountId, transactionId }: Pick<NotesLocation, 'accountId' | 'transactionId'>,
) => state.transactions[accountId]?.failedNotes?.[transactionId];

/** With the customer's latest notes on it, whether or not the server has saved them. */
export const selectTransaction = (accountId: string, transactionId: string) =>
  createSelector(
    [
      (state: State) => state.transactions[accountId]?.data,
      (state: State) => state.transactions[accountId]?.unsavedNotes,
      (state: State) => selectFailedNotes(state, { accountId, transactionId }),
    ],
    (list, unsavedNotes = [], failed): BankTransaction | undefined => {
      const transaction = list?.find(({ id }) => id === transactionId);
      const changes = unsavedNotes.filter((unsaved) => unsaved.transactionId === transactionId);
      // With nothing to lay over, the stored object itself is returned and keeps its identity.
      // Where no notes are held, waiting changes are left out too: their few fields would pass for
      // all the notes.
      if (!transaction?.complementaryInformations || (changes.length === 0 && !failed)) return transaction;
      // The order decides, as later fields win. Stored `{ note: 'a', isTurnover: true }`, failed
      // `{ note: 'b' }` and a change `{ note: 'c' }` give `{ note: 'c', isTurnover: true }`.
      // `Object.assign` skips a `failed` that is undefined.
      const notes = [transaction.complementaryInformations, failed, ...changes.map(({ change }) => change)];
      return { ...transaction, complementaryInformations: Object.assign({}, ...notes) };
    },
  );

const selectNotes = (accountId: string, transactionId: string, type?: BankTransaction['type']) =>
  createSelector([selectTransaction(accountId, transactionId)], (transaction) =>
    !type || transaction?.type === type ? transaction?.complementaryInformations : undefined,
  );

export const selectTransactionComplementaryInfos = (accountId: string, transactionId: string) =>
  selectNotes(accountId, transactionId);

export const selectTransactionDebitComplementaryInfos = (accountId: string, transactionId: string) =>
  selectNotes(accountId, transactionId, EnumTransactionIndicator.Debit);

export const selectCreditTransactionComplementaryInfos = (accountId: string, transactionId: string) =>
  selectNotes(accountId, transactionId, EnumTransactionIndicator.Credit);
