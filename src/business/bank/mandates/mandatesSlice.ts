import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Mandate, MandatesState } from '@/business/bank/mandates/mandatesTypes';

const initialState: MandatesState = { mandates: [], isFetchingMandates: false };

const mandatesSlice = createSlice({
  name: 'mandates',
  initialState,
  reducers: {
    setMandates: (state, { payload }: PayloadAction<Mandate[]>) => ({ ...state, mandates: payload }),
    setFetchingMandates: (state, { payload }: PayloadAction<boolean>) => ({
      ...state,
      isFetchingMandates: payload,
    }),
    setMandate: (state, { payload }: PayloadAction<Mandate>) => ({
      ...state,
      mandates: state.mandates.map((mandate) =>
        mandate.mandateId === payload.mandateId ? { ...mandate, ...payload } : mandate,
      ),
    }),
  },
});

export const { setMandates, setFetchingMandates, setMandate } = mandatesSlice.actions;
export const mandatesReducer = mandatesSlice.reducer;
