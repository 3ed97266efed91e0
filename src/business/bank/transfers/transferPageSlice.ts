import { createSlice } from '@reduxjs/toolkit';

const transferPageSlice = createSlice({ name: 'transferPage', initialState: {}, reducers: {} });

export const transferPageReducer = transferPageSlice.reducer;
