import { Readable } from 'node:stream';
import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyReply } from 'fastify';
import { boolean, number, optional, text, type Values } from './checks';
import { errorBody, refuse } from './refuse';
import { isControl, pathOf } from './requestLog';
import { defineState } from './world';

/** A failure made on purpose. One that only has a delay lets the true reply through, late. */
export const FAILURE = {
  method: optional(text),
  /** With "*" for any text. */
  path: text,
  status: optional(number),
  code: optional(text),
  /** What the service says of it to the user, beside the code. */
  message: optional(text),
  /** Milliseconds before the call is carried out. */
  delay: optional(number),
  /** The call is carried out at once, and its reply comes so many milliseconds later. */
  replyDelay: optional(number),
  /** It waits until `letGo`, for whoever looks at something meanwhile: a busy machine outlasts any delay. */
  held: optional(boolean),
  never: optional(boolean),
  /** Success, with a body that can't be read. */
  nonsense: optional(boolean),
  /**
   * Success, but these members of the reply are null: their names, separated by spaces, such as
   * "data.creditorAccount". In a list, those of each record. An empty text stands for the whole reply.
   */
  lacks: optional(text),
  /** The connection breaks. */
  lost: optional(boolean),
  /** The call is carried out first; only its reply suffers what the others say. */
  carriedOut: optional(boolean),
  once: optional(boolean),
};

export type Failure = Partial<Values<typeof FAILURE>> & { path: string };

export const failures = defineState('failures', (): Failure[] => []);

/** What an error code tells of the world, by that code: it becomes true when the code is answered on purpose. */
export const consequences: Record<string, ((path: string) => void) | undefined> = {};

/** Those that a request has met. */
const met = new WeakSet<Failure>();

/** Milliseconds that a test waits for a screen, too. */
const PATIENCE = 20_000;

/** Waits for what is to be held back, too: a screen may say that it loads before its request has arrived. */
export async function letGo(): Promise<void> {
  const deadline = Date.now() + PATIENCE;
  const findUnmet = () => failures().find((failure) => failure.held && !met.has(failure));
  for (let unmet = findUnmet(); unmet; unmet = findUnmet()) {
    if (Date.now() > deadline) refuse(409, 'nothing_held_back', unmet.path);
    await wait(20);
  }
  const others = failures().filter(({ held }) => !held);
  failures().splice(0, failures().length, ...others);
}

async function untilLetGo(failure: Failure): Promise<void> {
  while (failure.held && failures().includes(failure)) await wait(20);
}

export function failOnPurpose(app: FastifyInstance): void {
  const afterwards = new WeakMap<object, Failure>();
  app.addHook('onSend', async (request, reply, payload) => {
    const failure = afterwards.get(request);
    if (!failure) return payload;
    await wait(failure.replyDelay ?? 0);
    await untilLetGo(failure);
    if (failure.lacks !== undefined) return leaveOut(failure.lacks, payload as string);
    return failure.carriedOut ? spoil(failure, reply) : payload;
  });
  app.addHook('onRequest', async (request, reply) => {
    if (isControl(request.url)) return;
    // The latest wish counts.
    const failure = failures().findLast((each) => matches(each, request.method, pathOf(request.url)));
    if (!failure) return;
    met.add(failure);
    if (failure.once) failures().splice(failures().indexOf(failure), 1);

    const isAnswered = failure.carriedOut || failure.lacks !== undefined;
    if (failure.replyDelay || isAnswered) afterwards.set(request, failure);
    if (isAnswered) return;
    if (failure.delay) await wait(failure.delay);
    await untilLetGo(failure);
    if (failure.never) await new Promise(() => {});
    if (failure.lost) {
      reply.hijack();
      request.raw.destroy();
    } else if (failure.nonsense) {
      return reply.type('application/json').send('{"data": [{"id": ');
    } else if (failure.status || failure.code) {
      const status = failure.status ?? 500;
      consequences[failure.code ?? '']?.(pathOf(request.url));
      const { code = 'failed_on_purpose', message } = failure;
      return reply.code(status).send({ ...errorBody(status, code), message });
    }
  });
}

function leaveOut(members: string, payload: string): string {
  const blank = (value: unknown, [name, ...deeper]: string[]): unknown => {
    if (!name) return null;
    if (Array.isArray(value)) return value.map((each) => blank(each, [name, ...deeper]));
    const record = value as Record<string, unknown> | undefined;
    return { ...record, [name]: blank(record?.[name], deeper) };
  };
  return JSON.stringify(
    members.split(' ').reduce((reply, member) => blank(reply, member.split('.')), JSON.parse(payload)),
  );
}

/** Gives what takes the place of the true reply. */
async function spoil({ never, lost, nonsense, status = 500, code }: Failure, reply: FastifyReply) {
  if (never) await new Promise(() => {});
  if (nonsense) return '{"data": [{"id": ';
  if (lost) {
    // Only once the headers are out: after a bare close a browser sends the request again by itself.
    return Readable.from(
      (async function* () {
        yield ' ';
        await wait(50);
        throw new Error('The connection breaks on purpose.');
      })(),
    );
  }
  reply.code(status);
  return JSON.stringify(errorBody(status, code ?? 'failed_on_purpose'));
}

function matches(failure: Failure, method: string, path: string): boolean {
  const pieces = failure.path.split('*').map((piece) => piece.replace(/[.+?^${}()|[\]\\]/g, '\\$&'));
  return (
    (!failure.method || failure.method.toUpperCase() === method) &&
    new RegExp(`^${pieces.join('.*')}$`).test(path)
  );
}
