/*
 * Joins what the store knows of one account with the shared header and form. The account, its
 * turnover estimate, the memory and the status of its uncategorised payments are selected here and
 * go down as props. When that status is ERROR, the form gets no estimate, and a modal opens once
 * the page is in view and the screen in front.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { selectAccountById } from '@/business/bank/accounts/accountsSelectors';
import { FunnelScrollView } from '@/business/tdae/screens/funnel/turnover/FunnelScrollView';
import { TdaeDeclarationForm } from '@/business/tdae/screens/funnel/turnover/TdaeDeclarationForm';
import { TdaeInternalOrAggregatedAccountDeclarationHeader } from '@/business/tdae/screens/funnel/turnover/TdaeInternalOrAggregatedAccountDeclarationHeader';
import { EnumTdaeJobStatus } from '@/business/tdae/tdaeConstants';
import { getAccountType } from '@/business/tdae/tdaeDeclaration';
import {
  selectTdaeMemory,
  selectTdaeUnCategorizedTransactionsStatus,
  selectTurnoverEstimateByAccount,
} from '@/business/tdae/tdaeSelectors';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { comesToFront } from '@/core/navigation/screenPosition';
import type { PagerProps } from '@/ui/pager/PagerContext';

type TdaeDeclarationInternalOrAggregatedAccountProps = Pick<PagerProps, 'goToNextPage' | 'isInViewPort'> & {
  tdaeRecord: TdaeRecord;
  accountId: string;
};

/** The turnover of one account, estimated from what it received. */
export function TdaeDeclarationInternalOrAggregatedAccount({
  tdaeRecord,
  accountId,
  goToNextPage,
  isInViewPort,
}: TdaeDeclarationInternalOrAggregatedAccountProps) {
  const { navigate } = useNavigation<Navigation>();
  // Tells comesToFront which screen on the navigation stack is meant.
  const { key } = useRoute();
  const account = useSelector(selectAccountById(accountId));
  const turnoverEstimate = useSelector(selectTurnoverEstimateByAccount(accountId));
  // Looked up by record and account together, so what is remembered for one period doesn't fill in
  // another.
  const memory = useSelector(selectTdaeMemory(tdaeRecord.sortKey, accountId));
  const hasNoEstimate =
    useSelector(selectTdaeUnCategorizedTransactionsStatus(accountId)) === EnumTdaeJobStatus.ERROR;

  // Runs again when the page comes back into view or when the status leaves ERROR and returns to
  // it, so a second failure opens the modal again.
  useEffect(() => {
    if (!isInViewPort || !hasNoEstimate) return;
    let isWanted = true;
    // The search goes on while the customer is on another page, which this is not about.
    comesToFront(key).then((isInFront) => {
      // Both are checked only now, because the page may have changed while the promise was
      // pending.
      if (isInFront && isWanted) navigate('MODAL_TDAE_UNCATEGORIZED_TRANSACTIONS_ERROR');
    });
    // The promise can't be cancelled. The flag keeps a late answer from opening the modal after
    // the pager has moved on, the status has changed or the component is gone.
    return () => {
      isWanted = false;
    };
  }, [isInViewPort, hasNoEstimate, navigate, key]);

  return (
    <FunnelScrollView>
      <TdaeInternalOrAggregatedAccountDeclarationHeader
        tdaeRecord={tdaeRecord}
        accountId={accountId}
        account={account}
      />
      <TdaeDeclarationForm
        tdaeRecord={tdaeRecord}
        accountType={getAccountType(account)}
        accountId={accountId}
        goToNextPage={goToNextPage}
        isInViewPort={isInViewPort}
        // One from before leaves out what the customer has said of the payments since.
        turnoverEstimate={hasNoEstimate ? undefined : turnoverEstimate}
        memory={memory}
      />
    </FunnelScrollView>
  );
}
