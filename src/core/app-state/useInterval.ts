import { type RefObject, useEffect, useRef } from 'react';

type Timer = ReturnType<typeof setInterval>;

/**
 * Calls the latest `callback` every `delay` milliseconds while the caller is on the screen; no number, no timer.
 * The timer's handle is given back, so that a caller can stop it early.
 */
export function useInterval(callback: () => void, delay?: number | null): RefObject<Timer | undefined> {
  const timer = useRef<Timer>(undefined);
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  useEffect(() => {
    if (typeof delay !== 'number') return;
    timer.current = setInterval(() => latest.current(), delay);
    return () => clearInterval(timer.current);
  }, [delay]);
  return timer;
}
