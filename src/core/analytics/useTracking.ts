/*
 * Gives a sender that already holds the store's context. Without the shallow comparison, every
 * change of the store would draw the caller again.
 */
import { useCallback } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { selectTrackingContext } from '@/core/analytics/selectTrackingContext';
import { type EventCategory, trackAmplitude as send } from '@/core/analytics/trackAmplitude';

export function useTracking() {
  const context = useSelector(selectTrackingContext, shallowEqual);
  const trackAmplitude = useCallback(
    (eventType: string, eventCategory: EventCategory) => send({ ...context, eventType, eventCategory }),
    [context],
  );
  return { trackAmplitude };
}
