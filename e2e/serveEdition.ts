import { once } from 'node:events';
import { rmSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, resolve } from 'node:path';
import { editionSettings } from '../scripts/editions';
import { exportBundles } from '../scripts/exportBundles.mjs';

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
  await exportBundles(editionSettings(edition, `http://${SANDBOX_HOST}`), ['web'], folder);
  return serveFolder(folder);
}

/** Serves a web bundle on a free port. */
export async function serveFolder(folder: string) {
  const server = createServer(async (request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    // Every address that is no file is the application's own.
    const name = extname(pathname) ? decodeURIComponent(pathname) : 'index.html';
    const content = await readFile(join(folder, name)).catch(() => undefined);
    // Browsers ask for an icon unbidden, and would report that there is none.
    const missing = name === '/favicon.ico' ? 204 : 404;
    const headers = {
      'Content-Type': TYPES[extname(name)] ?? '',
      // The names of these files change with their content.
      ...(name.startsWith('/_expo/static/') && { 'Cache-Control': 'max-age=31536000, immutable' }),
    };
    response.writeHead(content ? 200 : missing, headers).end(content);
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
