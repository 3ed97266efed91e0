import { createAction, createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { CorporateOffer } from '@/business/corporate/corporateTypes';

const offersSlice = createSlice({
  name: 'offers',
  initialState: [] as CorporateOffer[],
  reducers: {
    setOffers: (_state, { payload }: PayloadAction<CorporateOffer[]>) => payload,
  },
});

/** Told each time that the company search opens. Nothing answers it yet. */
export const loadOffers = createAction('loadOffers');
export const { setOffers } = offersSlice.actions;

export const offersReducer = offersSlice.reducer;
