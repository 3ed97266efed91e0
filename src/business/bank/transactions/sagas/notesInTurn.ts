import type { NotesLocation } from '@/business/bank/transactions/transactionsTypes';

/** Sends a request that the next one in line waits for. */
type Send = <Reply>(request: () => Promise<Reply>) => Promise<Reply>;

/** By transaction: settled once the requests on its notes have been answered. */
const turns = new Map<string, Promise<void>>();

/** Resolves once the notes on an account's transactions are saved, also those that still wait for their turn. */
export async function untilNotesAreSaved({ corporateId, accountId }: Omit<NotesLocation, 'transactionId'>) {
  const findTurn = () => [...turns].find(([key]) => key.startsWith(`${corporateId}/${accountId}/`))?.[1];
  for (let turn = findTurn(); turn; turn = findTurn()) await turn;
}

/**
 * The server keeps whole records, so that what is sent too early, or arrives too late, erases a newer change. Hence one
 * piece of work at a time for each transaction. A request goes on when its saga is ended, and counts until its answer.
 */
export function* inTurn<Result>(
  location: NotesLocation,
  work: (send: Send) => Generator<unknown, Result>,
): Generator<unknown, Result> {
  const key = Object.values(location).join('/');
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
