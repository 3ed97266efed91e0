/*
 * Drives `watch` through a real store and saga middleware, without a screen. Each test starts a
 * watcher of its own, dispatches work whose promise it controls, and compares what the workers
 * recorded with what whoever waited was given. Gates hold workers halfway, so that a second
 * action, a sign-out or a passing timeout meets work that is still unfinished.
 */
import { configureStore } from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import { call } from 'redux-saga/effects';
import { CustomError } from '@/core/errors/CustomError';
import { watch } from '@/core/sagas/watch';
import { collectReports } from '@/testing/collectReports';

type Work = { name: string; until?: Promise<unknown>; record?: string };

const reports = collectReports();

/** A watcher whose worker tells when it begins and ends, and waits for what its action brings. The store counts them. */
function startWatcher(options?: Parameters<typeof watch>[2]) {
  const events: string[] = [];
  const counts: number[] = [];
  // The state of this store is the bare count, so the third argument tells how many 'work' actions
  // had been reduced when `watch` read the store for this one.
  function* worker({ payload: { name, until } }: { payload: Work }, _record: string, count: number) {
    counts.push(count);
    events.push(`${name} begins`);
    // `call` waits when it gets a promise. Without `until` it gets undefined, and the worker runs
    // on to its end.
    yield call(() => until);
    events.push(`${name} ends`);
    return name;
  }
  const sagaMiddleware = createSagaMiddleware();
  const { dispatch } = configureStore({
    reducer: (count = 0, { type }) => (type === 'work' ? count + 1 : count),
    // The actions carry promises and functions, which the check for serializable values would
    // complain about.
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ serializableCheck: false }).concat(sagaMiddleware),
  });
  sagaMiddleware.run(function* root() {
    yield watch('work', worker, options);
  });
  // Never rejects: it gives the worker's name, 'cancelled', or the error itself as a value. So
  // `Promise.all` can collect mixed outcomes. The dispatch happens within the call, so outcomes
  // listed in an array are dispatched in that order.
  const outcome = (payload: Work) =>
    new Promise((resolve, reject) => {
      dispatch({ type: 'work', payload, resolve, reject, onCancel: () => resolve('cancelled') });
    }).catch((error) => error);
  return { dispatch, events, counts, outcome };
}

/**
 * The promise runs its function at once, so `open` is already the real `resolve` when it is
 * returned.
 */
function createGate() {
  let open = () => {};
  const until = new Promise<void>((resolve) => {
    open = resolve;
  });
  return { until, open };
}

// The first worker waits at the gate, the second has nothing to wait for. Under 'latest' the first
// is cancelled and never records its end. The names differ, so the two don't count as the same
// action, and the first outcome isn't handed over to the second.
test.each([
  ['latest', ['1 begins', '2 begins', '2 ends'], ['cancelled', '2']],
  ['every', ['1 begins', '2 begins', '2 ends', '1 ends'], ['1', '2']],
  ['queue', ['1 begins', '1 ends', '2 begins', '2 ends'], ['1', '2']],
] as const)('order "%s" of two actions', async (order, expectedEvents, expectedOutcomes) => {
  const { events, outcome } = startWatcher({ order });
  const gate = createGate();
  const outcomes = [outcome({ name: '1', until: gate.until }), outcome({ name: '2' })];
  // Pending promise callbacks run before this resolves, so under 'every' the second worker has
  // ended before the gate lets the first go on.
  await new Promise(setImmediate);
  gate.open();
  expect(await Promise.all(outcomes)).toEqual(expectedOutcomes);
  expect(events).toEqual(expectedEvents);
});

// Under 'latest' each action on record a ends the one before it on a, while the one on b, which
// came in between, is left alone. Under 'queue' the three on a take turns and nothing is
// cancelled.
test.each([
  ['latest', ['cancelled', 'of b', 'cancelled', 'newest of a']],
  ['queue', ['of a', 'of b', 'next of a', 'newest of a']],
] as const)('with records, order "%s" holds for the actions on the same one', async (order, expected) => {
  const { events, outcome } = startWatcher({ order, recordOf: ({ payload }) => payload.record });
  const gate = createGate();
  const outcomes = [
    outcome({ name: 'of a', record: 'a', until: gate.until }),
    outcome({ name: 'of b', record: 'b', until: gate.until }),
    outcome({ name: 'next of a', record: 'a', until: gate.until }),
    outcome({ name: 'newest of a', record: 'a' }),
  ];
  await new Promise(setImmediate);
  // The gate is still shut. The newest has no gate of its own, so only waiting behind the earlier
  // ones on a can hold it back.
  expect(events.includes('newest of a ends')).toBe(order === 'latest');
  gate.open();
  expect(await Promise.all(outcomes)).toEqual(expected);
});

// Without a record `toLowerCase` is called on undefined and throws inside `recordOf`. The watcher
// passes that error to this action alone, and the second action shows that it still listens.
test('an action whose record can’t be told fails alone', async () => {
  const recordOf = ({ payload }: { payload: Work }) => payload.record!.toLowerCase();
  const { outcome } = startWatcher({ recordOf });
  expect(await outcome({ name: 'of nobody' })).toBeInstanceOf(TypeError);
  expect(await outcome({ name: 'of a', record: 'A' })).toBe('of a');
});

// All three actions are dispatched before the gate opens. Had the store been read only when a
// worker's turn came, the counts would be 1, 3, 3.
test('a saga whose turn comes late learns how things were when it was asked for', async () => {
  const { counts, outcome } = startWatcher({ order: 'queue' });
  const gate = createGate();
  const outcomes = [
    outcome({ name: '1', until: gate.until }),
    outcome({ name: '2' }),
    outcome({ name: '3' }),
  ];
  gate.open();
  await Promise.all(outcomes);
  expect(counts).toEqual([1, 2, 3]);
});

test.each([
  ['awaited', true],
  ['on its own', false],
])('a worker that fails, %s, is reported once and leaves its watcher listening', async (_case, isAwaited) => {
  const { dispatch, events, outcome } = startWatcher();
  // The message names the case, so that the count of reports below takes in this case only.
  const failure = { name: '1', until: Promise.reject(new Error(`lost ${isAwaited}`)) };
  if (isAwaited) expect(await outcome(failure)).toEqual(new Error('lost true'));
  else dispatch({ type: 'work', payload: failure });
  await new Promise(setImmediate);
  expect(reports.filter((report) => report.includes(`lost ${isAwaited}`))).toHaveLength(1);
  dispatch({ type: 'work', payload: { name: '2' } });
  await new Promise(setImmediate);
  // The first worker throws while it waits, so it has no end among the events.
  expect(events).toEqual(['1 begins', '2 begins', '2 ends']);
});

test('an error that reported itself is not reported again', async () => {
  const { outcome } = startWatcher();
  const error = new CustomError({ message: 'known', log: false });
  // `toBe` asks for the very same object: whoever waits gets the error as thrown, not a copy or a
  // wrapper.
  expect(await outcome({ name: '1', until: Promise.reject(error) })).toBe(error);
  expect(reports.join()).not.toContain('known');
});

// Under 'queue' the second action hasn't begun when the sign-out comes, yet whoever waits for it
// must hear of the cancellation too. The last action shows that the same watcher serves the next
// user.
test('the sign-out ends all work, whatever its order', async () => {
  for (const order of ['latest', 'every', 'queue'] as const) {
    const { dispatch, events, outcome } = startWatcher({ order });
    const gate = createGate();
    const outcomes = [1, 2].map((number) => outcome({ name: `${number}`, until: gate.until }));
    dispatch({ type: 'signOut' });
    gate.open();
    expect(await Promise.all(outcomes)).toEqual(['cancelled', 'cancelled']);
    expect(events.join()).not.toContain('ends');
    expect(await outcome({ name: 'next user' })).toBe('next user');
  }
});

// The watcher leaves 10,000 milliseconds after a sign-out: with 0 passed the work may finish, with
// 15,000 it is cancelled. 'forgetFormerUser' gives no such time.
test.each([
  ['goes on after the sign-out', 'signOut', 0, ['1', '2']],
  ['ends a few seconds later', 'signOut', 15_000, ['cancelled', 'cancelled']],
  ['ends at once when another user comes', 'forgetFormerUser', 0, ['cancelled', 'cancelled']],
])('what outlasts the sign-out %s', async (_, end, milliseconds, expected) => {
  // The clock must be replaced before the sign-out starts the delay, or advancing it would have no
  // effect on that delay.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] });
  const { dispatch, outcome } = startWatcher({ order: 'queue', outlastsSignOut: true });
  const gate = createGate();
  const outcomes = [outcome({ name: '1', until: gate.until }), outcome({ name: '2' })];
  dispatch({ type: end });
  // Dispatched after the end, so it isn't among the tasks gathered for cancelling. It only queues
  // behind them, and gets its turn whether they finish or are cancelled.
  const next = outcome({ name: 'of whoever is back' });
  jest.advanceTimersByTime(milliseconds);
  gate.open();
  expect(await Promise.all(outcomes)).toEqual(expected);
  expect(await next).toBe('of whoever is back');
  jest.useRealTimers();
});
