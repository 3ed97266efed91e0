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
      const complaint = await run(next.name, next.platform);
      const seconds = ((Date.now() - startedAt) / 1000).toFixed(1);
      console.log(`${complaint ? '✗' : '✓'} ${next.platform}: ${next.name} (${seconds} s)`);
      if (!complaint) continue;
      failed += 1;
      console.log(complaint);
    }
  }
  await Promise.all(Array.from({ length: availableParallelism() }, runOneByOne));
  console.log(`${count - failed} passed, ${failed} failed`);
  process.exitCode = failed > 0 ? 1 : 0;
}

/** In a process of its own, as a phone has its own memory. Gives what went wrong. */
async function run(name: string, platform: Platform): Promise<string> {
  const args = ['--import', 'tsx', join(__dirname, 'runCheck.ts'), name, platform];
  const child = spawn(process.execPath, args, { stdio: ['ignore', 'pipe', 'pipe'] });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream.on('data', (text) => {
      output += text;
    });
  }
  const [code] = await once(child, 'close');
  return code === 0 ? '' : output.trim() || `It ended with ${code}.`;
}

main().catch((error) => {
  console.error(error.message);
  process.exit(1);
});
