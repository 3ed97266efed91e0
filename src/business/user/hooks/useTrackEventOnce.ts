import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { trackEvent } from '@/core/analytics/trackEvent';

/** Sends an event the first time that `condition` holds while the caller is on the screen. */
export function useTrackEventOnce(condition: boolean, eventType: string): void {
  const dispatch = useDispatch();
  const isSent = useRef(false);
  useEffect(() => {
    if (!condition || isSent.current) return;
    isSent.current = true;
    dispatch(trackEvent(eventType));
  }, [condition, eventType, dispatch]);
}
