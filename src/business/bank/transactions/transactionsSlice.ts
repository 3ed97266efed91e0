import { createSlice, original, type PayloadAction } from '@reduxjs/toolkit';
import type {
  BankTransaction,
  TransactionsPage,
  TransactionsState,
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
      state[accountId] = { data, nextPageToken };
    },
    addTransactions(state, { payload: { accountId, data, nextPageToken } }: PayloadAction<Page>) {
      state[accountId] = { data: merge(data, listOf(state, accountId) ?? []), nextPageToken };
    },
    removeTransactions(state, { payload }: PayloadAction<OfAccount>) {
      delete state[payload.accountId];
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

export const { initializeTransactions, addTransactions, removeTransactions, updateTransaction } =
  transactionsSlice.actions;
export const transactionsReducer = transactionsSlice.reducer;
