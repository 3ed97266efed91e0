/*
 * Times how long a store of 30,000 transactions takes to accept one change and answer two
 * selectors. The store is filled and read once, then both measurements use it in turn, so the
 * second begins with the 600 transactions that the first has added. A fastest run above the limit
 * sets the exit code to 1 but lets the rest go on.
 */
import { configureStore } from '@reduxjs/toolkit';
import {
  selectLastTransactionSaved,
  selectTransactionMonths,
} from '@/business/bank/transactions/transactionsSelectors';
import {
  addTransactions,
  initializeTransactions,
  transactionsReducer,
  updateTransaction,
} from '@/business/bank/transactions/transactionsSlice';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';

/**
 * Keep it a multiple of PAGE: pages are always full, and the first further page starts at this
 * index.
 */
const STORED = 30_000;
const PAGE = 20;
const RUNS = 30;
const LIMIT_IN_MS = 30;
const account = { accountId: 'busy' };

/**
 * Index 0 is the newest and each next one is 17 minutes older, so 30,000 of them reach back about
 * 354 days. Indexes 0, 3, 6 and so on are incomes.
 */
const makeTransaction = (index: number) =>
  ({
    id: `transaction-${index}`,
    accountId: account.accountId,
    type: index % 3 ? 'DEBIT' : 'CREDIT',
    amount: index % 3 ? -12.5 : 80,
    currency: 'EUR',
    transactionDate: new Date(Date.now() - index * 17 * 60 * 1000).toISOString(),
    paymentMethod: 'CARD',
    counterpartyName: 'Boulangerie',
    country: 'FR',
    status: 'BOOKED',
  }) as BankTransaction;

const makePage = (start: number) =>
  Array.from({ length: PAGE }, (_, index) => makeTransaction(start + index));

function makeStore() {
  // As in a release: the checks of development walk through the whole state.
  const store = configureStore({
    reducer: { transactions: transactionsReducer },
    middleware: (getDefault) => getDefault({ immutableCheck: false, serializableCheck: false }),
  });
  store.dispatch(initializeTransactions({ ...account, data: [] }));
  // Page by page, so that the list has the order that scrolling gives it.
  for (let start = 0; start < STORED; start += PAGE) {
    store.dispatch(addTransactions({ ...account, data: makePage(start) }));
  }
  return store;
}

/**
 * The change and the reading share one clock, so work that a selector puts off until it is asked
 * counts too.
 */
function measure(name: string, change: (run: number) => void, read: () => void): void {
  const times = Array.from({ length: RUNS }, (_, run) => {
    const start = performance.now();
    change(run);
    read();
    return performance.now() - start;
  });
  // Whatever else the machine does only ever adds time: the fastest run is the true one.
  const fastest = Math.min(...times);
  console.log(`${name}: ${fastest.toFixed(1)} ms`);
  if (fastest > LIMIT_IN_MS) {
    console.error(`  more than ${LIMIT_IN_MS} ms`);
    process.exitCode = 1;
  }
}

const store = makeStore();
const read = () => {
  selectTransactionMonths(store.getState(), account);
  selectLastTransactionSaved(store.getState(), account);
};
// Keeps the cost of the very first reading out of the measured runs.
read();

console.log(`${STORED} transactions stored`);
measure(
  'A further page, then months and latest date',
  (run) => store.dispatch(addTransactions({ ...account, data: makePage(STORED + run * PAGE) })),
  read,
);
// The ids go from 0 to 26,100 in steps of 900, so each run changes another stored transaction.
measure(
  'A changed note, then months and latest date',
  (run) =>
    store.dispatch(
      updateTransaction({
        ...account,
        id: `transaction-${run * 900}`,
        complementaryInformations: { note: 'Thé' },
      }),
    ),
  read,
);
