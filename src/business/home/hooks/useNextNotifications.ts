import { useCallback } from 'react';
import { useStore } from 'react-redux';
import { loadNextPageInAppNotifications } from '@/business/notifications/inAppNotificationsActions';
import { selectInAppNotificationsNextPageToken } from '@/business/notifications/inAppNotificationsSelectors';
import { useAsync } from '@/core/sagas/useAsync';

/** Gives the function that loads a further page. It may be called at any time: one page loads after the other. */
export function useNextNotifications() {
  const { getState } = useStore<Parameters<typeof selectInAppNotificationsNextPageToken>[0]>();
  // A failure has reported itself. The next scroll tries again.
  const [load, { isLoading }] = useAsync(loadNextPageInAppNotifications);
  const loadNext = useCallback(async () => {
    if (selectInAppNotificationsNextPageToken(getState())) await load();
  }, [getState, load]);

  return { loadNext, isLoading };
}
