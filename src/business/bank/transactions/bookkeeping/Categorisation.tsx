/*
 * Shows the cards with which an income is booked, once its notes have been read. Type, receipt and
 * VAT appear just for an income that counts as turnover, and the note stays in both cases.
 */
import { useNotes } from '@/business/bank/transactions/hooks/useNotes';
import { updateCreditTransactionIsTurnover } from '@/business/bank/transactions/transactionsActions';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { Loaded } from '@/ui/containers/Loaded';
import { TransactionCtaSkeleton } from './TransactionCtaSkeleton';
import { TransactionNote } from './TransactionNote';
import { TransactionReceipt } from './TransactionReceipt';
import { TransactionToggleIsTurnover } from './TransactionToggleIsTurnover';
import { TransactionTurnoverType } from './TransactionTurnoverType';
import { TransactionVat } from './TransactionVat';

/** The customer's books on an income, from which the declaration of turnover is made. */
export function Categorisation({ transaction }: { transaction: BankTransaction }) {
  // An income without notes starts out as turnover, and this action saves that as its first note.
  const notes = useNotes(transaction, () => updateCreditTransactionIsTurnover(transaction, true));

  // The condition uses the notes handed over by Loaded, whereas the cards read theirs from the
  // transaction.
  return (
    <Loaded {...notes} placeholder={<TransactionCtaSkeleton count={3} />}>
      {({ isTurnover }) => (
        <>
          <TransactionToggleIsTurnover transaction={transaction} />
          {isTurnover && (
            <>
              <TransactionTurnoverType transaction={transaction} />
              <TransactionReceipt transaction={transaction} />
              <TransactionVat transaction={transaction} />
            </>
          )}
          <TransactionNote transaction={transaction} />
        </>
      )}
    </Loaded>
  );
}
