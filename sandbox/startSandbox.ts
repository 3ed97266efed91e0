import { type ChildProcess, spawn } from 'node:child_process';
import { once } from 'node:events';
import type { Socket } from 'node:net';
import { join } from 'node:path';
import { createInterface } from 'node:readline';
import type { Failure } from './failures';
import type { LoggedRequest } from './requestLog';
import { sendRequest } from './sendRequest';

/** A sandbox of one's own on a free port. It ends with the process that started it, at the latest. */
export async function startSandbox() {
  const child = spawn(process.execPath, ['--import', 'tsx', join(__dirname, 'main.ts'), '--port', '0'], {
    cwd: join(__dirname, '..'),
    stdio: ['ignore', 'pipe', 'inherit', 'ipc'],
  });
  const url = await readUrl(child);
  // Whoever forgets to stop the sandbox can still end.
  child.unref();
  child.channel?.unref();
  (child.stdout as Socket).unref();

  async function call(method: string, path: string, body?: unknown) {
    const reply = await sendRequest(method, `${url}/control/${path}`, { body });
    if (reply.status !== 200) throw new Error(`The sandbox refused ${method} ${path}: ${reply.text}`);
    return JSON.parse(reply.text);
  }

  return {
    url,
    /** A valid token of a seeded user. */
    token: async (email: string): Promise<string> => (await call('POST', 'tokens', { email })).token,
    /** Makes requests fail, wait or break, until told otherwise or once. */
    fail: (failure: Failure) => call('POST', 'failures', failure),
    /** Goes on with what was held back. */
    letGo: () => call('POST', 'actions/let-go'),
    stopFailing: () => call('POST', 'actions/stop-failing'),
    /** All requests since the start or the last reset, oldest first. */
    requests: (): Promise<LoggedRequest[]> => call('GET', 'requests'),
    /** Presses a button of the control page. */
    act: (action: string, fields: Record<string, string> = {}) => call('POST', `actions/${action}`, fields),
    /** Reads a part of the world by the name given to `defineState`. */
    state: async (name: string) => (await call('GET', `state/${name}`)).value,
    /** Brings back the seeds; ends failures, forgets requests. */
    reset: () => call('POST', 'actions/reset'),
    stop: async () => {
      if (child.exitCode !== null || child.signalCode !== null) return;
      child.ref();
      child.kill();
      await once(child, 'exit');
    },
  };
}

export type Sandbox = Awaited<ReturnType<typeof startSandbox>>;

function readUrl(child: ChildProcess): Promise<string> {
  return new Promise((resolve, reject) => {
    const output = child.stdout!;
    createInterface(output).once('line', (line) => {
      output.resume();
      resolve(JSON.parse(line).url);
    });
    child.once('exit', () => reject(new Error('The sandbox ended before it was ready.')));
  });
}
