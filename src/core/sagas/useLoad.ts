import { useFocusEffect } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback, useEffect, useState } from 'react';
import { type AsyncState, useAsync } from '@/core/sagas/useAsync';

type LoadOptions = {
  /** False when the store has all that the screen shows. */
  isNeeded?: boolean;
  onError?: (error: unknown) => void;
};

/** What `Loaded` needs, beside the data that the store may hold. */
export type Loading<Result = unknown> = Pick<AsyncState<Result>, 'data' | 'error' | 'isLoading'> & {
  reload: () => void;
};

/** Loads what a screen shows as soon as it opens; the first drawing counts as loading. */
export function useLoad<Result>(
  start: () => UnknownAction | Promise<Result>,
  { isNeeded = true, onError }: LoadOptions = {},
): Loading<Result> {
  const loading = useReload(start, isNeeded, onError);
  const { reload } = loading;
  useEffect(() => {
    if (isNeeded) reload();
  }, [isNeeded, reload]);
  return loading;
}

/** The same each time that the screen comes to the front. */
export function useLoadAtFocus<Result>(
  start: () => UnknownAction | Promise<Result>,
  { onError }: Pick<LoadOptions, 'onError'> = {},
): Loading<Result> {
  const loading = useReload(start, true, onError);
  useFocusEffect(loading.reload);
  return loading;
}

function useReload<Result>(
  start: () => UnknownAction | Promise<Result>,
  initialLoading: boolean,
  onError?: (error: unknown) => void,
): Loading<Result> {
  const [load, { data, error, isLoading }] = useAsync(start, { initialLoading, newestWins: true, onError });
  // What is there stays until there is something newer.
  const [last, setLast] = useState(data);
  if (data !== null && data !== last) setLast(data);
  return { data: data ?? last, error, isLoading, reload: useCallback(() => void load(), [load]) };
}
