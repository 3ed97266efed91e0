import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';
import { boolean, number, optional, text, type Values } from './checks';
import { errorBody } from './refuse';
import { isControl, pathOf } from './requestLog';
import { defineState } from './world';

/** A failure made on purpose. One that only has a delay lets the true reply through, late. */
export const FAILURE = {
  method: optional(text),
  /** With "*" for any text. */
  path: text,
  status: optional(number),
  code: optional(text),
  /** Milliseconds before the call is carried out. */
  delay: optional(number),
  /** The call is carried out at once, and its reply comes so many milliseconds later. */
  replyDelay: optional(number),
  never: optional(boolean),
  /** Success, with a body that can't be read. */
  nonsense: optional(boolean),
  /** The connection breaks. */
  lost: optional(boolean),
  once: optional(boolean),
};

export type Failure = Partial<Values<typeof FAILURE>> & { path: string };

export const failures = defineState('failures', (): Failure[] => []);

/** What an error code tells of the world, by that code: it becomes true when the code is answered on purpose. */
export const consequences: Record<string, ((path: string) => void) | undefined> = {};

export function failOnPurpose(app: FastifyInstance): void {
  const late = new WeakMap<object, number>();
  app.addHook('onSend', async (request) => {
    await wait(late.get(request) ?? 0);
  });
  app.addHook('onRequest', async (request, reply) => {
    if (isControl(request.url)) return;
    // The latest wish counts.
    const failure = failures().findLast((each) => matches(each, request.method, pathOf(request.url)));
    if (!failure) return;
    if (failure.once) failures().splice(failures().indexOf(failure), 1);

    if (failure.replyDelay) late.set(request, failure.replyDelay);
    if (failure.delay) await wait(failure.delay);
    if (failure.never) await new Promise(() => {});
    if (failure.lost) {
      reply.hijack();
      request.raw.destroy();
    } else if (failure.nonsense) {
      return reply.type('application/json').send('{"data": [{"id": ');
    } else if (failure.status || failure.code) {
      const status = failure.status ?? 500;
      consequences[failure.code ?? '']?.(pathOf(request.url));
      return reply.code(status).send(errorBody(status, failure.code ?? 'failed_on_purpose'));
    }
  });
}

function matches(failure: Failure, method: string, path: string): boolean {
  const pieces = failure.path.split('*').map((piece) => piece.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
  return (
    (!failure.method || failure.method.toUpperCase() === method) &&
    new RegExp(`^${pieces.join('.*')}$`).test(path)
  );
}
