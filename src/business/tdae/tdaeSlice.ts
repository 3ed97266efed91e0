import { createSlice } from '@reduxjs/toolkit';
import type { TdaeState } from '@/business/tdae/tdaeTypes';

const initialState: TdaeState = { tdaeCorporateInfo: null };

const tdaeSlice = createSlice({ name: 'tdae', initialState, reducers: {} });

export const tdaeServiceReducer = tdaeSlice.reducer;
