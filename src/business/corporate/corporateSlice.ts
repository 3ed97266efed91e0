import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Corporate, CorporateState } from '@/business/corporate/corporateTypes';

const initialState: CorporateState = { corporate: null, globalStatus: null };

const corporateSlice = createSlice({
  name: 'corporate',
  initialState,
  reducers: {
    setCorporate: (state, { payload }: PayloadAction<{ corporate: Corporate }>) => ({
      ...state,
      corporate: payload.corporate,
    }),
  },
});

export const { setCorporate } = corporateSlice.actions;
export const corporateReducer = corporateSlice.reducer;
