import { createAction } from '@reduxjs/toolkit';
import { addTrackingMeta } from '@/core/analytics/TrackingMeta';

/** An action whose dispatch also sends an event, which bears the name of its type unless told otherwise. */
export const createTrackedAction = <Payload = void>(type: string, eventType = type) =>
  createAction(type, (payload: Payload) => ({ payload, meta: addTrackingMeta(eventType) }));
