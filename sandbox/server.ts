/*
 * Builds the Fastify server that carries the control page and the mounted services, and returns it
 * before it listens. The world is reset first, so creating a server discards the state of an
 * earlier one in the same process. Hooks run in the order in which they are added: cross-origin
 * headers, then the log, then failures made on purpose.
 */
import cors from '@fastify/cors';
import multipart from '@fastify/multipart';
import Fastify, { type FastifyError, type FastifyInstance } from 'fastify';
import { serveControlPage } from './controlPage';
import { failOnPurpose } from './failures';
import { MOUNTS } from './mounts';
import { errorBody, Refusal } from './refuse';
import { logRequests } from './requestLog';
import { createService } from './service';
import { resetWorld } from './world';

const MAX_UPLOAD = 10 * 1024 * 1024;

export async function createServer(mounts = MOUNTS): Promise<FastifyInstance> {
  resetWorld();
  // A form around a file of the permitted size is a little larger than the file.
  const app = Fastify({ forceCloseConnections: true, bodyLimit: MAX_UPLOAD + 10_000 });

  app.setErrorHandler((error: FastifyError | Refusal, request, reply) => {
    if (error instanceof Refusal) return reply.code(error.status).send(error.body);
    // An error without a status counts as 500. From 500 on the cause goes to the console and the
    // client learns only "internal_error"; below, it gets the library's error code in lower case.
    const status = error.statusCode ?? 500;
    if (status >= 500) console.error(`${request.method} ${request.url} failed in the sandbox itself:`, error);
    return reply
      .code(status)
      .send(errorBody(status, status >= 500 ? 'internal_error' : error.code.toLowerCase()));
  });

  // First of all, so that refusals and failures carry its headers too.
  await app.register(cors, {
    origin: true,
    methods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'],
    exposedHeaders: ['Content-Disposition'],
    strictPreflight: false,
  });
  logRequests(app);
  failOnPurpose(app);
  app.setNotFoundHandler((request, reply) =>
    reply.code(404).send(errorBody(404, 'unknown_call', `${request.method} ${request.url}`)),
  );

  await app.register(multipart, { limits: { fileSize: MAX_UPLOAD } });
  app.addContentTypeParser(
    'application/x-www-form-urlencoded',
    { parseAs: 'string' },
    (_request, body, done) => done(null, Object.fromEntries(new URLSearchParams(body as string))),
  );
  // Some clients name the type of a body even when they send none.
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (_request, body, done) => {
    try {
      // An empty text would be a syntax error for JSON.parse, so it becomes undefined, which means
      // no body.
      done(null, body ? JSON.parse(body as string) : undefined);
    } catch {
      done(new Refusal(400, errorBody(400, 'malformed_body')));
    }
  });

  serveControlPage(app);
  for (const [prefix, addCalls] of mounts) {
    // Each service gets its own scope under its prefix; Fastify loads it when the server starts to
    // listen.
    app.register(async (mounted) => addCalls(createService(mounted)), { prefix });
  }
  return app;
}
