import { createSlice } from '@reduxjs/toolkit';

const signupSlice = createSlice({ name: 'signup', initialState: {}, reducers: {} });

export const signupReducer = signupSlice.reducer;
