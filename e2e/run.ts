// Runs the journeys side by side: all, or those whose file or name holds one of the given words.
import { readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join, relative } from 'node:path';
import { chromium, type Page } from 'playwright-core';
import { startSandbox } from '../sandbox/startSandbox';
import { findChromium } from './findChromium';
import { type Journey, journeys } from './journey';
import { SANDBOX_HOST, serveEdition } from './serveEdition';

const TIME_LIMIT = 300_000;
/** For each step, such as a text that has to appear. */
const STEP_LIMIT = 15_000;

/**
 * Builds and serves each edition once, however many journeys use it, then lets several workers
 * empty one queue. A failed journey is counted and the rest still run; the exit code is 1 if there
 * was a failure.
 */
async function main(): Promise<void> {
  const chosen = chooseJourneys(process.argv.slice(2));
  const executablePath = findChromium();
  const editions = [...new Set(chosen.map(editionOf))];
  const servers = await Promise.all(editions.map(serveEdition));
  // `Promise.all` keeps the order of its input, so a server has the same index as its edition.
  const addressOf = (journey: Journey) => servers[editions.indexOf(editionOf(journey))].url;

  let failed = 0;
  // A copy, because the workers empty it while the summary still needs the length of `chosen`.
  // `shift` runs without a pause, so two workers can't take the same journey.
  const waiting = [...chosen];
  const runOneByOne = async () => {
    for (let next = waiting.shift(); next; next = waiting.shift()) {
      const startedAt = Date.now();
      const failure = await run(next, addressOf(next), executablePath);
      const seconds = ((Date.now() - startedAt) / 1000).toFixed(1);
      console.log(`${failure ? '✗' : '✓'} ${next.name} (${seconds} s)${failure ? `\n${failure}` : ''}`);
      if (failure) failed++;
    }
  };
  // A browser keeps about two cores busy.
  await Promise.all(Array.from({ length: Math.ceil(availableParallelism() / 2) }, runOneByOne));

  for (const server of servers) server.stop();
  console.log(`${chosen.length - failed} passed, ${failed} failed`);
  process.exitCode = failed > 0 ? 1 : 0;
}

const editionOf = (journey: Journey) => journey.edition ?? 'zelto';

function chooseJourneys(words: string[]): Journey[] {
  const chosen = readdirSync(__dirname)
    .filter((file) => file.endsWith('.journey.ts'))
    .flatMap((file) => {
      // Loading a file makes its `journey` calls append to the shared list. With 3 journeys known
      // before and 2 added, `slice(3)` gives just this file's own, which ties them to its name for
      // the filter.
      const known = journeys.length;
      require(join(__dirname, file));
      return journeys
        .slice(known)
        .filter(({ name }) => words.length === 0 || words.some((word) => `${file} ${name}`.includes(word)));
    });
  if (chosen.length === 0) throw new Error('There is no such journey.');
  return chosen;
}

/** Gives the reason when the journey fails. */
async function run(journey: Journey, url: string, executablePath: string): Promise<string | undefined> {
  const sandbox = await startSandbox();
  // The bundles hold one fixed host name. This rule leads it to the host and port of this
  // journey's sandbox, so journeys can share a bundle without sharing data.
  const browser = await chromium.launch({
    executablePath,
    args: [`--host-resolver-rules=MAP ${SANDBOX_HOST} ${new URL(sandbox.url).host}`],
  });
  const takePhone = async () => {
    const viewport = { width: 375, height: 667 };
    // A new context has its own storage and cookies, which makes it a separate phone in the same
    // browser.
    const context = await browser.newContext({ viewport, locale: 'fr-FR', baseURL: url });
    context.setDefaultTimeout(STEP_LIMIT);
    const page = await context.newPage();
    // Each click waits until touches count again. Tried too early, it would scroll what users can't.
    await page.addLocatorHandler(page.getByTestId('touchRest'), async () => {});
    return page;
  };
  const page = await takePhone();
  let failOnError: (error: Error) => void = () => {};
  // Never resolves; it only rejects, on the first uncaught error of a page. The executor runs at
  // once, so `failOnError` is already the real one when the listener is attached.
  const uncaughtError = new Promise<never>((_, reject) => {
    failOnError = reject;
  });
  page.on('pageerror', failOnError);
  const consoleErrors: string[] = [];
  page.on(
    'console',
    (message) =>
      message.type() === 'error' && consoleErrors.push(`${message.text()} (${message.location().url})`),
  );

  try {
    // Whichever settles first decides. The timer is never cleared, but `unref` keeps it from
    // holding the process open.
    await Promise.race([
      journey.run({
        page,
        sandbox,
        consoleErrors,
        open: async (address = '') => void (await page.goto(`/${address}`)),
        async openOtherPhone() {
          const other = await takePhone();
          // An uncaught error on the second phone fails the journey too, while `consoleErrors`
          // gathers from the first page only.
          other.on('pageerror', failOnError);
          await other.goto('/');
          return other;
        },
      }),
      uncaughtError,
      new Promise((_, reject) => setTimeout(reject, TIME_LIMIT, new Error('It took too long.')).unref()),
    ]);
  } catch (error) {
    // The picture is awaited here, before `finally` closes the browser.
    return `${(error as Error).stack}\nThe screen: ${await takePicture(page, journey.name)}\n${consoleErrors.join('\n')}`;
  } finally {
    await Promise.all([browser.close(), sandbox.stop()]);
  }
}

async function takePicture(page: Page, name: string): Promise<string> {
  // Each run of characters other than letters and digits becomes one hyphen: "a link to a service
  // waits" gives "a-link-to-a-service-waits.png". Accented letters stay.
  const path = join(__dirname, '../.cache/journeys', `${name.replace(/[^\p{L}\d]+/gu, '-')}.png`);
  await page.screenshot({ path }).catch(() => {});
  return relative(process.cwd(), path);
}

main().catch((error) => {
  console.error(error.message);
  process.exit(1);
});
