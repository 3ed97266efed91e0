import { useSelector } from 'react-redux';
import { selectExternalAccounts } from '@/business/bank/accounts/accountsSelectors';

/** The accounts that the customer holds at other banks, oldest first. */
export const useAggregatedAccounts = () => useSelector(selectExternalAccounts);
