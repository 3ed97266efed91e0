import { createSlice } from '@reduxjs/toolkit';

const mandatesSlice = createSlice({ name: 'mandates', initialState: {}, reducers: {} });

export const mandatesReducer = mandatesSlice.reducer;
