import type { ScreenProps } from '@/app/routes/records';
import { WhitePage } from '@/ui/pages/WhitePage';
import { getSideColors } from './sideColors';
import { TransactionDetails } from './TransactionDetails';
import { useCategorisationTutorial } from './useCategorisationTutorial';
import { useHeldTransaction } from './useHeldTransaction';

type TransactionInformationProps = ScreenProps<'TRANSACTION_INFORMATION'>['route']['params'];

function TransactionInformation({ transaction: opened, accountSource }: TransactionInformationProps) {
  useCategorisationTutorial(opened);
  const transaction = useHeldTransaction(opened);
  const { background, text, statusBar } = getSideColors(opened);
  return (
    <WhitePage headerSize="large" statusBarTheme={statusBar} backgroundColor={background}>
      {/* Without it the page keeps its colour, on which the arrow can be seen. */}
      {transaction && (
        <TransactionDetails transaction={transaction} accountSource={accountSource} color={text} />
      )}
    </WhitePage>
  );
}

/** What a transaction was, and what the customer noted on it. */
export function TransactionInformationScreen({ route: { params } }: ScreenProps<'TRANSACTION_INFORMATION'>) {
  const { accountId, id } = params.transaction;
  // A push message or a link may lead from one transaction to the next on the same screen.
  return <TransactionInformation key={`${accountId}/${id}`} {...params} />;
}
