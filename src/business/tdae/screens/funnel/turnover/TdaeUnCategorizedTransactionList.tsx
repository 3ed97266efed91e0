/*
 * Shows a titled group of credits and opens the details of the one that is pressed. Each row turns
 * its stored credit into the bank transaction that Transaction displays. The rows are memoised,
 * which only helps as long as the list gives them unchanged props: the stored credit, the account
 * id and a stable callback.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, useCallback } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectAccountById } from '@/business/bank/accounts/accountsSelectors';
import { Transaction } from '@/business/bank/transactions/components/Transaction';
import type { BankTransaction } from '@/business/bank/transactions/transactionsTypes';
import type { UncategorizedTransaction } from '@/business/tdae/tdaeTypes';
import { mapEnrichedTransactionsToTransactions } from '@/business/tdae/uncategorizedTransactions';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Typography } from '@/design-system/components/typography/Typography';
import { WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';

type RowProps = {
  /** As stored: that of another payment stays the same. */
  credit: UncategorizedTransaction;
  accountId: string;
  onPress: (transaction: BankTransaction) => void;
};

/** There may be hundreds, of which an answer changes one. */
const Row = memo(function Row({ credit, accountId, onPress }: RowProps) {
  // The mapper works on lists, so the credit goes in alone and the first result is taken. Mapping
  // the whole list in the parent could give each row a new object on every render and undo the
  // memo.
  const [transaction] = mapEnrichedTransactionsToTransactions([credit], accountId);
  return <Transaction data={transaction} onPress={onPress} />;
});

type TdaeUnCategorizedTransactionListProps = {
  title: string;
  data: UncategorizedTransaction[];
  accountId: string;
};

/** Credits with the same answer. Each opens where that answer is given. */
export function TdaeUnCategorizedTransactionList({
  title,
  data,
  accountId,
}: TdaeUnCategorizedTransactionListProps) {
  const { navigate } = useNavigation<Navigation>();
  // Only the source is kept, so other changes to the account leave the callback below as it is. An
  // unknown account gives undefined, and the details can still be opened.
  const accountSource = useSelector(selectAccountById(accountId))?.source;
  // A function made anew at each render would make every row render again.
  const open = useCallback(
    (transaction: BankTransaction) => navigate('TRANSACTION_INFORMATION', { transaction, accountSource }),
    [navigate, accountSource],
  );
  // Stands after the hooks, which have to run in the same order on every render. An empty group
  // shows no title either.
  if (data.length === 0) return null;
  return (
    <View style={{ gap: scaleUsingHeight(8) }}>
      <Typography.Text text={title} role="heading" family="MUKTA_BOLD" weight="H5" color={THEME.info[400]} />
      <WhiteRoundedContainer shadowed radius={16} withDefaultPadding={false}>
        {data.map((credit) => (
          <Row key={credit.id} credit={credit} accountId={accountId} onPress={open} />
        ))}
      </WhiteRoundedContainer>
    </View>
  );
}
