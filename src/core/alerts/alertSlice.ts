/*
 * Keeps the single alert on display. No title means that there is none, which is also how the
 * store starts.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

export const EnumTypeAlert = {
  Error: 'error',
  Info: 'info',
  Warning: 'warning',
  Success: 'success',
} as const;

export type TypeAlert = (typeof EnumTypeAlert)[keyof typeof EnumTypeAlert];

export type Alert = { title: string; message?: string; type: TypeAlert };

export type AlertState = { title: string | null; message: string | null; type: TypeAlert };

const initialState: AlertState = { title: null, message: null, type: EnumTypeAlert.Success };

/** The one alert shown over every screen: a new one replaces it. */
const alertSlice = createSlice({
  name: 'alert',
  initialState,
  reducers: {
    // Makes a whole new state, so no message of the former alert remains. `useFailureAlert` relies
    // on this too: it tells alerts apart by identity, even when their texts are equal.
    setAlertMessage: (_state, { payload }: PayloadAction<Alert>) => ({
      title: payload.title,
      message: payload.message || null,
      type: payload.type,
    }),
    // Gives back the same object each time, so clearing twice changes nothing.
    deleteAlertMessage: () => initialState,
  },
});

export const { setAlertMessage, deleteAlertMessage } = alertSlice.actions;
export const alertReducer = alertSlice.reducer;
export const selectAlert = (state: { alert: AlertState }) => state.alert;
