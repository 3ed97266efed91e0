import { useCallback, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { loadNextPageInAppNotifications } from '@/business/notifications/inAppNotificationsActions';
import { selectInAppNotificationsNextPageToken } from '@/business/notifications/inAppNotificationsSelectors';
import { useDispatchToEnd } from '@/core/sagas/useDispatchToEnd';

/** Gives the function that loads a further page. It may be called at any time: one page loads after the other. */
export function useNextNotifications() {
  const { getState } = useStore<Parameters<typeof selectInAppNotificationsNextPageToken>[0]>();
  const dispatchToEnd = useDispatchToEnd();
  const isRunning = useRef(false);
  const [isLoading, setIsLoading] = useState(false);

  const loadNext = useCallback(async () => {
    if (isRunning.current || !selectInAppNotificationsNextPageToken(getState())) return;
    isRunning.current = true;
    setIsLoading(true);
    // A failure has reported itself. The next scroll tries again.
    await dispatchToEnd(loadNextPageInAppNotifications()).catch(() => {});
    isRunning.current = false;
    setIsLoading(false);
  }, [getState, dispatchToEnd]);

  return { loadNext, isLoading };
}
