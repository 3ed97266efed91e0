import { createSlice } from '@reduxjs/toolkit';

/** An opened push notification that still has to lead somewhere. After a sign-out `isOpened` alone remains. */
export type NotificationState = {
  redirectionId?: string;
  params?: Record<string, unknown>;
  isOpened: boolean;
};

const initialState: NotificationState = { redirectionId: undefined, params: {}, isOpened: false };

const notificationSlice = createSlice({ name: 'notification', initialState, reducers: {} });

export const notificationReducer = notificationSlice.reducer;
