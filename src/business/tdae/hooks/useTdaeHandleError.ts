import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { explainTdaeError } from '@/business/tdae/explainTdaeError';

/** Gives a function that shows a failed request of the declaration service, also when its screen is gone. */
export function useTdaeHandleError() {
  const dispatch = useDispatch();
  const handleTdaeError = useCallback(
    (error?: unknown) => {
      const alert = explainTdaeError(error);
      if (alert) dispatch(alert);
    },
    [dispatch],
  );
  return { handleTdaeError };
}
