import { createSlice } from '@reduxjs/toolkit';

const inAppNotificationsSlice = createSlice({ name: 'inAppNotifications', initialState: {}, reducers: {} });

export const inAppNotificationsReducer = inAppNotificationsSlice.reducer;
