import { createSlice } from '@reduxjs/toolkit';

const scaSlice = createSlice({ name: 'sca', initialState: {}, reducers: {} });

export const scaReducer = scaSlice.reducer;
