import { createSlice } from '@reduxjs/toolkit';

const setupCorporateSlice = createSlice({ name: 'setupCorporate', initialState: {}, reducers: {} });

export const setupCorporateReducer = setupCorporateSlice.reducer;
