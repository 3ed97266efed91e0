import { useCallback, useRef } from 'react';
import { useStore } from 'react-redux';
import { type AlertState, deleteAlertMessage, EnumTypeAlert, selectAlert } from '@/core/alerts/alertSlice';

/**
 * For what can be tried again: once that has succeeded, the alert of the failure before would deny it for seconds. The
 * function that this gives begins a try: `takeBack` is for its success, `end` for its end in either case.
 */
export function useFailureAlert() {
  const { dispatch, getState } = useStore<{ alert: AlertState }>();
  const told = useRef<AlertState>(undefined);

  return useCallback(() => {
    const before = selectAlert(getState());
    return {
      takeBack() {
        if (told.current && told.current === selectAlert(getState())) dispatch(deleteAlertMessage());
      },
      end() {
        const now = selectAlert(getState());
        if (now !== before && now.type === EnumTypeAlert.Error) told.current = now;
      },
    };
  }, [dispatch, getState]);
}
