import { createAction } from '@reduxjs/toolkit';
import type { BankAccount, ExchangeRateRequest, NewAccount } from '@/business/bank/accounts/accountsTypes';
import { createTrackedAction } from '@/core/analytics/createTrackedAction';

type OfAccount = { accountId: string };

export const fetchAccounts = createAction('fetchAccounts');
export const fetchAccount = createAction<OfAccount>('fetchAccount');
/** Also takes the id of a card that is no account. */
export const setActiveAccount = createAction<{ accountId?: string | null }>('setActiveAccount');
/** Takes the whole account. Resolves with the stored one; a failure is shown, and rejects. */
export const updateAccount = createAction<BankAccount & { pinCode?: string }>('updateAccount');
export const deleteAccount = createAction<OfAccount>('deleteAccount');
/** Resolves with the new account, or with the error, which is shown. */
export const createAccount = createAction<NewAccount>('createAccount');
export const fetchAccountLimits = createAction<OfAccount>('fetchAccountLimits');
export const fetchTransactionsExchangeRates = createAction<ExchangeRateRequest>(
  'fetchTransactionsExchangeRates',
);
export const updateChequeTermsOfUse = createTrackedAction<BankAccount>('CHEQUE_ACCEPTATION_CGU');
/** Downloads the IBAN document of the customer's own account and opens it. */
export const exportAccountDetails = createTrackedAction<unknown>('EXPORT_IBAN');
