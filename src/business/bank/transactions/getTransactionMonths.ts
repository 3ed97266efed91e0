import type { BankTransaction, TransactionMonth } from '@/business/bank/transactions/transactionsTypes';

// Both forget by themselves what the store no longer holds.
const monthsOfLists = new WeakMap<BankTransaction[], TransactionMonth[]>();
const monthsByNewest = new WeakMap<BankTransaction, TransactionMonth>();

type Dated = { time: number; transaction: BankTransaction };

const isSame = (a: TransactionMonth, b: TransactionMonth) =>
  a.month === b.month &&
  a.data.length === b.data.length &&
  a.data.every((item, index) => item === b.data[index]);

/** Gives the month as it was built before, if nothing in it has changed. */
function reuse(month: TransactionMonth): TransactionMonth {
  const [newest] = month.data;
  const known = monthsByNewest.get(newest);
  if (known && isSame(known, month)) return known;
  monthsByNewest.set(newest, month);
  return month;
}

function group(list: BankTransaction[]): TransactionMonth[] {
  const dated: Dated[] = list.map((transaction) => ({
    // Without a readable date it comes last.
    time: Date.parse(transaction.transactionDate) || 0,
    transaction,
  }));
  dated.sort((a, b) => b.time - a.time);

  const months: TransactionMonth[] = [];
  // A date object for each month, not for each transaction.
  let start = Number.POSITIVE_INFINITY;
  for (const { time, transaction } of dated) {
    if (time < start) {
      const date = new Date(time);
      const [year, month] = [date.getFullYear(), date.getMonth()];
      start = new Date(year, month).getTime();
      months.push({ month: `${year}-${String(month + 1).padStart(2, '0')}`, data: [] });
    }
    months[months.length - 1].data.push(transaction);
  }
  return months.map(reuse);
}

/** The months of a list in local time, newest first. The same list gives the same result. */
export function getTransactionMonths(list: BankTransaction[]): TransactionMonth[] {
  const known = monthsOfLists.get(list);
  if (known) return known;
  const months = group(list);
  monthsOfLists.set(list, months);
  return months;
}
