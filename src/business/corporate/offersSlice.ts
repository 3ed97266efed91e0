import { createSlice } from '@reduxjs/toolkit';

const offersSlice = createSlice({ name: 'offers', initialState: [], reducers: {} });

export const offersReducer = offersSlice.reducer;
