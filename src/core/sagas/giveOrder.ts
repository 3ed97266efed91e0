import { type CallEffect, call, put, select } from 'redux-saga/effects';
import { ApiError } from '@/core/requests/ApiError';
import {
  endOrder,
  forgetUnclearOrder,
  noteUnclearOrder,
  selectEndedOrders,
  selectUnclearOrder,
} from '@/core/sagas/ordersSlice';

const TIMEOUT = 408;

/** The bank has answered, with a no. */
export function isRefusal(error: unknown): boolean {
  const status = (error instanceof ApiError && error.status()) || 500;
  return status < 500 && status !== TIMEOUT;
}

/** What came of the order, or undefined when the bank knows of none. A failure means that it couldn't tell. */
type Find<Reply> = () => Promise<Reply | undefined> | Generator<unknown, Reply | undefined>;

/** A facade's call, with its reply or none, or a saga. */
type Order<Reply> = CallEffect<Reply> | CallEffect<void> | CallEffect<Generator<unknown, Reply>>;

type Listed = { id: string };

/** The `find` of a deletion, for a record that the bank lists. */
export const findGone = (getList: () => Promise<Listed[]>, id: string) => async () => {
  const list = await getList();
  return list.some((record) => record.id === id) ? undefined : 'gone';
};

/** For the `find` of a creation: what looks like the order, unless it was there before. */
export const findNew = <Item extends Listed>(
  list: Item[],
  known: Listed[],
  isOrdered: (record: Item) => boolean,
): Item | undefined => list.find((record) => isOrdered(record) && !known.some(({ id }) => id === record.id));

/**
 * Gives an order to the bank, and then its reply. When no answer comes back, because the connection breaks, the time
 * runs out or the server fails, the bank may have carried it out all the same: then `find` looks. What was there before
 * the order proves nothing. As long as nothing is found, the same order is looked up before it is sent again.
 *
 * `name` says what the order changes, for `readAfterOrders`, and behind a slash which of them: "beneficiaries/FR76…".
 */
export function* giveOrder<Reply>(
  name: string,
  order: Order<Reply>,
  find?: Find<Reply>,
): Generator<unknown, Reply> {
  try {
    const findEarlier = (yield select(selectUnclearOrder, name)) as Find<Reply> | undefined;
    const earlier = findEarlier && ((yield call(findEarlier)) as Reply | undefined);
    const reply = earlier ?? (yield* sendOrder(name, order, find));
    yield put(forgetUnclearOrder(name));
    yield put(endOrder(name));
    return reply;
  } catch (error) {
    // Not in a `finally`: cancelled there, whoever delegates to this saga would go on.
    yield put(endOrder(name));
    throw error;
  }
}

function* sendOrder<Reply>(name: string, order: Order<Reply>, find?: Find<Reply>) {
  try {
    return (yield order) as Reply;
  } catch (error) {
    if (isRefusal(error) || !find) throw error;
    yield put(noteUnclearOrder({ name, find }));
    return yield* findDone(error, find);
  }
}

/** What became of an order that has failed with this error, if it was carried out all the same. */
function* findDone<Reply>(error: unknown, find: Find<Reply>): Generator<unknown, Reply> {
  let found: Reply | undefined;
  try {
    found = (yield call(find)) as Reply | undefined;
  } catch {
    // The bank can't be reached for that either.
  }
  if (found === undefined) throw error;
  return found;
}

/**
 * Gives an order that only sets a state, such as a card's lock. Sent twice it does no harm, so it goes out at each press.
 * Whatever it fails with, also a refusal, it counts when `find` tells that the state is as ordered.
 */
export const orderState = <Reply>(subject: string, order: CallEffect, find: Find<Reply>) =>
  giveOrder<Reply>(
    subject,
    call(function* () {
      try {
        return (yield order) as Reply;
      } catch (error) {
        return yield* findDone(error, find);
      }
    }),
  );

/**
 * Loads what orders on this subject change. When one has ended meanwhile it loads again, as the reply may tell how
 * things stood before.
 */
export function* readAfterOrders<Reply>(subject: string, load: CallEffect<Reply>): Generator<unknown, Reply> {
  while (true) {
    const ended = yield select(selectEndedOrders, subject);
    const reply = (yield load) as Reply;
    if (ended === (yield select(selectEndedOrders, subject))) return reply;
  }
}
