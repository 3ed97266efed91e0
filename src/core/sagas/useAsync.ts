import { NavigationRouteContext } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback, useContext, useEffect, useInsertionEffect, useRef, useState } from 'react';
import { useFailureAlert } from '@/core/alerts/useFailureAlert';
import { logUnlessReported } from '@/core/errors/logging';
import { navigationRef } from '@/core/navigation/navigationRef';
import { comesToFront, getPosition } from '@/core/navigation/screenPosition';
import { useHasClosed } from '@/core/navigation/useHasClosed';
import { REPLACED, useDispatchPromise } from '@/core/sagas/useDispatchPromise';

type AsyncOptions<Result> = {
  onSuccess?: (result: Result) => unknown;
  onError?: (error: unknown) => unknown;
  /** Another action of its kind took its place, or the sign-out ended it: it has neither succeeded nor failed. */
  onReplaced?: () => unknown;
  /**
   * For loads: a new run takes the place of the one before. An order is given once, however often one presses, and none
   * by a page that has closed, or that its outcome has covered: the keyboard can still send its form.
   */
  newestWins?: boolean;
  /**
   * For loads that open another page: nothing comes of them once the user has gone elsewhere. The outcome of an order
   * waits instead, or its form could be sent again.
   */
  leadsOn?: boolean;
  initialLoading?: boolean;
};

type State<Result> = {
  data: Result | null;
  error: unknown;
  /** True until the outcome has been dealt with. */
  isLoading: boolean;
};

/** `isRunning` is for `useNoWayBack`. */
export type AsyncState<Result> = State<Result> & { isRunning: () => boolean };

const NOTHING = { data: null, error: null };

type Outcome<Result> = { result: Result } | { error: unknown };

async function settle<Result>(start: () => Promise<Result>): Promise<Outcome<Result>> {
  try {
    return { result: await start() };
  } catch (error) {
    return { error };
  }
}

/** What the screen wants to do about it, if anything. */
function getCallback<Result>(outcome: Outcome<Result>, options: AsyncOptions<Result>) {
  const { onSuccess, onError, onReplaced } = options;
  if ('result' in outcome) return onSuccess && (() => onSuccess(outcome.result));
  return outcome.error === REPLACED ? onReplaced : onError && (() => onError(outcome.error));
}

/**
 * Lets a screen start something and wait for it: the saga of an action, or a promise. The callbacks are those of the
 * latest drawing. They may close or replace their screen: they wait until it is in front, and are dropped once it is
 * gone. `run` gives the result, or null when there is none.
 */
export function useAsync<Arguments extends unknown[], Result>(
  start: (...args: Arguments) => UnknownAction | Promise<Result>,
  options: AsyncOptions<Result> = {},
): [(...args: Arguments) => Promise<Result | null>, AsyncState<Result>] {
  const dispatchPromise = useDispatchPromise();
  const followAlert = useFailureAlert();
  const routeKey = useContext(NavigationRouteContext)?.key;
  const hasClosed = useHasClosed(routeKey);
  const latest = useRef({ start, options });
  useInsertionEffect(() => {
    latest.current = { start, options };
  });
  /** The run that counts. `isRunning` ends before its callbacks, which may lead back themselves. */
  const current = useRef<{ isRunning: boolean }>(undefined);
  const [state, setState] = useState<State<Result>>({
    ...NOTHING,
    isLoading: options.initialLoading ?? false,
  });

  const { leadsOn } = options;
  useEffect(() => {
    if (!leadsOn || !routeKey) return undefined;
    return navigationRef.addListener('state', () => {
      if (!current.current?.isRunning || getPosition(routeKey) === 'in front') return;
      current.current = undefined;
      setState((former) => ({ ...former, isLoading: false }));
    });
  }, [leadsOn, routeKey]);

  const run = useCallback(
    async (...args: Arguments) => {
      if (!latest.current.options.newestWins && (current.current || hasClosed())) return null;
      const mine = { isRunning: true };
      current.current = mine;
      const end = () => {
        if (current.current === mine) current.current = undefined;
      };
      const update = (change: Partial<State<Result>>) => setState((former) => ({ ...former, ...change }));
      update({ ...NOTHING, isLoading: true });
      const alert = followAlert();

      const outcome = await settle(async () => {
        const started = latest.current.start(...args);
        return 'type' in started ? dispatchPromise<Result>(started as UnknownAction) : started;
      });
      if (current.current !== mine) return null;
      if ('result' in outcome) {
        alert.takeBack();
        update({ data: outcome.result });
      } else if (outcome.error !== REPLACED) {
        update({ error: outcome.error });
      }

      const isWanted = getCallback(outcome, latest.current.options) && (await comesToFront(routeKey));
      if (current.current !== mine) return null;
      mine.isRunning = false;
      try {
        if (isWanted) await getCallback(outcome, latest.current.options)?.();
      } catch (error) {
        // What was asked for has happened, whatever the screen makes of it.
        logUnlessReported(error);
      }
      alert.end();
      if (current.current === mine) {
        // Covered by what this has led to, the page still hears the keyboard for a moment.
        if (isWanted) comesToFront(routeKey).then(end);
        else end();
        update({ isLoading: false });
      }
      return 'result' in outcome ? outcome.result : null;
    },
    [dispatchPromise, followAlert, hasClosed, routeKey],
  );

  const isRunning = useCallback(() => current.current?.isRunning ?? false, []);
  return [run, { ...state, isRunning }];
}
