import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';
import { useSelector } from 'react-redux';
import type { Navigation } from '@/app/routes/records';
import { isInternal, selectAccountById } from '@/business/bank/accounts/accountsSelectors';
import { FunnelScrollView } from '@/business/tdae/screens/funnel/turnover/FunnelScrollView';
import { TdaeDeclarationForm } from '@/business/tdae/screens/funnel/turnover/TdaeDeclarationForm';
import { TdaeInternalOrAggregatedAccountDeclarationHeader } from '@/business/tdae/screens/funnel/turnover/TdaeInternalOrAggregatedAccountDeclarationHeader';
import { EnumTdaeAccountTypes, EnumTdaeJobStatus } from '@/business/tdae/tdaeConstants';
import {
  selectTdaeUnCategorizedTransactionsStatus,
  selectTurnoverEstimateByAccount,
} from '@/business/tdae/tdaeSelectors';
import type { TdaeRecord, TdaeTurnoverSet } from '@/business/tdae/tdaeTypes';
import type { PagerProps } from '@/ui/pager/PagerContext';

type TdaeDeclarationInternalOrAggregatedAccountProps = Pick<PagerProps, 'goToNextPage' | 'isInViewPort'> & {
  tdaeRecord: TdaeRecord;
  accountId: string;
  confirmedEstimate?: TdaeTurnoverSet;
  onConfirmed: (turnoverEstimate?: TdaeTurnoverSet) => void;
};

/** The turnover of one account, estimated from what it received. */
export function TdaeDeclarationInternalOrAggregatedAccount({
  accountId,
  isInViewPort,
  onConfirmed,
  ...formProps
}: TdaeDeclarationInternalOrAggregatedAccountProps) {
  const { navigate } = useNavigation<Navigation>();
  const selectors = useMemo(
    () => ({
      turnoverEstimate: selectTurnoverEstimateByAccount(accountId),
      account: selectAccountById(accountId),
      status: selectTdaeUnCategorizedTransactionsStatus(accountId),
    }),
    [accountId],
  );
  const turnoverEstimate = useSelector(selectors.turnoverEstimate);
  const account = useSelector(selectors.account);
  const hasNoEstimate = useSelector(selectors.status) === EnumTdaeJobStatus.ERROR;

  useEffect(() => {
    if (isInViewPort && hasNoEstimate) navigate('MODAL_TDAE_UNCATEGORIZED_TRANSACTIONS_ERROR');
  }, [isInViewPort, hasNoEstimate, navigate]);

  return (
    <FunnelScrollView>
      <TdaeInternalOrAggregatedAccountDeclarationHeader
        tdaeRecord={formProps.tdaeRecord}
        accountId={accountId}
        account={account}
      />
      <TdaeDeclarationForm
        {...formProps}
        isInViewPort={isInViewPort}
        accountType={
          account && isInternal(account) ? EnumTdaeAccountTypes.ZELTO : EnumTdaeAccountTypes.EXTERNAL
        }
        accountId={accountId}
        turnoverEstimate={turnoverEstimate}
        onConfirmed={() => onConfirmed(turnoverEstimate)}
      />
    </FunnelScrollView>
  );
}
