/*
 * Sends orders and reads through a store whose root saga is replaced by two small watchers. `held`
 * plays the bank's records and `answers` the fate of each sending, so a test sees both what the
 * sender is told and how often the bank has carried out an order. The state of unclear orders
 * lives in the store, and a sign-out before each test clears it.
 */
import { call } from 'redux-saga/effects';
import { signOut } from '@/business/user/userActions';
import { ApiError } from '@/core/requests/ApiError';
import { giveOrder, readAfterOrders } from '@/core/sagas/giveOrder';
import { watch } from '@/core/sagas/watch';

jest.mock('@/app/rootSaga', () => ({ rootSaga: () => mockRootSaga() }));

const LOST = new Error('Network Error');
const refusal = new ApiError({ message: 'no', response: { status: 400 } });

/** What the bank holds, what it answers to each order, and whether one can ask. */
let held: string[];
/**
 * One entry is used up per sending. Both lost kinds throw the same error, and only `held` tells
 * them apart.
 */
let answers: ('given' | 'lost' | 'lost, carried out' | 'refused')[];
let isReachable: boolean;

async function send(name: string) {
  const answer = answers.shift();
  if (answer === 'refused') throw refusal;
  if (answer !== 'lost') held.push(name);
  if (answer !== 'given') throw LOST;
  return name;
}

function* order({ payload: name }: { payload: string }) {
  // A look finds only what came after its own order began. The first look is the one kept: at a
  // second press `before` would be 1, and the "Ana" of the first would be missed.
  const before = held.length;
  return yield* giveOrder(`payees/${name}`, call(send, name), async () => {
    if (!isReachable) throw LOST;
    return held.slice(before).find((each) => each === name);
  });
}

/** Each read of the list is answered by the test. */
let replies: ((list: string[]) => void)[];
function* read() {
  return yield* readAfterOrders(
    'payees',
    call(() => new Promise<string[]>((resolve) => void replies.push(resolve))),
  );
}

function* mockRootSaga() {
  yield watch('order', order);
  yield watch('read', read);
}

const { store: createStore } = require('@/app/store') as typeof import('@/app/store');
const store = createStore();
/**
 * A rejection becomes a plain value, so that outcomes can be compared in one list.
 */
const run = (type: string, payload?: string) =>
  new Promise((resolve, reject) => void store.dispatch({ type, payload, resolve, reject } as never)).catch(
    (error) => error,
  );

beforeEach(() => {
  jest.spyOn(console, 'error').mockImplementation();
  store.dispatch(signOut());
  held = [];
  isReachable = true;
  replies = [];
});

test.each([
  ['an answer', ['given'], ['Ana'], ['Ana']],
  ['a refusal', ['refused'], [refusal], []],
  ['a lost answer, and it was carried out', ['lost, carried out'], ['Ana'], ['Ana']],
  ['a lost answer, and it was not: the next press sends it', ['lost', 'given'], [LOST, 'Ana'], ['Ana']],
] as const)('an order with %s', async (_, bank, outcomes, holds) => {
  answers = [...bank];
  for (const outcome of outcomes) expect(await run('order', 'Ana')).toBe(outcome);
  expect(held).toEqual(holds);
});

// The second press only looks, fails at that and sends nothing. The third finds "Ana", and the
// answer "given" is never used.
test('as long as nobody can tell what became of it, the order isn’t sent again', async () => {
  answers = ['lost, carried out', 'given'];
  isReachable = false;
  expect([await run('order', 'Ana'), await run('order', 'Ana')]).toEqual([LOST, LOST]);
  isReachable = true;
  expect(await run('order', 'Ana')).toBe('Ana');
  expect(held).toEqual(['Ana']);
});

test('another order, or another user’s, is none of that', async () => {
  answers = ['lost, carried out', 'given', 'given'];
  isReachable = false;
  await run('order', 'Ana');
  expect(await run('order', 'Zoé')).toBe('Zoé');
  store.dispatch(signOut());
  expect(await run('order', 'Ana')).toBe('Ana');
  expect(held).toEqual(['Ana', 'Zoé', 'Ana']);
});

// The first reply arrives after the count of ended orders for "payees" went from 0 to 1, so it is
// dropped. The second request exists only once the saga has gone round again, hence the pause
// before `replies[1]`.
test('a list that was asked for before an order ended is read again', async () => {
  answers = ['given'];
  const reading = run('read');
  await run('order', 'Ana');
  replies[0]([]);
  await new Promise(setImmediate);
  replies[1](['Ana']);
  expect(await reading).toEqual(['Ana']);
});
