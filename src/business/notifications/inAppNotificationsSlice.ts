/*
 * Holds the loaded notifications and the token of the page after them. A first page replaces both,
 * a further page extends the list and brings its own token, and archiving takes an entry out.
 * Kinds that the application doesn't know are filtered out as pages come in, so readers of the
 * list needn't expect them.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import {
  EnumInAppNotificationCategory,
  EnumInAppNotificationEventType,
} from '@/business/notifications/inAppNotificationsConstants';
import type {
  InAppNotification,
  InAppNotificationsPage,
  InAppNotificationsState,
} from '@/business/notifications/inAppNotificationsTypes';

const CATEGORIES = new Set<string>(Object.values(EnumInAppNotificationCategory));
const EVENT_TYPES = new Set<string>(Object.values(EnumInAppNotificationEventType));

/** The back end may know kinds of notifications that this version can't draw. */
const notificationIsValid = ({ eventCategory, eventType }: InAppNotification) =>
  CATEGORIES.has(eventCategory) && EVENT_TYPES.has(eventType);

const initialState: InAppNotificationsState = { data: [] };

const inAppNotificationsSlice = createSlice({
  name: 'inAppNotifications',
  initialState,
  reducers: {
    initializeInAppNotifications: (_state, { payload }: PayloadAction<InAppNotificationsPage>) => ({
      data: payload.data.filter(notificationIsValid),
      nextPageToken: payload.nextPageToken,
    }),
    // The token is taken over even if the filter leaves nothing of the page, or loading would stop
    // there. Ids aren't compared: one that the back end repeats is held twice.
    addInAppNotifications: (state, { payload }: PayloadAction<InAppNotificationsPage>) => ({
      data: [...state.data, ...payload.data.filter(notificationIsValid)].filter(({ id }) => id),
      nextPageToken: payload.nextPageToken,
    }),
    // Removes every entry with this id, repeated ones included, and changes nothing if there is
    // none. The token stays, so paging goes on as before.
    deleteInAppNotification(state, { payload }: PayloadAction<Pick<InAppNotification, 'id'>>) {
      state.data = state.data.filter(({ id }) => id !== payload.id);
    },
  },
});

export const { initializeInAppNotifications, addInAppNotifications, deleteInAppNotification } =
  inAppNotificationsSlice.actions;
export const inAppNotificationsReducer = inAppNotificationsSlice.reducer;
