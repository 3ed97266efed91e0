import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { BASE_FETCH_MESSAGE_INTERVAL, FAST_FETCH_MESSAGE_INTERVAL } from '@/business/sca/scaConstants';
import { setFetchMessageInterval } from '@/business/sca/scaSlice';

/** Lets a screen look for messages every second while it waits for its own; it never outlives the screen. */
export function useSwitchFetchMessageInterval() {
  const dispatch = useDispatch();
  const resetInterval = useCallback(() => {
    dispatch(setFetchMessageInterval({ interval: BASE_FETCH_MESSAGE_INTERVAL }));
  }, [dispatch]);
  const switchInterval = useCallback(() => {
    dispatch(setFetchMessageInterval({ interval: FAST_FETCH_MESSAGE_INTERVAL }));
  }, [dispatch]);
  useEffect(() => resetInterval, [resetInterval]);
  return { resetInterval, switchInterval };
}
