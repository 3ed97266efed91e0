import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import type { Mandate, MandatesState } from '@/business/bank/mandates/mandatesTypes';

const initialState: MandatesState = { mandates: [], isFetchingMandates: false };

const mandatesSlice = createSlice({
  name: 'mandates',
  initialState,
  reducers: {
    /** Read again as it was, the list stays the same object: with a new one the screen leaves the chosen tab. */
    setMandates: (state, { payload }: PayloadAction<Mandate[]>) =>
      payload.length === state.mandates.length &&
      payload.every((mandate, index) => shallowEqual(mandate, state.mandates[index]))
        ? state
        : { ...state, mandates: payload },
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
