import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import { isNotesUpdate } from '@/business/bank/transactions/transactionsActions';
import type {
  BankTransaction,
  ComplementaryInformations,
  TransactionsPage,
  TransactionsState,
} from '@/business/bank/transactions/transactionsTypes';

type OfAccount = { accountId: string };
type OfNotes = OfAccount & { transactionId: string };
type Page = OfAccount & TransactionsPage;

const initialState: TransactionsState = {};

/** The incoming transactions before the stored ones, each once. Notes that only the stored one has are kept. */
function merge(incoming: BankTransaction[], stored: BankTransaction[]): BankTransaction[] {
  const added = new Map(incoming.filter(({ id }) => id).map((transaction) => [transaction.id, transaction]));
  const others = stored.filter((transaction) => {
    const newer = added.get(transaction.id);
    const { complementaryInformations, areNotesDoubtful } = transaction;
    if (newer && !newer.complementaryInformations && complementaryInformations) {
      added.set(newer.id, { ...newer, complementaryInformations, areNotesDoubtful });
    }
    return !newer && transaction.id;
  });
  return [...added.values(), ...others];
}

/**
 * A list may hold tens of thousands of transactions. It is therefore searched and copied as a plain list, never
 * through the reducer's draft, and what doesn't change keeps its identity.
 */
const listOf = (state: TransactionsState, accountId: string) => original(state)?.[accountId]?.data;

function change(
  state: TransactionsState,
  { accountId, id }: { accountId: string; id: string },
  getChanged: (transaction: BankTransaction) => BankTransaction,
): void {
  const entry = state[accountId];
  const list = listOf(state, accountId);
  if (!entry || !list?.some((transaction) => transaction.id === id)) return;
  entry.data = list.map((transaction) => (transaction.id === id ? getChanged(transaction) : transaction));
}

const transactionsSlice = createSlice({
  name: 'transactions',
  initialState,
  reducers: {
    initializeTransactions(state, { payload: { accountId, data, nextPageToken } }: PayloadAction<Page>) {
      state[accountId] = { data, nextPageToken, unsavedNotes: state[accountId]?.unsavedNotes };
    },
    addTransactions(state, { payload: { accountId, data, nextPageToken } }: PayloadAction<Page>) {
      const merged = merge(data, listOf(state, accountId) ?? []);
      const { unsavedNotes, failedNotes } = state[accountId] ?? {};
      state[accountId] = { data: merged, nextPageToken, unsavedNotes, failedNotes };
    },
    removeTransactions(state, { payload }: PayloadAction<OfAccount>) {
      delete state[payload.accountId];
    },
    updateTransaction(
      state,
      { payload }: PayloadAction<OfAccount & { id: string } & Partial<BankTransaction>>,
    ) {
      change(state, payload, (transaction) => ({ ...transaction, ...payload }));
    },
    /** Clears a field that is given as undefined. Where no notes are held, a few fields would pass for all. */
    updateTransactionComplementaryInfos(
      state,
      {
        payload: { accountId, transactionId, ...fields },
      }: PayloadAction<OfNotes & ComplementaryInformations>,
    ) {
      change(state, { accountId, id: transactionId }, (transaction) => {
        const notes = transaction.complementaryInformations;
        return notes ? { ...transaction, complementaryInformations: { ...notes, ...fields } } : transaction;
      });
      // The server has got something newer there.
      const failed = state[accountId]?.failedNotes?.[transactionId] ?? {};
      for (const field of Object.keys(fields)) delete failed[field as keyof ComplementaryInformations];
    },
    /**
     * The server has answered to the oldest change. `failed` is all that it couldn't save until now: where no notes are
     * held any more, it would pass for all of them.
     */
    endNotesChange(
      state,
      {
        payload: { accountId, transactionId, failed },
      }: PayloadAction<OfNotes & { failed?: ComplementaryInformations }>,
    ) {
      const entry = state[accountId];
      if (!entry) return;
      const unsaved = entry.unsavedNotes ?? [];
      const index = unsaved.findIndex((change) => change.transactionId === transactionId);
      if (index >= 0) unsaved.splice(index, 1);
      const held = listOf(state, accountId)?.find(({ id }) => id === transactionId);
      const isShown = !!held?.complementaryInformations;
      entry.failedNotes = { ...entry.failedNotes, [transactionId]: isShown ? failed : undefined };
    },
  },
  extraReducers: (builder) =>
    builder.addMatcher(isNotesUpdate, (state, { payload: { transaction, complementaryInfo } }) => {
      const entry = state[transaction.accountId];
      const unsaved = { transactionId: transaction.id, change: complementaryInfo };
      if (entry) entry.unsavedNotes = [...(entry.unsavedNotes ?? []), unsaved];
    }),
});

export const {
  initializeTransactions,
  addTransactions,
  removeTransactions,
  updateTransaction,
  updateTransactionComplementaryInfos,
  endNotesChange,
} = transactionsSlice.actions;
export const transactionsReducer = transactionsSlice.reducer;
