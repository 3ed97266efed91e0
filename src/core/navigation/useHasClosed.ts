import { useCallback, useEffect, useRef } from 'react';
import { navigationRef } from '@/core/navigation/navigationRef';
import { getPosition } from '@/core/navigation/screenPosition';

/**
 * Gives the function that tells whether a screen has closed. One that is just opening isn't among the open ones yet
 * either, so it must have been seen there.
 */
export function useHasClosed(routeKey: string | undefined): () => boolean {
  const wasOpen = useRef(false);
  const isOpen = useCallback(
    () => !routeKey || !navigationRef.isReady() || getPosition(routeKey) !== 'closed',
    [routeKey],
  );
  useEffect(() => {
    const look = () => {
      wasOpen.current ||= isOpen();
    };
    look();
    return navigationRef.addListener('state', look);
  }, [isOpen]);
  return useCallback(() => wasOpen.current && !isOpen(), [isOpen]);
}
