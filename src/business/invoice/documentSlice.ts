import { createSlice } from '@reduxjs/toolkit';

const documentSlice = createSlice({ name: 'document', initialState: {}, reducers: {} });

export const documentReducer = documentSlice.reducer;
