/*
 * Keeps the accounts, the active card of the bank tab and what the screens around them need to
 * know. Sagas fetch or change something at the bank and then dispatch these actions; the reducers
 * ask nothing themselves and check little. The active id is stored apart from the list, so the two
 * can differ: it may name a card that is no account, or an account already removed.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { type EnumAccountStatuses, EnumReadyStatus } from '@/business/bank/accounts/accountsConstants';
import { byCreation, isInternal } from '@/business/bank/accounts/accountsSelectors';
import type {
  AccountLimit,
  AccountsState,
  BankAccount,
  TavixWidgetResponse,
} from '@/business/bank/accounts/accountsTypes';

const initialState: AccountsState = {
  activeAccountId: null,
  list: [],
  isFetchingAccounts: false,
  accountsStatus: EnumReadyStatus.LOADING,
  accountLimits: null,
  justUploadedComplementaryInfo: false,
  tavixWidgetResponse: null,
};

const accountsSlice = createSlice({
  name: 'accounts',
  initialState,
  reducers: {
    /** The own account comes first and becomes the active one, whatever was shown before. */
    setAccounts(state, { payload }: PayloadAction<BankAccount[]>) {
      // Sorted on a copy, as sort works in place and the payload belongs to the action. With `a`
      // the own account and `b` another, 0 - 1 gives -1 and `a` comes first; between two others
      // the difference is 0, and byCreation decides.
      state.list = [...payload].sort(
        (a, b) => Number(isInternal(b)) - Number(isInternal(a)) || byCreation(a, b),
      );
      const [first] = state.list;
      // Without an own account the active id stays as it was, even if the new list no longer has
      // it.
      if (first && isInternal(first)) state.activeAccountId = first.id;
    },
    setAccount(state, { payload }: PayloadAction<BankAccount>) {
      // Replaces the record as a whole, without merging. An id that isn't in the list changes
      // nothing, so a late reply can't bring a removed account back.
      state.list = state.list.map((account) => (account.id === payload.id ? payload : account));
    },
    setAccountStatus(state, { payload }: PayloadAction<{ id: string; status: EnumAccountStatuses }>) {
      const account = state.list.find(({ id }) => id === payload.id);
      // The account may have gone while a request for it was under way; then there is nothing to
      // mark.
      if (account) account.status = payload.status;
    },
    removeAccount(state, { payload }: PayloadAction<{ accountId: string }>) {
      // The active id isn't touched. If it named this account, selectActiveAccount finds nothing
      // until another one is set.
      state.list = state.list.filter(({ id }) => id !== payload.accountId);
    },
    setActiveAccountId(state, { payload }: PayloadAction<{ accountId: string }>) {
      state.activeAccountId = payload.accountId;
    },
    setFetchingAccounts(state, { payload }: PayloadAction<boolean>) {
      state.isFetchingAccounts = payload;
    },
    setAccountsReady(state, { payload }: PayloadAction<EnumReadyStatus>) {
      state.accountsStatus = payload;
    },
    setAccountLimit(state, { payload }: PayloadAction<AccountLimit[]>) {
      state.accountLimits = payload;
    },
    setJustUploadedComplementaryInfo(state, { payload }: PayloadAction<boolean>) {
      state.justUploadedComplementaryInfo = payload;
    },
    setTavixWidgetResponse(state, { payload }: PayloadAction<TavixWidgetResponse>) {
      state.tavixWidgetResponse = payload;
    },
    resetTavixWidgetResponse(state) {
      state.tavixWidgetResponse = null;
    },
  },
});

export const {
  setAccounts,
  setAccount,
  setAccountStatus,
  removeAccount,
  setActiveAccountId,
  setFetchingAccounts,
  setAccountsReady,
  setAccountLimit,
  setJustUploadedComplementaryInfo,
  setTavixWidgetResponse,
  resetTavixWidgetResponse,
} = accountsSlice.actions;
export const accountsReducer = accountsSlice.reducer;
