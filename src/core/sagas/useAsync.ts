import { useCallback, useState } from 'react';

export type AsyncState<Result> = { data: Result | null; error: unknown; isLoading: boolean };

type AsyncOptions<Result> = {
  onSuccess?: (result: Result) => void;
  onError?: (error: unknown) => void;
  initialLoading?: boolean;
};

/**
 * Runs an asynchronous function from a screen and keeps its state. `run` gives the result, or null after a
 * failure; a failing `onSuccess` counts as one.
 */
export function useAsync<Arguments extends unknown[], Result>(
  action: (...args: Arguments) => Promise<Result>,
  { onSuccess, onError, initialLoading = false }: AsyncOptions<Result> = {},
): [(...args: Arguments) => Promise<Result | null>, AsyncState<Result>] {
  const [state, setState] = useState<AsyncState<Result>>({
    data: null,
    error: null,
    isLoading: initialLoading,
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: callers write the two callbacks inline, and run must not change with them
  const run = useCallback(
    async (...args: Arguments) => {
      setState({ data: null, error: null, isLoading: true });
      try {
        const data = await action(...args);
        setState((former) => ({ ...former, data }));
        onSuccess?.(data);
        return data;
      } catch (error) {
        setState((former) => ({ ...former, data: null, error }));
        onError?.(error);
        return null;
      } finally {
        setState((former) => ({ ...former, isLoading: false }));
      }
    },
    [action],
  );

  return [run, state];
}
