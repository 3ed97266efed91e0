/*
 * Holds the transfer being prepared while the customer moves through the steps; each setter
 * replaces one member and keeps the others.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Receiver, Transfer } from '@/business/bank/transfers/transfersTypes';

const initialState: Transfer = { receiver: null };

const transferPageSlice = createSlice({
  name: 'transferPage',
  initialState,
  reducers: {
    setReceiver: (state, { payload }: PayloadAction<Receiver>) => ({ ...state, receiver: payload }),
    setAmount: (state, { payload }: PayloadAction<number>) => ({ ...state, amount: payload }),
    setLabel: (state, { payload }: PayloadAction<string>) => ({ ...state, label: payload }),
    // Drops the amount and the label too, since the initial state has a receiver of null and
    // nothing else.
    resetProcess: () => initialState,
  },
});

export const { setReceiver, setAmount, setLabel, resetProcess } = transferPageSlice.actions;
export const transferPageReducer = transferPageSlice.reducer;
