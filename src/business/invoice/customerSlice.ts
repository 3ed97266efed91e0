import { createSlice } from '@reduxjs/toolkit';

const customerSlice = createSlice({ name: 'customer', initialState: {}, reducers: {} });

export const customerReducer = customerSlice.reducer;
