import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { TdaeState, UncategorizedTransaction } from '@/business/tdae/tdaeTypes';

const initialState: TdaeState = { tdaeCorporateInfo: null };

const tdaeSlice = createSlice({
  name: 'tdae',
  initialState,
  reducers: {
    /** Replaces a transaction among those that wait to be categorised: to be filled with these lists. */
    updateUnCategorizedTransaction: (
      state,
      _action: PayloadAction<{ accountId: string; transaction: UncategorizedTransaction }>,
    ) => state,
  },
});

export const { updateUnCategorizedTransaction } = tdaeSlice.actions;
export const tdaeServiceReducer = tdaeSlice.reducer;
