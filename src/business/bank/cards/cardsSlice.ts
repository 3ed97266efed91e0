import { createSlice } from '@reduxjs/toolkit';

const cardsSlice = createSlice({ name: 'cards', initialState: {}, reducers: {} });

export const cardsReducer = cardsSlice.reducer;
