// One check on one phone, for run.ts: `runCheck.ts NAME PLATFORM`. It ends with an error when something went wrong.
import { startSandbox } from '../sandbox/startSandbox';
import { findBundle } from './bundles';
import { chooseChecks } from './chooseChecks';
import { createUser } from './device/createUser';
import { createMemory } from './device/memory';
import { type Phone, type Platform, startPhone } from './device/startPhone';

/** Also on a busy machine. */
const TIME_LIMIT = 15 * 60_000;

/** The application also writes down what the back end refuses, which is no fault. */
const isFault = (kind: string, text: string) =>
  !/error|warning/.test(kind) || /(Type|Reference|Range)Error|Invariant/.test(text);

async function main(name: string, platform: Platform): Promise<void> {
  const check = chooseChecks([]).find((each) => each.name === name)!;
  const sandbox = await startSandbox();
  const faults = new Set<string>();
  const memory = createMemory();
  let place = '';
  let running: Phone | undefined;

  function report(kind: string, text: string): void {
    // React, the application and the phone tell of the same error.
    const [fault] = /\w*Error: [^\n\]]*/.exec(text) ?? [text];
    if (!isFault(kind, text) || faults.has(fault)) return;
    faults.add(fault);
    const [first, ...others] = text.split('\n').slice(0, 12);
    console.log([`• ${first}`, place && `at ${place}`, ...others].filter(Boolean).join('\n  '));
  }

  const giveUp = () => {
    report('crash', 'It took too long.');
    process.exit(1);
  };
  setTimeout(giveUp, TIME_LIMIT);
  try {
    await check.run({
      platform,
      memory,
      sandbox,
      open() {
        running?.stop();
        running = startPhone({
          platform,
          memory,
          bundle: findBundle(platform),
          sandbox: sandbox.url,
          report,
        });
        return { phone: running, user: createUser(running) };
      },
      at(next) {
        place = next;
      },
    });
  } catch (error) {
    report('crash', (error as Error).stack ?? String(error));
  }
  process.exit(faults.size > 0 ? 1 : 0);
}

main(process.argv[2], process.argv[3] as Platform);
