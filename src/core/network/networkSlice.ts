/*
 * Keeps the last known connection in the Redux store. It starts as connected, so a first poll
 * without network already counts as a loss.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

type NetworkState = {
  isConnected: boolean;
  connectionType: string | null;
  cellularGeneration: string | null;
};

const initialState: NetworkState = { isConnected: true, connectionType: null, cellularGeneration: null };

const networkSlice = createSlice({
  name: 'network',
  initialState,
  reducers: {
    // Fields left out of the payload keep their values.
    setNetworkInfo: (state, { payload }: PayloadAction<Partial<NetworkState>>) => ({ ...state, ...payload }),
  },
});

export const { setNetworkInfo } = networkSlice.actions;
export const networkReducer = networkSlice.reducer;
export const selectNetworkInfo = (state: { network: NetworkState }) => state.network;
