import type { FastifyInstance } from 'fastify';
import { defineState } from './world';

export interface LoggedRequest {
  method: string;
  /** Without the query, which may hold personal data. */
  path: string;
  /** Missing while the request waits for its reply. */
  status?: number;
  /** Milliseconds since 1970. */
  startedAt: number;
  /** Milliseconds until the reply was sent. */
  duration?: number;
}

const KEPT = 2000;

/** Oldest first. */
export const requestLog = defineState('requests', (): LoggedRequest[] => []);

export function pathOf(url: string): string {
  return url.split('?')[0];
}

export function isControl(url: string): boolean {
  return /^\/(control(\/.*)?)?$/.test(pathOf(url));
}

export function logRequests(app: FastifyInstance): void {
  const running = new WeakMap<object, LoggedRequest>();
  app.addHook('onRequest', async (request) => {
    if (isControl(request.url)) return;
    const entry: LoggedRequest = { method: request.method, path: pathOf(request.url), startedAt: Date.now() };
    running.set(request, entry);
    if (requestLog().push(entry) > KEPT) requestLog().shift();
  });
  app.addHook('onResponse', async (request, reply) => {
    const entry = running.get(request);
    if (entry) Object.assign(entry, { status: reply.statusCode, duration: Date.now() - entry.startedAt });
  });
}
