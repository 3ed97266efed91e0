import { createAction } from '@reduxjs/toolkit';
import { addTrackingMeta } from '@/core/analytics/TrackingMeta';

/** Empties the store before any saga hears of it. */
export const signOut = createAction('signOut', () => ({
  payload: undefined,
  meta: addTrackingMeta('SIGN_OUT'),
}));
