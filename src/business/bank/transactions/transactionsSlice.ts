import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import type {
  BankTransaction,
  TransactionsPage,
  TransactionsState,
  UnsentNotes,
} from '@/business/bank/transactions/transactionsTypes';

type OfAccount = { accountId: string };
type Page = OfAccount & TransactionsPage;

const initialState: TransactionsState = {};

/** The incoming transactions before the stored ones, each once. Notes that only the stored one has are kept. */
function merge(incoming: BankTransaction[], stored: BankTransaction[]): BankTransaction[] {
  const added = new Map(incoming.filter(({ id }) => id).map((transaction) => [transaction.id, transaction]));
  const others = stored.filter((transaction) => {
    const newer = added.get(transaction.id);
    const { complementaryInformations } = transaction;
    if (newer && !newer.complementaryInformations && complementaryInformations) {
      added.set(newer.id, { ...newer, complementaryInformations });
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

const transactionsSlice = createSlice({
  name: 'transactions',
  initialState,
  reducers: {
    initializeTransactions(state, { payload: { accountId, data, nextPageToken } }: PayloadAction<Page>) {
      state[accountId] = { data, nextPageToken, unsentNotes: state[accountId]?.unsentNotes };
    },
    addTransactions(state, { payload: { accountId, data, nextPageToken } }: PayloadAction<Page>) {
      const merged = merge(data, listOf(state, accountId) ?? []);
      state[accountId] = { data: merged, nextPageToken, unsentNotes: state[accountId]?.unsentNotes };
    },
    removeTransactions(state, { payload }: PayloadAction<OfAccount>) {
      delete state[payload.accountId];
    },
    addUnsentNotes(state, { payload: { accountId, ...notes } }: PayloadAction<OfAccount & UnsentNotes>) {
      const entry = state[accountId];
      if (entry) entry.unsentNotes = [...(entry.unsentNotes ?? []), notes];
    },
    removeUnsentNotes(state, { payload }: PayloadAction<OfAccount & { key: string }>) {
      const entry = state[payload.accountId];
      if (entry) entry.unsentNotes = entry.unsentNotes?.filter(({ key }) => key !== payload.key);
    },
    updateTransaction(
      state,
      { payload }: PayloadAction<OfAccount & { id: string } & Partial<BankTransaction>>,
    ) {
      const entry = state[payload.accountId];
      const list = listOf(state, payload.accountId);
      if (!entry || !list?.some(({ id }) => id === payload.id)) return;
      entry.data = list.map((transaction) =>
        transaction.id === payload.id ? { ...transaction, ...payload } : transaction,
      );
    },
  },
});

export const {
  initializeTransactions,
  addTransactions,
  removeTransactions,
  addUnsentNotes,
  removeUnsentNotes,
  updateTransaction,
} = transactionsSlice.actions;
export const transactionsReducer = transactionsSlice.reducer;
