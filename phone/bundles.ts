import { execFile } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { devNull } from 'node:os';
import { dirname, resolve } from 'node:path';
import { promisify } from 'node:util';
import type { Platform } from './device/startPhone';

const COMPILERS: Record<string, string> = {
  linux: 'linux64-bin/hermesc',
  darwin: 'osx-bin/hermesc',
  win32: 'win64-bin/hermesc.exe',
};

/** The application for this platform, as scripts/testBundles.mjs has built it. */
export function findBundle(platform: Platform): string {
  const folder = resolve(__dirname, '../.cache/phone/_expo/static/js', platform);
  return `${folder}/${readdirSync(folder).find((name) => name.endsWith('.js'))}`;
}

/** Throws what the phones' own compiler refuses, as it would end the build of a release. */
export async function compileBundle(platform: Platform): Promise<void> {
  const compiler = resolve(
    dirname(require.resolve('hermes-compiler/package.json')),
    'hermesc',
    COMPILERS[process.platform],
  );
  await promisify(execFile)(compiler, ['-w', '-O0', '-emit-binary', '-out', devNull, findBundle(platform)]);
}
