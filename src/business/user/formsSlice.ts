import { createSlice } from '@reduxjs/toolkit';

const formsSlice = createSlice({ name: 'forms', initialState: {}, reducers: {} });

export const formsReducer = formsSlice.reducer;
