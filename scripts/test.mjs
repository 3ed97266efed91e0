// npm test: every check, or the one named first. What stands behind that name goes to its program.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { installPackages } from './installPackages.mjs';

const PARTS = {
  lint: ['node_modules/@biomejs/biome/bin/biome', 'check', '--error-on-warnings'],
  types: ['node_modules/typescript/bin/tsc', '--build', '--noEmit', 'tsconfig.json', 'tsconfig.phones.json'],
  projects: ['scripts/testProjects.mjs'],
  unit: ['node_modules/jest/bin/jest.js'],
  bundles: ['scripts/testBundles.mjs'],
  phone: ['--import', 'tsx', 'phone/run.ts'],
  journeys: ['--import', 'tsx', 'e2e/run.ts'],
};
const [chosen, ...rest] = process.argv.slice(2);
if (chosen && !Object.keys(PARTS).includes(chosen)) {
  const parts = Object.keys(PARTS).join(', ');
  console.error(`There is no part "${chosen}", only ${parts}. One test file: npm run test:unit -- ${chosen}`);
  process.exit(1);
}
installPackages();
if (chosen) {
  const [code] = await once(
    spawn(process.execPath, [...PARTS[chosen], ...rest], { stdio: 'inherit' }),
    'exit',
  );
  process.exit(code ?? 1);
}

const results = await Promise.all(['lint', 'types', 'projects', 'bundles'].map(check));
// These watch the clock: nothing else runs beside them.
for (const part of ['unit', 'journeys', 'phone']) results.push(await check(part));

const failedParts = results.filter(({ isFine }) => !isFine).map(({ part }) => part);
const sum = (key) => results.reduce((total, result) => total + result[key], 0);
console.log(failedParts.length > 0 ? `\nFailed: ${failedParts.join(', ')}` : '\nAll is well.');
console.log(`${sum('passed')} passed, ${sum('failed')} failed`);
process.exitCode = failedParts.length > 0 ? 1 : 0;

async function check(part) {
  const startedAt = Date.now();
  const child = spawn(process.execPath, PARTS[part], {
    stdio: ['ignore', 'pipe', 'pipe'],
    env: { ...process.env, FORCE_COLOR: '0' },
  });
  let output = '';
  for (const stream of [child.stdout, child.stderr]) {
    stream.on('data', (text) => {
      output += text;
    });
  }
  const [code] = await once(child, 'close');
  const seconds = Math.round((Date.now() - startedAt) / 1000);
  // What the unit tests write on their way is worth reading beside a failure only.
  const told = code === 0 ? output.replace(/^[\s\S]*(?=^Test Suites:)/m, '') : output;
  console.log(`\n${part}: ${code === 0 ? 'passed' : 'FAILED'} after ${seconds} s\n${told.trim()}`);
  return { part, isFine: code === 0, ...countTests(output, code) };
}

/** Only the unit tests, the phones' checks and the journeys close with such a line. */
function countTests(output, code) {
  const line = output.match(/^(Tests: .*|\d+ passed, \d+ failed)$/gm)?.at(-1) ?? '';
  const count = (word) => Number(line.match(`(\\d+) ${word}`)?.[1] ?? 0);
  // Neither a fault found by lint nor a file that can't be loaded counts as a test.
  return { passed: count('passed'), failed: Math.max(count('failed'), code === 0 ? 0 : 1) };
}
