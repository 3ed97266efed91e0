import { useEffect, useEffectEvent } from 'react';
import { useFirebaseLogEvent } from '@/core/analytics/useFirebaseLogEvent';

/** Sends an event once for each opening of the screen. */
export function useFirebaseLogOpening(name: string): void {
  const { logFirebaseEvent } = useFirebaseLogEvent();
  const log = useEffectEvent(() => logFirebaseEvent(name));
  useEffect(() => log(), []);
}
