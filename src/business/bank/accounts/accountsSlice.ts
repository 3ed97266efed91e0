import { createSlice } from '@reduxjs/toolkit';

const accountsSlice = createSlice({ name: 'accounts', initialState: {}, reducers: {} });

export const accountsReducer = accountsSlice.reducer;
