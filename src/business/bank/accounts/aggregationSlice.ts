/*
 * Holds the loaded providers and the id of the chosen one. Both reducers copy the state and
 * replace a single field.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { AggregationProvider, AggregationState } from '@/business/bank/accounts/aggregationTypes';

const initialState: AggregationState = { selectedProvider: null, providers: [] };

const aggregationSlice = createSlice({
  name: 'aggregation',
  initialState,
  reducers: {
    setProviders: (state, { payload }: PayloadAction<{ providers: AggregationProvider[] }>) => ({
      ...state,
      providers: payload.providers,
    }),
    // Stores the id without looking it up, so the selector finds no bank until `providers` holds
    // that id.
    setSelectedProviderId: (state, { payload }: PayloadAction<string>) => ({
      ...state,
      selectedProvider: payload,
    }),
  },
});

export const { setProviders, setSelectedProviderId } = aggregationSlice.actions;
export const aggregationReducer = aggregationSlice.reducer;
