// npm run stand-ins: what is not built yet, by owner. Once nothing is left, this script goes, and src/ui/stand-ins.
import { readdirSync, readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import type { RouteRecord } from '../src/app/routes/records';

const business = join(__dirname, '../src/business');
const files = readdirSync(business, { recursive: true, encoding: 'utf8' }).filter((file) =>
  /\.tsx?$/.test(file),
);

/** The routes without a screen, by their stack. */
function findRoutes(file: string): [string, string][] {
  if (!/(^|[\\/])routes\.ts$/.test(file)) return [];
  const [records] = Object.values<Record<string, RouteRecord>>(require(join(business, file)));
  return Object.entries(records)
    .filter(([, { stack, load }]) => stack !== 'inner' && !load)
    .map(([name, { stack }]) => [stack, name]);
}

/** The pieces that say in a comment that they only stand in. */
const findPieces = (file: string): [string, string][] =>
  [...readFileSync(join(business, file), 'utf8').matchAll(/STAND-IN (\w+)/g)].map(([, name]) => [
    'piece',
    name,
  ]);

const totals: Record<string, number> = {};
for (const file of files) {
  for (const [kind, name] of [...findRoutes(file), ...findPieces(file)]) {
    totals[kind] = (totals[kind] ?? 0) + 1;
    console.log(`${dirname(file)}: ${kind} ${name}`);
  }
}
for (const [kind, total] of Object.entries(totals)) console.log(`${kind}: ${total}`);
