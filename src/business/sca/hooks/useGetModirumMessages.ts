import { useCallback, useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { fetchMessages } from '@/business/sca/scaActions';
import { clearMessages } from '@/business/sca/scaSdkBridge';
import {
  selectFetchMessageInterval,
  selectIsEnrolled,
  selectIsMainDevice,
  selectMessages,
} from '@/business/sca/scaSelectors';
import { useInterval } from '@/core/app-state/useInterval';
import { logError } from '@/core/errors/logging';
import { useFeatureFlipping } from '@/core/features/useFeatureFlipping';
import { ApiClient } from '@/core/requests/ApiClient';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';

/** Keeps the list of requests fresh on the user's main phone; anywhere else it does nothing. */
export function useGetModirumMessages(): void {
  const { canUseSca } = useFeatureFlipping();
  const isMainDevice = useSelector(selectIsMainDevice);
  const isEnrolled = useSelector(selectIsEnrolled);
  const isOpen = !!(canUseSca && isMainDevice && isEnrolled);
  const interval = useSelector(selectFetchMessageInterval);
  const messages = useSelector(selectMessages);
  const dispatchPromise = useDispatchPromise();

  /** The fetch for which this poller waits: its own, or the newer one of another poller that ended its own. */
  const awaited = useRef<'own' | 'newer' | null>(null);
  const patience = useRef<ReturnType<typeof setTimeout>>(undefined);

  const goOn = useCallback(() => {
    clearTimeout(patience.current);
    awaited.current = null;
  }, []);

  const fetch = useCallback(() => {
    awaited.current = 'own';
    // Asking again at once would end the other's fetch in turn, and no slow reply would ever arrive.
    const waitForOther = () => {
      awaited.current = 'newer';
      clearTimeout(patience.current);
      patience.current = setTimeout(goOn, ApiClient.defaults.timeout);
    };
    // A failure is reported by the saga; the next tick tries again.
    dispatchPromise(fetchMessages(), { onCancel: waitForOther }).then(goOn, goOn);
  }, [dispatchPromise, goOn]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list says that the other's fetch has ended
  useEffect(() => {
    if (awaited.current === 'newer') goOn();
  }, [messages]);

  useEffect(() => {
    if (!isOpen) return;
    clearMessages().catch(logError);
    fetch();
    return goOn;
  }, [isOpen, fetch, goOn]);

  useInterval(() => awaited.current ?? fetch(), isOpen ? interval : null);
}
