import { useCallback, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { fetchMessages } from '@/business/sca/scaActions';
import { clearMessages } from '@/business/sca/scaSdkBridge';
import {
  selectFetchMessageInterval,
  selectIsEnrolled,
  selectIsMainDevice,
} from '@/business/sca/scaSelectors';
import { useInterval } from '@/core/app-state/useInterval';
import { logError } from '@/core/errors/logging';
import { useFeatureFlipping } from '@/core/features/useFeatureFlipping';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';

/** In milliseconds: a fetch that takes longer counts as lost. */
const PATIENCE = 30_000;

/**
 * How long to wait for the fetch under way, whichever poller started it. Each fetch ends the one before it: if two
 * pollers did that in turn, no slow reply would ever arrive.
 */
let busyUntil = 0;

/** Keeps the list of requests fresh on the user's main phone; anywhere else it does nothing. */
export function useGetModirumMessages(): void {
  const { canUseSca } = useFeatureFlipping();
  const isMainDevice = useSelector(selectIsMainDevice);
  const isEnrolled = useSelector(selectIsEnrolled);
  const isOpen = !!(canUseSca && isMainDevice && isEnrolled);
  const interval = useSelector(selectFetchMessageInterval);
  const dispatchPromise = useDispatchPromise();

  const fetch = useCallback(() => {
    const deadline = Date.now() + PATIENCE;
    const end = () => {
      if (busyUntil === deadline) busyUntil = 0;
    };
    busyUntil = deadline;
    // A failure is reported by the saga; the next tick tries again.
    dispatchPromise(fetchMessages()).then(end, end);
  }, [dispatchPromise]);

  useEffect(() => {
    if (!isOpen) return;
    clearMessages().catch(logError);
    fetch();
  }, [isOpen, fetch]);

  useInterval(
    () => {
      if (Date.now() > busyUntil) fetch();
    },
    isOpen ? interval : null,
  );
}
