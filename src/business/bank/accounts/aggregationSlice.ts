import { createSlice } from '@reduxjs/toolkit';

const aggregationSlice = createSlice({ name: 'aggregation', initialState: {}, reducers: {} });

export const aggregationReducer = aggregationSlice.reducer;
