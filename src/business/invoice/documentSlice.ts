import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { EnumReadyStatus } from '@/business/bank/accounts/accountsConstants';

const documentSlice = createSlice({
  name: 'document',
  initialState: {},
  reducers: {
    /** Tells whether the first load after a sign-in is over. */
    setDocumentsReady: (state, _action: PayloadAction<EnumReadyStatus>) => state,
  },
});

export const { setDocumentsReady } = documentSlice.actions;
export const documentReducer = documentSlice.reducer;
