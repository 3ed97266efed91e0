/*
 * Keeps the waiting requests, the enrolled phones, this phone's number, the pace of fetching and
 * the id of the shown request in the Redux store. A reducer takes its payload as the whole new
 * value of one field: nothing is merged or checked here.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { BASE_FETCH_MESSAGE_INTERVAL } from '@/business/sca/scaConstants';
import type { ScaDevice, ScaMessage, ScaState } from '@/business/sca/scaTypes';

const initialState: ScaState = { messages: [], fetchMessageInterval: BASE_FETCH_MESSAGE_INTERVAL };

const scaSlice = createSlice({
  name: 'sca',
  initialState,
  reducers: {
    // A list of two messages that is followed by a list of one leaves one: what the new list lacks
    // is gone.
    setMessages: (state, { payload }: PayloadAction<ScaMessage[]>) => ({ ...state, messages: payload }),
    setDeviceSerialNumber: (state, { payload }: PayloadAction<string>) => ({
      ...state,
      deviceSerialNumber: payload,
    }),
    setDevices: (state, { payload }: PayloadAction<ScaDevice[]>) => ({ ...state, devices: payload }),
    setFetchMessageInterval: (state, { payload }: PayloadAction<{ interval: number }>) => ({
      ...state,
      fetchMessageInterval: payload.interval,
    }),
    // Undefined is a valid payload, and clears the id.
    setShownMessageId: (state, { payload }: PayloadAction<string | undefined>) => ({
      ...state,
      shownMessageId: payload,
    }),
  },
});

export const { setMessages, setDeviceSerialNumber, setDevices, setFetchMessageInterval, setShownMessageId } =
  scaSlice.actions;
export const scaReducer = scaSlice.reducer;
