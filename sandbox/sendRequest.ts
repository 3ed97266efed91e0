import { type IncomingHttpHeaders, request } from 'node:http';
import { buffer } from 'node:stream/consumers';

interface Options {
  headers?: Record<string, string>;
  /** A text as it stands, anything else as JSON. */
  body?: unknown;
  signal?: AbortSignal;
}

interface Reply {
  status: number;
  headers: IncomingHttpHeaders;
  bytes: Buffer;
  text: string;
}

/** Tests that load the application have no `fetch` that reaches the network. */
export function sendRequest(method: string, url: string, options: Options = {}): Promise<Reply> {
  const { headers, body, signal } = options;
  const isText = typeof body === 'string';
  return new Promise((resolve, reject) => {
    request(url, {
      method,
      signal,
      headers: { ...(!isText && { 'Content-Type': 'application/json' }), ...headers },
    })
      .on('error', reject)
      .on('response', (reply) => {
        const { statusCode, headers } = reply;
        buffer(reply).then(
          (bytes) => resolve({ status: statusCode!, headers, bytes, text: bytes.toString() }),
          reject,
        );
      })
      .end(isText ? body : JSON.stringify(body));
  });
}
