import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** What a push notification leads to. */
export type Redirection = { redirectionId?: string; params?: Record<string, unknown> };

/** An opened push notification that still has to lead somewhere. After a sign-out `isOpened` alone remains. */
export type NotificationState = Redirection & {
  /** Whether one was opened since the start: the one that started the application counts once. */
  isOpened: boolean;
};

const NOTHING: Redirection = { redirectionId: undefined, params: {} };
const initialState: NotificationState = { ...NOTHING, isOpened: false };

const notificationSlice = createSlice({
  name: 'notification',
  initialState,
  reducers: {
    setNotification: (_state, { payload: { redirectionId, params } }: PayloadAction<Redirection>) => ({
      redirectionId,
      params,
      isOpened: true,
    }),
    resetNotification: ({ isOpened }) => ({ ...NOTHING, isOpened }),
  },
});

export const { setNotification, resetNotification } = notificationSlice.actions;
export const notificationReducer = notificationSlice.reducer;
