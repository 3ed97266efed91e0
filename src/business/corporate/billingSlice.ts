import { createSlice } from '@reduxjs/toolkit';

const billingSlice = createSlice({ name: 'billing', initialState: {}, reducers: {} });

export const billingReducer = billingSlice.reducer;
