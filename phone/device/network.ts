/*
 * Sends each request over Node.js's HTTP client and reports its course as the events that React
 * Native's networking listens for: the response's head, then its body as one text, then
 * completion. The map of open calls is shared by all steps: a request enters it when it is sent
 * and leaves it when it completes, which is also what isIdle and stop go by.
 */
import { type ClientRequest, request as sendRequest } from 'node:http';
import type { Loose } from './realm';

type Part = { fieldName: string; string?: string; uri?: string; name?: string; type?: string };
type Request = {
  method: string;
  url: string;
  headers: [string, string][];
  data?: { string?: string; formData?: Part[] };
  timeout?: number;
};

/** A form with files, which only their addresses tell of. */
async function pack(parts: Part[]) {
  const form = new FormData();
  for (const { fieldName, string = '', uri, name, type } of parts) {
    // The content of a file's part is its address as text, not the bytes of the file.
    if (uri) form.append(fieldName, new Blob([uri], { type }), name);
    else form.append(fieldName, string);
  }
  // The Response encodes the form and picks its boundary, so the type and the body have to come
  // from the same one.
  const packed = new Response(form);
  return { type: packed.headers.get('content-type')!, body: Buffer.from(await packed.arrayBuffer()) };
}

/** Carries the application's requests to the sandbox, and reaches nobody else. `tell` hands over what comes back. */
export function createNetwork(sandbox: string, tell: (event: string, payload: Loose[]) => void) {
  const open = new Map<number, ClientRequest>();

  async function request(id: number, { method, url, headers, data, timeout }: Request): Promise<void> {
    if (!url.startsWith(sandbox)) {
      // The refusal comes in a later turn, so request has returned before its answer arrives.
      setImmediate(() => tell('didCompleteNetworkResponse', [id, 'There is no way to this host.', false]));
      return;
    }
    const form = data?.formData && (await pack(data.formData));
    const call = sendRequest(url, {
      method,
      headers: { ...Object.fromEntries(headers), ...(form && { 'content-type': form.type }) },
      timeout: timeout || 30_000,
    });
    open.set(id, call);
    // Deleting succeeds once, so a request completes once, even when an error follows its end.
    const end = (...payload: Loose[]) =>
      open.delete(id) && tell('didCompleteNetworkResponse', [id, ...payload]);
    call.on('response', async (response) => {
      tell('didReceiveNetworkResponse', [id, response.statusCode, response.headers, url]);
      let body = '';
      // With the encoding set, a character that is split between two chunks stays whole.
      for await (const chunk of response.setEncoding('utf8')) body += chunk;
      tell('didReceiveNetworkData', [id, body]);
      end(null);
    });
    // Node.js only signals a timeout. Destroying the call raises the error below, whose message
    // marks it as one.
    call.on('timeout', () => call.destroy(new Error('timeout')));
    call.on('error', (error) => end(error.message, error.message === 'timeout'));
    call.end(form?.body ?? data?.string);
  }

  return {
    request,
    isIdle: () => open.size === 0,
    stop: () => open.forEach((call) => void call.destroy()),
  };
}
