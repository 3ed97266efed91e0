import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { type Alert, setAlertMessage } from '@/core/alerts/alertSlice';
import { copyToClipboard } from '@/platform/clipboard';

/** Gives a function that copies a text and, when it gets an alert, confirms with it. */
export function useCopyText() {
  const dispatch = useDispatch();
  return useCallback(
    (text: string, alert?: Alert) => {
      copyToClipboard(text);
      if (alert) dispatch(setAlertMessage(alert));
    },
    [dispatch],
  );
}
