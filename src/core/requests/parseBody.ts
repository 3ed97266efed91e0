import type { AxiosResponseHeaders } from 'axios';

/** Stands for a body that says it is JSON and can't be read. */
export const MALFORMED = Symbol('malformed body');

export function parseBody(body: unknown, headers: AxiosResponseHeaders): unknown {
  if (typeof body !== 'string' || body === '') return body;
  try {
    return JSON.parse(body);
  } catch {
    return /json/.test(String(headers['content-type'])) ? MALFORMED : body;
  }
}
