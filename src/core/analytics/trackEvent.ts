/*
 * Brings a bare name, or a name with data, to one shape and puts it in the action's meta, where
 * `trackingMiddleware` finds it.
 */
import { createAction } from '@reduxjs/toolkit';
import { addTrackingMeta } from '@/core/analytics/TrackingMeta';

/** An action that does nothing but send an event. */
export const trackEvent = createAction(
  'trackEvent',
  (event: string | { eventType: string; eventData?: unknown }) => {
    const { eventType, eventData } =
      typeof event === 'string' ? { eventType: event, eventData: undefined } : event;
    return { payload: eventType, meta: addTrackingMeta(eventType, eventData) };
  },
);
