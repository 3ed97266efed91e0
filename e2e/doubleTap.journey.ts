/*
 * Taps twice on the same spot, at several intervals, and checks that the second tap does nothing
 * to whatever the first one has brought up or uncovered. Two kinds of proof are used: a click with
 * `trial`, which checks that an element is visible, at rest and not covered but doesn't press it,
 * and the list of requests other than GET that reached the sandbox. For the latter, a journey
 * notes the number of requests once its starting screen is up, so that the sign-in doesn't count.
 */
import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';
import type { Sandbox } from '../sandbox/startSandbox';
import { openInvoicing } from './invoicing';
import { journey } from './journey';
import { signIn, signInFromLanding } from './signIn';
import { findPlace, type Point, tapAgain } from './tapAgain';

/**
 * `exact` concerns names given as strings; Playwright ignores it for a pattern.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/** Milliseconds between the two taps of a hand that shakes or hurries. */
const PAUSES = [150, 250, 350];

/**
 * The place is worked out before the first tap, so the second one falls on the same point even if
 * the target has moved or gone by then.
 */
const doubleTap = async (target: Locator, pause: number, position?: Point) =>
  tapAgain(target.page(), await findPlace(target, position), pause, 2);

/** What the application has told the back end since then, besides questions. */
async function listOrders(sandbox: Sandbox, from: number): Promise<string[]> {
  // The sandbox's list is cut at the length noted earlier, which leaves what came after it.
  const requests = (await sandbox.requests()).slice(from);
  return requests.filter(({ method }) => method !== 'GET').map(({ method, path }) => `${method} ${path}`);
}

journey(
  'a double tap that closes a modal presses nothing beneath it',
  {},
  async ({ page, open, sandbox }) => {
    await open();
    await signIn(page);
    await button(page, 'Comptes').click();
    await button(page, 'Carte').click();
    const block = button(page, 'Bloquer ma carte');
    await block.waitFor();
    const { length } = await sandbox.requests();
    for (const pause of PAUSES) {
      for (const way of ['Annuler', 'Fermer']) {
        await block.click();
        await doubleTap(page.getByRole('dialog').getByRole('button', { name: way, exact: true }), pause);
        await page.getByRole('dialog').waitFor({ state: 'detached' });
        // A page that closes, too, would be sliding away by now.
        await page.waitForTimeout(500);
        // A dialog opened again by the second tap would cover this button, and the trial would
        // fail.
        await block.click({ trial: true });
      }
    }
    assert.deepEqual(await listOrders(sandbox, length), []);
  },
);

journey('a double tap that opens a step doesn’t answer it', {}, async ({ page, open, sandbox }) => {
  const question = page.getByText('Détenez-vous 100 % du capital de votre entreprise ?');
  await open();
  await signIn(page, 'agathe@mail.example');
  await page.getByText('Ouvrir un compte pro', { exact: true }).click();
  await button(page, 'Continuer').waitFor();
  const { length } = await sandbox.requests();
  for (const pause of PAUSES) {
    await doubleTap(button(page, 'Continuer'), pause);
    await question.waitFor();
    // The register's list of owners, which wants to be read.
    await doubleTap(button(page, 'Non'), pause);
    await page.waitForTimeout(500);
    await page.getByText('Année inconnue').click({ trial: true });
    // One "Retour" for each of the two steps, so that the next interval starts from "Continuer"
    // again.
    await button(page, 'Retour').click();
    await question.click({ trial: true });
    await button(page, 'Retour').click();
  }
  // Each "Non" alone.
  assert.equal((await listOrders(sandbox, length)).length, PAUSES.length);
});

journey('a double tap chooses no regional bank for good', { edition: 'keldra' }, async (tools) => {
  const { page, open, sandbox } = tools;
  const warning = page.getByText('vous ne pourrez plus changer');
  await open();
  await signInFromLanding(page, 'paul@mail.example');
  await page.getByText('Êtes-vous client du Keldra ?').waitFor();
  const { length } = await sandbox.requests();
  // Leads to the list of regional banks, which stays in place for the whole loop because
  // "Modifier" returns to it.
  await button(page, 'Oui').click();
  for (const pause of PAUSES) {
    // "Continuer" comes to lie over the lower edge of this row.
    await doubleTap(button(page, /Keldra Méditerranée/), pause, { x: 180, y: 70 });
    await warning.click({ trial: true });
    await page.getByRole('dialog').getByRole('button', { name: 'Modifier' }).click();
    await warning.waitFor({ state: 'detached' });
  }
  await button(page, 'Retour').click();
  // The longest pause, 350 ms, leaves the next question the most time to appear under the finger.
  await doubleTap(button(page, 'Non'), PAUSES[2]);
  await page.waitForTimeout(500);
  // The next question still waits for its answer.
  await button(page, 'Oui').click({ trial: true });
  assert.deepEqual(await listOrders(sandbox, length), []);
});

journey('a double tap opens a sheet, and leaves it open', {}, async ({ page, open }) => {
  const entry = button(page, 'Nouveau virement');
  await open();
  await signIn(page);
  await button(page, 'Comptes').click();
  for (const pause of PAUSES) {
    await doubleTap(button(page, 'Virement'), pause);
    // Succeeds only while the sheet is open, so a second tap that closed it would be noticed.
    await entry.click({ trial: true });
    await doubleTap(button(page, 'Fermer'), pause, { x: 180, y: 60 });
    await entry.waitFor({ state: 'detached' });
  }
});

journey(
  'a double tap that closes a sheet of choices presses nothing beneath it',
  {},
  async ({ page, open }) => {
    await open();
    await signIn(page, 'thomas@mail.example');
    await openInvoicing(page);
    await page
      .getByRole('button', { name: /Brouillon/ })
      .first()
      .click();
    const addLine = button(page, 'Ajouter une prestation');
    // Measured before the sheet is opened, since the point has to lie on the button that the sheet
    // will cover.
    const { x, y } = (await addLine.boundingBox())!;
    for (const pause of PAUSES) {
      await button(page, 'Actions sur le document').click();
      // Waits until the sheet is up and has stopped moving; tapping earlier could reach the page
      // itself.
      await button(page, 'Retour').click({ trial: true });
      // The first tap closes the sheet from outside its choices, and the second lands 20 pixels
      // inside "Ajouter une prestation", which must not react.
      await tapAgain(page, { x: x + 20, y: y + 20 }, pause, 2);
      await addLine.click({ trial: true });
    }
  },
);
