import { createSlice } from '@reduxjs/toolkit';

const beneficiariesSlice = createSlice({ name: 'beneficiaries', initialState: {}, reducers: {} });

export const beneficiariesReducer = beneficiariesSlice.reducer;
