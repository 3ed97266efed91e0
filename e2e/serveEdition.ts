import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { rmSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, resolve } from 'node:path';
import { editionSettings } from '../scripts/editions';

/** Written into every bundle, so that all journeys share it; each browser turns it into its own sandbox's address. */
export const SANDBOX_HOST = 'sandbox.localhost';

const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.ttf': 'font/ttf',
};

/** Builds the web bundle of an edition and serves it on a free port. */
export async function serveEdition(edition: string) {
  // Two runs at a time must not take each other's files away.
  const folder = resolve(__dirname, `../.cache/web-${edition}-${process.pid}`);
  process.once('exit', () => rmSync(folder, { recursive: true, force: true }));
  await buildBundle(edition, folder);

  const server = createServer(async (request, response) => {
    const file = join(folder, decodeURIComponent(new URL(request.url ?? '/', 'http://localhost').pathname));
    const isFile = extname(file) !== '';
    // Every other address is the application's own.
    const content = await readFile(isFile ? file : join(folder, 'index.html')).catch(() => undefined);
    response.writeHead(content ? 200 : 404, {
      'Content-Type': isFile ? (TYPES[extname(file)] ?? '') : TYPES['.html'],
    });
    response.end(content);
  }).listen(0, '127.0.0.1');
  await once(server, 'listening');

  return {
    url: `http://localhost:${(server.address() as AddressInfo).port}`,
    stop: () => {
      server.close();
      server.closeAllConnections();
    },
  };
}

async function buildBundle(edition: string, folder: string): Promise<void> {
  const expo = spawn(
    process.execPath,
    ['node_modules/expo/bin/cli', 'export', '--platform', 'web', '--output-dir', folder],
    {
      cwd: resolve(__dirname, '..'),
      env: {
        ...process.env,
        ...editionSettings(edition, `http://${SANDBOX_HOST}`),
        CI: '1',
        EXPO_OFFLINE: '1',
        EXPO_NO_TELEMETRY: '1',
      },
      stdio: ['ignore', 'pipe', 'pipe'],
    },
  );
  let output = '';
  for (const stream of [expo.stdout, expo.stderr]) stream.on('data', (text) => (output += text));
  const [code] = await once(expo, 'close');
  if (code !== 0) throw new Error(`The web bundle of ${edition} could not be built:\n${output}`);
}
