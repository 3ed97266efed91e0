/*
 * Finds the browser for the journeys and, failing that, installs one and searches again. A path in
 * CHROMIUM is returned without a check that it exists.
 */
import { execFileSync } from 'node:child_process';
import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome.exe'];
const ON_A_MAC = ['Google Chrome', 'Chromium'].map(
  (name) => `/Applications/${name}.app/Contents/MacOS/${name}`,
);

/** The browser named by the setting CHROMIUM, or one found on this machine, or else a newly installed one. */
export function findChromium(): string {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  return search() ?? install();
}

function search(): string | undefined {
  const folders = String(process.env.PATH).split(delimiter);
  const onPath = folders.flatMap((folder) => NAMES.map((name) => join(folder, name)));
  // The order decides: folders of PATH first, then the Mac's applications, then the place where
  // Playwright puts its own download.
  return [...onPath, ...ON_A_MAC, chromium.executablePath()].find(existsSync);
}

function install(): string {
  console.log('Installing Chromium, which the journeys need.');
  // Hides the installer's normal output but lets its errors through; a command that fails throws
  // and ends the search.
  const run = (command: string, ...args: string[]) =>
    execFileSync(command, args, { stdio: ['ignore', 'ignore', 'inherit'] });
  // `getuid` doesn't exist on Windows, hence the optional call.
  if (process.getuid?.() === 0 && existsSync('/usr/bin/apt-get')) {
    run('apt-get', 'update', '-qq');
    run('apt-get', 'install', '-y', '-qq', 'chromium');
  } else {
    run(process.execPath, join(__dirname, '../node_modules/playwright-core/cli.js'), 'install', 'chromium');
  }
  const found = search();
  if (!found)
    throw new Error('No Chromium was found. Install one, or name its file in the setting CHROMIUM.');
  return found;
}
