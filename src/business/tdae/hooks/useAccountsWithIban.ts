import { createSelector } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import { selectAccounts } from '@/business/bank/accounts/accountsSelectors';

const selectAccountsWithIban = createSelector([selectAccounts], (accounts) =>
  accounts.filter(({ iban }) => iban),
);

/** The accounts from which the agency could take the charges. */
export const useAccountsWithIban = () => useSelector(selectAccountsWithIban);
