import type { Task } from 'redux-saga';
import { call, cancel, fork, join, take } from 'redux-saga/effects';
import { logError } from '@/core/errors/logging';
import type { PromiseAction } from '@/core/sagas/PromiseAction';
import { promiseHandlingSaga, type Worker } from '@/core/sagas/promiseHandlingSaga';

const SIGN_OUT = 'signOut';

type WatchOptions = {
  /**
   * What to do with an action that comes while an earlier one is at work: 'latest' ends the earlier one,
   * 'every' runs both, 'queue' waits for it.
   */
  order?: 'latest' | 'every' | 'queue';
  /** False for a worker whose outcome nobody waits for. */
  settles?: boolean;
};

/** Starts `worker` for every action of this type. What escapes a worker is reported, and the watcher goes on. */
export function watch(type: string, worker: Worker, { order = 'latest', settles = true }: WatchOptions = {}) {
  function* runAlone(action: PromiseAction, before?: Task) {
    // Whoever awaits the action learns of a cancellation while it waits for its turn, too.
    function* work() {
      if (before?.isRunning()) yield join(before);
      return (yield call(worker, action)) as unknown;
    }
    try {
      yield call(settles ? promiseHandlingSaga(work) : work, action);
    } catch (error) {
      logError(error);
    }
  }

  return fork(function* watcher() {
    let running: Task[] = [];
    while (true) {
      const action: PromiseAction = yield take([type, SIGN_OUT]);
      // Work that outlived its user would fill the next one's store.
      if (order === 'latest' || action.type === SIGN_OUT) yield cancel(running);
      running = running.filter((task) => task.isRunning());
      if (action.type === type) {
        const before = order === 'queue' ? running.at(-1) : undefined;
        running.push((yield fork(runAlone, action, before)) as Task);
      }
    }
  });
}
