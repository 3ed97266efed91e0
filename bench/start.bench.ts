// What it costs a phone to start the application, beside an empty one made of the same libraries.
import { rmSync } from 'node:fs';
import { join } from 'node:path';
import { type BrowserContext, chromium } from 'playwright-core';
import { findChromium } from '../e2e/findChromium';
import { serveFolder } from '../e2e/serveEdition';
import { editionSettings } from '../scripts/editions';
import { exportBundles } from '../scripts/exportBundles.mjs';

const RUNS = 30;
/** From then on the browser takes compiled code from its cache, as a phone always does. */
const WARM_UP = 4;
/** Milliseconds, in which it writes that cache. */
const TIME_TO_WRITE = 2000;
const LIMIT = 1.25;
const folder = join(__dirname, `../.cache/start-${process.pid}`);

/** React draws in messages to itself. Without them each reading ends at the same point. */
const HOLD_DRAWING = 'MessagePort.prototype.postMessage = () => {}';

/** Milliseconds that the processor spends until the application's script has run, and its first screen can be drawn. */
async function start(browser: BrowserContext, url: string, pause = 0): Promise<number> {
  const page = await browser.newPage();
  await page.addInitScript(HOLD_DRAWING);
  const session = await browser.newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  await page.goto(url);
  const { metrics } = await session.send('Performance.getMetrics');
  await page.waitForTimeout(pause);
  await page.close();
  return metrics.find(({ name }) => name === 'TaskDuration')!.value * 1000;
}

async function main(): Promise<void> {
  const settings = { ...editionSettings('zelto', 'http://sandbox.localhost'), ENABLE_GALLERY: '' };
  await exportBundles(settings, ['web'], join(folder, 'application'));
  await exportBundles({}, ['web'], join(folder, 'empty'), join(__dirname, 'emptyApplication'));
  const application = await serveFolder(join(folder, 'application'));
  const empty = await serveFolder(join(folder, 'empty'));
  // Only a browser with a folder of its own keeps compiled code.
  const browser = await chromium.launchPersistentContext(join(folder, 'browser'), {
    executablePath: findChromium(),
    viewport: { width: 375, height: 667 },
  });

  // Whatever else the machine does only ever adds time: the fastest run is the true one.
  let [ours, theirs] = [Number.POSITIVE_INFINITY, Number.POSITIVE_INFINITY];
  for (let run = 0; run < WARM_UP + RUNS; run++) {
    const pause = run < WARM_UP ? TIME_TO_WRITE : 0;
    const times = [await start(browser, application.url, pause), await start(browser, empty.url, pause)];
    if (pause) continue;
    ours = Math.min(ours, times[0]);
    theirs = Math.min(theirs, times[1]);
  }
  const ratio = ours / theirs;
  console.log(`start: ${ours.toFixed()} ms of the processor, ${ratio.toFixed(2)} times an empty application`);
  if (ratio > LIMIT) {
    console.log(`That is more than ${LIMIT} times.`);
    process.exitCode = 1;
  }
  await browser.close();
  for (const server of [application, empty]) server.stop();
}

main().finally(() => rmSync(folder, { recursive: true, force: true }));
