import { useEffect, useRef } from 'react';

/** How near to its end a list asks for more, in lengths of its visible part. */
export const DEFAULT_LIST_THRESHOLD = 0.5;

/** A page that brought nothing is tried again when the user comes back to the end, not as soon as it has failed. */
const RETRY_DELAY = 1000;

type Pagination = {
  onPaginate?: () => void;
  /** Whether a page loads. */
  isLoading: boolean;
  itemCount: number;
};

/**
 * Gives the function for a list to call near its end. Lists call it several times at the same end, also each time
 * their footer comes or goes.
 */
export function useListPagination({ onPaginate, isLoading, itemCount }: Pagination) {
  const last = useRef({ time: 0, itemCount: 0 });
  useEffect(() => {
    if (!isLoading) last.current.time = Date.now();
  }, [isLoading]);

  return () => {
    const isRepeated = last.current.itemCount === itemCount && Date.now() - last.current.time < RETRY_DELAY;
    if (isLoading || itemCount === 0 || isRepeated) return;
    last.current = { time: Date.now(), itemCount };
    onPaginate?.();
  };
}
