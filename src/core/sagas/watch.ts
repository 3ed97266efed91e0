import type { Task } from 'redux-saga';
import { call, cancel, fork, join, take } from 'redux-saga/effects';
import type { PromiseAction } from '@/core/sagas/PromiseAction';
import { promiseHandlingSaga, type Worker } from '@/core/sagas/promiseHandlingSaga';

const SIGN_OUT = 'signOut';

type WatchOptions = {
  /**
   * What to do with an action that comes while an earlier one is at work: 'latest' ends the earlier one,
   * 'every' runs both, 'queue' waits for it.
   */
  order?: 'latest' | 'every' | 'queue';
};

/** Starts `worker` for every action of this type. A failure ends with its action, and the watcher goes on. */
export function watch(type: string, worker: Worker, { order = 'latest' }: WatchOptions = {}) {
  return fork(function* watcher() {
    let running: Task[] = [];
    while (true) {
      const action: PromiseAction = yield take([type, SIGN_OUT]);
      // Work that outlived its user would fill the next one's store.
      if (order === 'latest' || action.type === SIGN_OUT) yield cancel(running);
      if (action.type !== type) continue;

      running = running.filter((task) => task.isRunning());
      const before = order === 'queue' ? running.at(-1) : undefined;
      // Whoever awaits the action learns of a cancellation while it waits for its turn, too.
      function* takeTurn() {
        if (before?.isRunning()) yield join(before);
        return (yield call(worker, action)) as unknown;
      }
      running.push((yield fork(promiseHandlingSaga(takeTurn), action)) as Task);
    }
  });
}
