import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import { type Check, checks } from './onPhones';

/** All checks, or those whose file or name holds one of the words. */
export function chooseChecks(words: string[]): Check[] {
  const chosen = readdirSync(__dirname)
    .filter((file) => file.endsWith('.phone.ts'))
    .flatMap((file) => {
      const known = checks.length;
      require(join(__dirname, file));
      return checks
        .slice(known)
        .filter(({ name }) => words.length === 0 || words.some((word) => `${file} ${name}`.includes(word)));
    });
  if (chosen.length === 0) throw new Error('There is no such check.');
  return chosen;
}
