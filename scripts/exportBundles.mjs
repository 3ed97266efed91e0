import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { resolve } from 'node:path';

const ROOT = resolve(import.meta.dirname, '..');

/** Builds production bundles with the given settings into a folder: of this application, or of another project. */
export async function exportBundles(settings, platforms, folder, project = ROOT) {
  const args = ['export', ...platforms.flatMap((name) => ['--platform', name]), '--output-dir', folder];
  const expo = spawn(process.execPath, [resolve(ROOT, 'node_modules/expo/bin/cli'), ...args], {
    cwd: project,
    env: { ...process.env, ...settings, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
    stdio: ['ignore', 'pipe', 'pipe'],
  });
  let output = '';
  for (const stream of [expo.stdout, expo.stderr]) {
    stream.on('data', (text) => {
      output += text;
    });
  }
  const [code] = await once(expo, 'close');
  if (code !== 0) throw new Error(`The bundles of ${settings.BRAND} could not be built:\n${output}`);
}
