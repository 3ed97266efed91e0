import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { type Check, record, type Shape, type UploadedFile, type Values } from './checks';
import type { User } from './personas';
import { refuse } from './refuse';
import { requireUser } from './tokens';

/** What a call takes; all that is not named here is refused. */
interface Takes {
  query?: Shape;
  /** The fields of the body, or a check for a body that is no record. */
  body?: Shape | Check<unknown>;
  /**
   * Without it the call needs a user's token.
   * "refused": an address outside the back end, which must never be sent one.
   * "unchecked": the call looks at the request's token itself, or does without.
   */
  token?: 'refused' | 'unchecked';
}

type ParamNames<Path extends string> = Path extends `${string}:${infer Name}/${infer Rest}`
  ? Name | ParamNames<Rest>
  : Path extends `${string}:${infer Name}`
    ? Name
    : never;

interface Call<Path extends string, Taken extends Takes> {
  params: Record<ParamNames<Path>, string>;
  query: Taken['query'] extends Shape ? Values<Taken['query']> : Record<string, never>;
  body: Taken['body'] extends Check<infer Value>
    ? Value
    : Taken['body'] extends Shape
      ? Values<Taken['body']>
      : undefined;
  user: Taken['token'] extends string ? undefined : User;
  request: FastifyRequest;
  reply: FastifyReply;
}

type AddCall = <Path extends string, const Taken extends Takes>(
  path: Path,
  takes: Taken,
  /** Gives the reply's body; nothing gives an empty record. */
  answer: (call: Call<Path, Taken>) => unknown,
) => void;

const METHODS = ['get', 'post', 'put', 'patch', 'delete'] as const;
export type Service = Record<(typeof METHODS)[number], AddCall>;

export function createService(app: FastifyInstance): Service {
  const addCall =
    (method: string): AddCall =>
    (path, takes, answer) => {
      app.route({
        method,
        url: path,
        handler: async (request, reply) => {
          const user = takes.token ? undefined : requireUser(request);
          if (takes.token === 'refused' && request.headers.authorization) refuse(400, 'unexpected_token');
          const params = request.params as Record<string, string>;
          if (user && params.corporateId && params.corporateId !== user.corporateId) refuse(403, 'forbidden');

          const query = record(takes.query ?? {})(request.query, '');
          const body = checkBody(takes.body, await readBody(request));
          // The checks above have established the types that the call declares.
          return (await answer({ params, query, body, user, request, reply } as never)) ?? {};
        },
      });
    };
  return Object.fromEntries(METHODS.map((method) => [method, addCall(method.toUpperCase())])) as Service;
}

function checkBody(takes: Takes['body'], body: unknown): unknown {
  if (typeof takes === 'function') return takes(body, 'body');
  if (takes) return record(takes)(body ?? {}, '');
  if (body) record({})(body, '');
  return undefined;
}

async function readBody(request: FastifyRequest): Promise<unknown> {
  if (!request.isMultipart()) return request.body;
  const body: Record<string, unknown> = {};
  for await (const part of request.parts()) {
    body[part.fieldname] =
      part.type === 'file'
        ? ({ name: part.filename, type: part.mimetype, bytes: await part.toBuffer() } satisfies UploadedFile)
        : part.value;
  }
  return body;
}
