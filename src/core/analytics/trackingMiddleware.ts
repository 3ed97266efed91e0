import type { Middleware, UnknownAction } from '@reduxjs/toolkit';
import { selectTrackingContext } from '@/core/analytics/selectTrackingContext';
import type { TrackingMeta } from '@/core/analytics/TrackingMeta';
import { trackAmplitude } from '@/core/analytics/trackAmplitude';

/** Sends the event of an action that asks for it, with the state from before the action took effect. */
export const trackingMiddleware: Middleware = (store) => (next) => (action) => {
  const meta = (action as UnknownAction).meta as Partial<TrackingMeta> | undefined;
  if (meta?.track === true && meta.eventType) {
    const { eventType, eventData } = meta;
    trackAmplitude({
      ...selectTrackingContext(store.getState()),
      eventType,
      eventData,
      eventCategory: 'REDUX',
    });
  }
  return next(action);
};
