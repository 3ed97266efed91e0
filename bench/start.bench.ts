// How long a browser takes to show the first screen, beside an empty application made of the same libraries.
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { type Browser, chromium } from 'playwright-core';
import { findChromium } from '../e2e/findChromium';
import { serveFolder } from '../e2e/serveEdition';
import { editionSettings } from '../scripts/editions';
import { exportBundles } from '../scripts/exportBundles.mjs';

const RUNS = 25;
const LIMIT = 1.5;
const folder = join(__dirname, `../.cache/start-${process.pid}`);

/** Milliseconds until the browser draws something for the first time, which is the first screen. */
async function start(browser: Browser, url: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 375, height: 667 } });
  const page = await context.newPage();
  await page.goto(url);
  const paint = await page.waitForFunction(
    () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime,
  );
  const time = (await paint.jsonValue()) as number;
  await context.close();
  return time;
}

async function main(): Promise<void> {
  const settings = { ...editionSettings('zelto', 'http://sandbox.localhost'), ENABLE_GALLERY: '' };
  await exportBundles(settings, ['web'], join(folder, 'application'));
  await exportBundles({}, ['web'], join(folder, 'empty'), join(__dirname, 'emptyApplication'));
  const application = await serveFolder(join(folder, 'application'));
  const empty = await serveFolder(join(folder, 'empty'));
  const browser = await chromium.launch({ executablePath: findChromium() });

  // Whatever else the machine does only ever adds time: the fastest run is the true one.
  let [ours, theirs] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  for (let run = 0; run < RUNS; run++) {
    ours = Math.min(ours, await start(browser, application.url));
    theirs = Math.min(theirs, await start(browser, empty.url));
  }
  const ratio = ours / theirs;
  console.log(`first screen: ${ours.toFixed()} ms, ${ratio.toFixed(2)} times an empty application`);
  if (ratio > LIMIT) {
    console.log(`That is more than ${LIMIT} times.`);
    process.exitCode = 1;
  }
  await browser.close();
  for (const server of [application, empty]) server.stop();
}

main().finally(() => rmSync(folder, { recursive: true, force: true }));
