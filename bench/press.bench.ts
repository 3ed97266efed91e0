// How long a press takes until the next screen is drawn, for somebody with many transactions and documents.
import { chromium, type Locator, type Page, type Response } from 'playwright-core';
import { findChromium } from '../e2e/findChromium';
import { SANDBOX_HOST, serveEdition } from '../e2e/serveEdition';
import { signIn } from '../e2e/signIn';
import { startSandbox } from '../sandbox/startSandbox';

const TRANSACTIONS = 1000;
const DOCUMENTS = 500;
const RUNS = 10;
const LIMIT_IN_MS = 100;

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Milliseconds from the press until the browser has drawn the page with this text. */
const press = (target: Locator, text: string) =>
  target.evaluate(async (element, wanted) => {
    const startedAt = performance.now();
    (element as HTMLElement).click();
    let isInFront = false;
    while (!isInFront) {
      await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
      isInFront = [...document.querySelectorAll('[dir=auto]')].some((each) => {
        const { x, y, width, height } = each.getBoundingClientRect();
        const [front, behind] = document.elementsFromPoint(x + width / 2, y + height / 2);
        // While touches rest the page is there already.
        const shown = front?.matches('[data-testid=touchRest]') ? behind : front;
        return each.textContent?.includes(wanted) && each.contains(shown ?? null);
      });
    }
    return performance.now() - startedAt;
  }, text);

/** Scrolls a list until so many of its records have come. */
async function load(page: Page, path: string, wanted: number): Promise<void> {
  let loaded = 0;
  const count = async (response: Response) => {
    if (response.url().includes(path)) loaded += (await response.json()).data?.length ?? 0;
  };
  page.on('response', count);
  await page.mouse.move(180, 450);
  while (loaded < wanted) {
    await page.mouse.wheel(0, 2000);
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
  page.off('response', count);
}

/** What each press leads to. Every round begins where it ends. */
const PRESSES = [
  ['Comptes', 'Virement'],
  ['Services', 'Financement et paiement'],
  ['Accueil', 'Solde du compte'],
  ['Facturation', 'Devis'],
] as const;
const INVOICE = /HT.*Échéance au/;

async function main(): Promise<void> {
  const sandbox = await startSandbox();
  await sandbox.act('add-documents', { corporateId: 'corporate-karim' });
  const application = await serveEdition('zelto');
  const browser = await chromium.launch({
    executablePath: findChromium(),
    args: [`--host-resolver-rules=MAP ${SANDBOX_HOST} ${new URL(sandbox.url).host}`],
  });
  const viewport = { width: 375, height: 667 };
  const page = await browser.newPage({ viewport, locale: 'fr-FR', baseURL: application.url });
  await page.goto('/');
  await signIn(page, 'karim@mail.example');
  await button(page, 'Comptes').click();
  await load(page, '/transactions', TRANSACTIONS);
  await button(page, 'Facturation').click();
  await load(page, '/invoice/documents', DOCUMENTS);

  // Whatever else the machine does only ever adds time: the fastest run is the true one.
  const fastest: Record<string, number> = {};
  const note = (name: string, time: number) => {
    fastest[name] = Math.min(fastest[name] ?? Number.POSITIVE_INFINITY, time);
  };
  for (let run = 0; run < RUNS; run++) {
    for (const [name, next] of PRESSES) note(name, await press(button(page, name), next));
    await button(page, INVOICE).first().click();
    const close = button(page, 'Fermer').last();
    await close.click({ trial: true });
    note('closing an invoice', await press(close, 'Devis'));
    await close.waitFor({ state: 'detached' });
  }
  for (const [name, time] of Object.entries(fastest)) {
    const isSlow = time > LIMIT_IN_MS;
    console.log(`${name}: ${time.toFixed()} ms${isSlow ? `, more than ${LIMIT_IN_MS}` : ''}`);
    if (isSlow) process.exitCode = 1;
  }
  await browser.close();
  application.stop();
  await sandbox.stop();
}

main();
