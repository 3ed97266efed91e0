/*
 * Holds the signed-in user, the two flags of the session and the dismissed home cards. The
 * reducers only set values: both flags go from false to true, and none of them goes back to the
 * initial state.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import {
  LOCAL_NOTIFICATIONS_STORAGE_KEYS,
  type LocalNotificationKey,
} from '@/business/notifications/LocalNotificationsStorage';
import type { AuthenticatedUser, UserState } from '@/business/user/userTypes';

/**
 * `Object.fromEntries` forgets which keys it was given, hence the cast. Every storage key gets an
 * entry, so selectors can read `deleted` without checking that the card exists.
 */
const initialState: UserState = {
  authenticatedUser: null,
  signInSuccess: false,
  hasAlreadyDisplayedSurvey: false,
  // All dismissed: none may flash up before the phone has told which ones the user did dismiss.
  localNotifications: Object.fromEntries(
    LOCAL_NOTIFICATIONS_STORAGE_KEYS.map((key) => [key, { deleted: true }]),
  ) as UserState['localNotifications'],
};

const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setAuthenticatedUser(state, { payload }: PayloadAction<{ user: AuthenticatedUser }>) {
      state.authenticatedUser = payload.user;
    },
    setSignInSuccess(state) {
      state.signInSuccess = true;
    },
    setHasAlreadyDisplayedSurvey(state) {
      state.hasAlreadyDisplayedSurvey = true;
    },
    /** A dismissal is also written to the phone (userSagas). */
    updateLocalNotification(
      state,
      { payload }: PayloadAction<{ key: LocalNotificationKey; deleted: boolean }>,
    ) {
      // Replaces the entry of this one card; the others keep theirs.
      state.localNotifications[payload.key] = { deleted: payload.deleted };
    },
  },
});

export const {
  setAuthenticatedUser,
  setSignInSuccess,
  setHasAlreadyDisplayedSurvey,
  updateLocalNotification,
} = userSlice.actions;
export const userReducer = userSlice.reducer;
