// npm run bench: all benchmarks one after the other, or those whose name holds one of the given words.
import { spawnSync } from 'node:child_process';
import { readdirSync } from 'node:fs';
import { installPackages } from './installPackages.mjs';

installPackages();
const words = process.argv.slice(2);
const files = readdirSync('bench').filter(
  (file) => file.endsWith('.bench.ts') && (words.length === 0 || words.some((word) => file.includes(word))),
);
if (files.length === 0) console.log('There is no such benchmark.');
for (const file of files) {
  console.log(`\n${file}`);
  const { status } = spawnSync(process.execPath, ['--import', 'tsx', `bench/${file}`], { stdio: 'inherit' });
  if (status !== 0) process.exitCode = 1;
}
