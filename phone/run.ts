// Runs the checks on an Android phone and an iPhone, side by side: all, or those whose file or name holds one of the given
// words. It takes the bundles of the last `npm run test:bundles`.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { availableParallelism } from 'node:os';
import { join } from 'node:path';
import { chooseChecks } from './chooseChecks';
import type { Platform } from './device/startPhone';

async function main(): Promise<void> {
  const waiting = chooseChecks(process.argv.slice(2)).flatMap(({ name, platforms }) =>
    platforms.map((platform) => ({ name, platform })),
  );
  const count = waiting.length;
  let failed = 0;
  async function runOneByOne(): Promise<void> {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const startedAt = Date.now();
      const faults = await run(next.name, next.platform);
      const seconds = ((Date.now() - startedAt) / 1000).toFixed(1);
      console.log(`${faults.length > 0 ? '✗' : '✓'} ${next.platform}: ${next.name} (${seconds} s)`);
      if (faults.length > 0) failed += 1;
      for (const fault of faults) tell(fault);
    }
  }
  // A phone spends much of its time waiting.
  await Promise.all(Array.from({ length: 1.5 * availableParallelism() }, runOneByOne));
  console.log(`${count - failed} passed, ${failed} failed`);
  process.exitCode = failed > 0 ? 1 : 0;
}

const told = new Set<string>();

/** Many checks may meet the same fault, each at another place: only the first tells all of it. */
function tell(fault: string): void {
  const isKnown = told.has(withoutPlace(fault));
  console.log(isKnown ? `${fault.slice(0, 100).split('\n')[0]} (as above)` : fault.trim());
  told.add(withoutPlace(fault));
}
const withoutPlace = (fault: string) => fault.replace(/\n {2}at .*/, '').trim();

/** In a process of its own, as a phone has its own memory. Gives what went wrong. */
async function run(name: string, platform: Platform): Promise<string[]> {
  // Every core has a phone of its own to run: none is free to collect another's garbage.
  const options = ['--single-threaded-gc', '--import', 'tsx'];
  const args = [...options, join(__dirname, 'runCheck.ts'), name, platform];
  const child = spawn(process.execPath, args, { stdio: ['ignore', 'pipe', 'pipe'] });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream.on('data', (text) => {
      output += text;
    });
  }
  const [code] = await once(child, 'close');
  return code === 0 ? [] : (output || `It ended with ${code}.`).split(/^(?=• )/m);
}

main().catch((error) => {
  console.error(error.message);
  process.exit(1);
});
