import { useSelector } from 'react-redux';
import { selectAccounts } from '@/business/bank/accounts/accountsSelectors';
import { selectCorporate } from '@/business/corporate/corporateSelectors';
import { TDAEEligibilityState, TDAEStatus } from '@/business/tdae/tdaeConstants';
import { selectTdaeCorporateInfo } from '@/business/tdae/tdaeSelectors';

/** Whether the company may have its turnover declared, and has not decided on it yet, as far as is known. */
export function useShowDiscoverUrssaf(): boolean {
  const mayDeclare = useSelector(selectCorporate)?.features?.isUrssafTDAEEligible === true;
  const info = useSelector(selectTdaeCorporateInfo);
  const hasAccount = useSelector(selectAccounts).length > 0;
  const isKnown = info !== undefined;
  const isUndecided =
    !info || (info.status === TDAEStatus.Undefined && info.eligibility !== TDAEEligibilityState.Waiting);
  return mayDeclare && isKnown && isUndecided && hasAccount;
}
