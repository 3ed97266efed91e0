import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { resolve } from 'node:path';

const ROOT = resolve(import.meta.dirname, '..');

/** Runs a command of Expo for this project, or another, without a word unless it fails. */
export async function runExpo(args, { settings = {}, project = ROOT } = {}) {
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
  if (code !== 0) throw new Error(`"expo ${args.join(' ')}" failed:\n${output}`);
}
