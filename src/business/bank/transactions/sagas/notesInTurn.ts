import type {
  ComplementaryInformations,
  NotesLocation,
} from '@/business/bank/transactions/transactionsTypes';

/** Sends a request that the next one in line waits for. */
type Send = <Reply>(request: () => Promise<Reply>) => Promise<Reply>;

const keyOf = (location: NotesLocation) => Object.values(location).join('/');

/** By transaction: settled once the requests on its notes have been answered. */
const turns = new Map<string, Promise<void>>();

/**
 * The server keeps whole records, so that what is sent too early, or arrives too late, erases a newer change. Hence one
 * piece of work at a time for each transaction. A request goes on when its saga is ended, and counts until its answer.
 */
export function* inTurn<Result>(
  location: NotesLocation,
  work: (send: Send) => Generator<unknown, Result>,
): Generator<unknown, Result> {
  const key = keyOf(location);
  while (turns.has(key)) yield turns.get(key);

  let endTurn = () => {};
  turns.set(
    key,
    new Promise((resolve) => {
      endTurn = resolve;
    }),
  );
  let answer: Promise<unknown> = Promise.resolve();
  const send: Send = (request) => {
    const reply = request();
    answer = reply.catch(() => {});
    return reply;
  };
  try {
    return yield* work(send);
  } finally {
    answer.then(() => {
      turns.delete(key);
      endTurn();
    });
  }
}

/**
 * By transaction: changes that are shown already and wait for their turn, oldest first. Each is here no longer than its
 * saga runs, which the sign-out ends.
 */
const unsent = new Map<string, Set<ComplementaryInformations>>();

/** Gives back what takes the change away. */
export function addUnsent(location: NotesLocation, change: ComplementaryInformations): () => void {
  const key = keyOf(location);
  const changes = unsent.get(key) ?? new Set();
  unsent.set(key, changes.add(change));
  return () => {
    changes.delete(change);
    if (changes.size === 0 && unsent.get(key) === changes) unsent.delete(key);
  };
}

/** A record of the server's with the unsent changes on it, as the user shall see it. */
export const withUnsent = (
  location: NotesLocation,
  notes: ComplementaryInformations,
): ComplementaryInformations => Object.assign({}, notes, ...(unsent.get(keyOf(location)) ?? []));
