/*
 * Makes sure that Node.js is recent enough, then runs `npm ci` if the installed packages differ
 * from the lock file. Either failure ends the process, so a caller goes on only after success.
 */
import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

const NEEDED = [20, 19];

/** Brings `node_modules` to what the lock file asks for. Runs on a fresh clone, so it uses no package. */
export function installPackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  // 20.19 and 21.0 pass, 20.18 does not.
  if (major < NEEDED[0] || (major === NEEDED[0] && minor < NEEDED[1])) {
    console.error(`This is Node.js ${process.versions.node}, but ${NEEDED.join('.')} or newer is needed.`);
    process.exit(1);
  }
  if (isComplete()) return;
  console.log('Installing the packages that are missing (npm ci).');
  const { status } = spawnSync('npm ci --no-audit --no-fund --loglevel=error', {
    stdio: 'inherit',
    shell: true,
  });
  if (status !== 0) process.exit(1);
}

function isComplete() {
  const installed = 'node_modules/.package-lock.json';
  if (!existsSync(installed)) return false;
  const [wanted, present] = ['package-lock.json', installed].map(
    (file) => JSON.parse(readFileSync(file, 'utf8')).packages,
  );
  // The empty path is the project itself. An optional package may be absent, but one that is
  // present must have the wanted version.
  return Object.entries(wanted).every(
    ([path, { version, optional }]) =>
      path === '' || (optional && !present[path]) || present[path]?.version === version,
  );
}
