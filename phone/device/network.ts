import { type ClientRequest, request as sendRequest } from 'node:http';
import type { Loose } from './realm';

type Request = {
  method: string;
  url: string;
  headers: [string, string][];
  data?: { string?: string };
  timeout?: number;
};

/** Carries the application's requests to the sandbox, and reaches nobody else. `tell` hands over what comes back. */
export function createNetwork(sandbox: string, tell: (event: string, payload: Loose[]) => void) {
  const open = new Map<number, ClientRequest>();

  function request(id: number, { method, url, headers, data, timeout }: Request): void {
    if (!url.startsWith(sandbox)) {
      setImmediate(() => tell('didCompleteNetworkResponse', [id, 'There is no way to this host.', false]));
      return;
    }
    const call = sendRequest(url, {
      method,
      headers: Object.fromEntries(headers),
      timeout: timeout || 30_000,
    });
    open.set(id, call);
    const end = (...payload: Loose[]) =>
      open.delete(id) && tell('didCompleteNetworkResponse', [id, ...payload]);
    call.on('response', async (response) => {
      tell('didReceiveNetworkResponse', [id, response.statusCode, response.headers, url]);
      let body = '';
      for await (const chunk of response.setEncoding('utf8')) body += chunk;
      tell('didReceiveNetworkData', [id, body]);
      end(null);
    });
    call.on('timeout', () => call.destroy(new Error('timeout')));
    call.on('error', (error) => end(error.message, error.message === 'timeout'));
    call.end(data?.string);
  }

  return {
    request,
    isIdle: () => open.size === 0,
    stop: () => open.forEach((call) => void call.destroy()),
  };
}
