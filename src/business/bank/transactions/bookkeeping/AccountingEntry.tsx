/*
 * Shows the cards with which an expense is booked, once its notes have been read. The switch
 * decides whether category, receipt and VAT are offered, while the note can be written either way.
 * Each card gets the same transaction and reads its own part of the notes from it.
 */
import { useNavigation } from '@react-navigation/native';
import type { Navigation } from '@/app/routes/records';
import { useFirstTutorial } from '@/business/bank/transactions/hooks/useFirstTutorial';
import { useNotes } from '@/business/bank/transactions/hooks/useNotes';
import { updateDebitTransactionIsProfessional } from '@/business/bank/transactions/transactionsActions';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import { TutorialsStorage } from '@/core/storage/TutorialsStorage';
import { Loaded } from '@/ui/containers/Loaded';
import { isProfessional } from './isProfessional';
import { TransactionCategory } from './TransactionCategory';
import { TransactionCtaSkeleton } from './TransactionCtaSkeleton';
import { TransactionNote } from './TransactionNote';
import { TransactionReceipt } from './TransactionReceipt';
import { TransactionToggleProfessional } from './TransactionToggleProfessional';
import { TransactionVat } from './TransactionVat';

const TUTORIAL = 'HAS_SEEN_TRANSACTION_DEBIT_TUTORIAL_V2';

/** The customer's books on an expense. */
export function AccountingEntry({ transaction }: { transaction: BankTransaction }) {
  const { navigate } = useNavigation<Navigation>();
  // The action made here is for an expense that has no notes yet: it starts out as professional,
  // and that choice is saved as its first note.
  const notes = useNotes(transaction, () => updateDebitTransactionIsProfessional(transaction, true));
  useFirstTutorial(TUTORIAL, () => {
    navigate('MODAL_TRANSACTION_DEBIT_TUTORIAL');
    // The mark is written without waiting, so storage doesn't hold up the tutorial. A failed write
    // is swallowed, as nothing on this page depends on it.
    TutorialsStorage.setHasSeen(TUTORIAL).catch(() => {});
  });

  return (
    <Loaded {...notes} placeholder={<TransactionCtaSkeleton count={4} />}>
      {() => (
        <>
          <TransactionToggleProfessional transaction={transaction} />
          {isProfessional(transaction) && (
            <>
              <TransactionCategory transaction={transaction} />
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
