import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { findOwnRequest, type RequestMarks } from '@/business/sca/findOwnRequest';
import { useSwitchFetchMessageInterval } from '@/business/sca/hooks/useSwitchFetchMessageInterval';
import { fetchMessages } from '@/business/sca/scaActions';
import { getNewMessages } from '@/business/sca/scaSdkBridge';
import { selectIsMainDevice, selectMessages } from '@/business/sca/scaSelectors';
import { setMessages } from '@/business/sca/scaSlice';
import type { ScaMessage } from '@/business/sca/scaTypes';

/** Milliseconds. No order waits longer than that: then the requests that the store knows have to do. */
const PATIENCE = 5000;

/**
 * Finds the request that the bank sends to the main phone for an order, if this is that phone. A new order has to wait
 * for `isReady`: what waited before it is not its own. Once the bank has answered, `look`.
 */
export function useOwnRequest(marks: RequestMarks, isNewOrder: boolean) {
  const dispatch = useDispatch();
  const isMainDevice = useSelector(selectIsMainDevice);
  const messages = useSelector(selectMessages);
  const { resetInterval, switchInterval } = useSwitchFetchMessageInterval();

  const [former, setFormer] = useState<ScaMessage[] | undefined>(isMainDevice && isNewOrder ? undefined : []);
  const settle = useEffectEvent((found = messages) => setFormer((settled) => settled ?? found));
  useEffect(() => {
    if (former) return;
    getNewMessages().then(settle, () => settle());
    const timer = setTimeout(settle, PATIENCE);
    return () => clearTimeout(timer);
  }, [former]);

  const isNew = ({ messageId }: ScaMessage) => !former?.some((message) => message.messageId === messageId);
  const request = findOwnRequest(messages.filter(isNew), marks);
  useEffect(() => {
    if (request.isSure) resetInterval();
  }, [request.isSure, resetInterval]);

  function look() {
    switchInterval();
    if (!isMainDevice) return;
    // A list that was asked for earlier can hold requests like it, and not yet its own.
    dispatch(setMessages([]));
    dispatch(fetchMessages());
  }
  return { request, isReady: former !== undefined, look };
}
