/*
 * Reads the accounts part of the store and answers questions about single accounts. The predicates
 * on one account are the base, and the selectors apply them to the list, to the active account or
 * to the own one. accountsSlice imports isInternal and byCreation from here, so this module must
 * not import the slice in turn, or the two would depend on each other while loading.
 */
import { createSelector } from '@reduxjs/toolkit';
import {
  isAccountSynchronized,
  isAccountSyncing,
  isAccountWaiting,
} from '@/business/bank/accounts/accountStatuses';
import { EnumAccountSource, EnumAccountStatuses } from '@/business/bank/accounts/accountsConstants';
import type { AccountsState, BankAccount } from '@/business/bank/accounts/accountsTypes';

type State = { accounts: AccountsState };

export const isInternal = ({ source }: BankAccount) => source === EnumAccountSource.internal;
const isExternal = ({ source }: BankAccount) => source === EnumAccountSource.external;
/** The own account never is, whatever its status says. */
export const isBeingSynchronised = (account: BankAccount) =>
  isExternal(account) && isAccountSyncing(account.status);
/** The bank tab looks at it again and again. */
export const isWaitingForBank = (account: BankAccount) =>
  isExternal(account) && isAccountWaiting(account.status);

/**
 * Oldest first: the result is negative when `a` was created before `b`. Both dates must be
 * readable by Date.parse, since NaN gives no order.
 */
export const byCreation = (a: BankAccount, b: BankAccount) =>
  Date.parse(a.createdAt) - Date.parse(b.createdAt);

export const selectAccounts = (state: State) => state.accounts.list;
export const selectAccountLimits = (state: State) => state.accounts.accountLimits;
export const isFetchingAccounts = (state: State) => state.accounts.isFetchingAccounts;
export const selectActiveAccountId = (state: State) => state.accounts.activeAccountId;
export const selectJustUploadedComplementaryInfo = (state: State) =>
  state.accounts.justUploadedComplementaryInfo;
export const selectTavixWidgetResponse = (state: State) => state.accounts.tavixWidgetResponse;

/**
 * Takes the id first and the state second, so the result can be handed on as a selector. A missing
 * or unknown id finds nothing.
 */
export const selectAccountById = (accountId?: string | null) => (state: State) =>
  selectAccounts(state).find(({ id }) => id === accountId);

/** Nothing while the active card of the bank tab is no account. */
export const selectActiveAccount = (state: State) => selectAccountById(selectActiveAccountId(state))(state);

export const selectInternalAccount = (state: State) => selectAccounts(state).find(isInternal);
export const selectHasInternalAccount = (state: State) => selectAccounts(state).some(isInternal);
export const selectHasExternalAccount = (state: State) => selectAccounts(state).some(isExternal);
/**
 * Memoised, since filter builds a new array on each run and would look like a change every time.
 * That new array is also what allows sort, which works in place, without touching the list in the
 * store.
 */
export const selectExternalAccounts = createSelector([selectAccounts], (accounts) =>
  accounts.filter(isExternal).sort(byCreation),
);

/**
 * FAILED doesn't count here, as it is among the synchronised statuses too; NEVER or TOKEN_EXPIRED
 * does.
 */
export const selectHasDesyncAccount = (state: State) =>
  selectAccounts(state).some(({ status }) => !isAccountSynchronized(status));
export const selectHasNewChannelAvailable = (state: State) =>
  selectAccounts(state).some(({ status }) => status === EnumAccountStatuses.NEW_CHANNEL_AVAILABLE);

/** Whether the bank investigates the active account, or the own one, and has blocked all that leaves it. */
export const selectIsAccountUnderInvest = (isOfActiveAccount: boolean) => (state: State) => {
  const account = isOfActiveAccount ? selectActiveAccount(state) : selectInternalAccount(state);
  const { cardPayment, outboundPayment } = account?.blockedStatus ?? {};
  // All three flags are needed: an investigated account whose card payments alone are blocked
  // gives false. So does a missing account or one without blockedStatus.
  return !!(account?.isUnderInvest && cardPayment && outboundPayment);
};
