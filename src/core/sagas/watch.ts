import { shallowEqual } from 'react-redux';
import type { Task } from 'redux-saga';
import { call, cancel, delay, fork, race, select, take } from 'redux-saga/effects';
import { FORGET_FORMER_USER, SIGN_OUT } from '@/business/user/userConstants';
import { handOver, type PromiseAction } from '@/core/sagas/PromiseAction';
import { promiseHandlingSaga, type Worker } from '@/core/sagas/promiseHandlingSaga';

/** Milliseconds that are left to what outlasts the sign-out. */
const TIME_LEFT = 10_000;

type WatchOptions = {
  /**
   * What to do with an action that comes while an earlier one is at work: 'latest' ends the earlier one (whoever
   * waited for the very same gets the outcome of the new one), 'every' runs both, 'queue' waits for it.
   */
  order?: 'latest' | 'every' | 'queue';
  /**
   * Names the record that an action is about: then `order` holds only among the actions on the same one. It is asked
   * when the action comes, and the worker gets the answer, too, and the store as it was then.
   */
  // biome-ignore lint/suspicious/noExplicitAny: it knows the action and the store
  recordOf?: (action: any, state: any) => string | object;
  /**
   * For what the user already sees as done: it is still carried out after the sign-out, for a few seconds, unless
   * another user signs in. The store is empty by then.
   */
  outlastsSignOut?: boolean;
  /** The work that brings the next user. Only the sign-out ends it. */
  bringsUser?: boolean;
};

type Work = { record: string | object; action: PromiseAction; task: Task };

const isSame = (one: PromiseAction, other: PromiseAction) =>
  one.type === other.type && shallowEqual(one.payload, other.payload);

/** Unlike `join`, it doesn't end whoever waits when the task is cancelled. */
const isOver = (task: Task) => task.toPromise().then(() => {});

function* endSoon(tasks: Task[]) {
  yield race([delay(TIME_LEFT), Promise.all(tasks.map(isOver))]);
  yield cancel(tasks);
}

/**
 * Starts `worker` for every action of this type, or of one of these types. A failure ends with its action, and the
 * watcher goes on.
 */
export function watch(
  types: string | string[],
  worker: Worker,
  { order = 'latest', recordOf = () => '', outlastsSignOut = false, bringsUser = false }: WatchOptions = {},
) {
  const ends = bringsUser ? [SIGN_OUT] : [SIGN_OUT, FORGET_FORMER_USER];
  return fork(function* watcher() {
    let running: Work[] = [];
    while (true) {
      let action: PromiseAction = { ...((yield take([types, ends].flat())) as PromiseAction) };
      const isEnd = ends.includes(action.type);
      if (isEnd) {
        const tasks = running.map(({ task }) => task);
        yield outlastsSignOut && action.type === SIGN_OUT ? fork(endSoon, tasks) : cancel(tasks);
      }
      // The sign-out has work of its own.
      if (isEnd && !types.includes(action.type)) continue;

      const state = (yield select()) as unknown;
      let record: string | object;
      try {
        record = recordOf(action, state);
      } catch (error) {
        const fail = () => {
          throw error;
        };
        yield fork(promiseHandlingSaga(fail), action);
        continue;
      }
      running = running.filter(({ task }) => task.isRunning());
      const earlier = running.filter((work) => shallowEqual(work.record, record));
      if (order === 'latest') {
        for (const work of earlier) if (isSame(work.action, action)) action = handOver(work.action, action);
        yield cancel(earlier.map(({ task }) => task));
      }
      const before = order === 'queue' ? earlier.at(-1)?.task : undefined;
      // Whoever awaits the action learns of a cancellation while it waits for its turn, too.
      function* takeTurn() {
        if (before) yield isOver(before);
        return (yield call(worker, action, record, state)) as unknown;
      }
      running.push({ record, action, task: (yield fork(promiseHandlingSaga(takeTurn), action)) as Task });
    }
  });
}
