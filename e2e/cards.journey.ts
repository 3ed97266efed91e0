/*
 * Follows one card through locking and blocking, then a newly issued card through its activation
 * and the display of its PIN. The first journey compares what the page claims with the status the
 * sandbox holds, while answers are refused, held back or lost. The second gets the card's digits
 * and the code of the message from the sandbox, types wrong ones before the right ones, and ends
 * by looking for code and PIN in whatever the page stored, logged or sent.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './journey';
import { signIn } from './signIn';

const CARD = 'card-account-10000001-4021';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });

async function openCard(page: Page): Promise<void> {
  await button(page, 'Comptes').click();
  await button(page, 'Carte').click();
  await button(page, 'Voir mon code PIN').waitFor();
}

journey('a card that is locked, then stolen', {}, async ({ page, open, sandbox }) => {
  const lock = page.getByRole('switch', { name: 'Verrouiller la carte' });
  const locked = heading(page, 'Votre carte est verrouillée');
  const readStatus = async () =>
    (await sandbox.state('cards')).find((card: { resourceId: string }) => card.resourceId === CARD)
      .statusCode;
  const block = async () => {
    // The button on the page and the one that confirms in the dialog share their name, so the
    // second is looked for inside the dialog only.
    await button(page, 'Bloquer ma carte').click();
    await page.getByRole('dialog').getByRole('button', { name: 'Bloquer ma carte' }).click();
  };
  await open();
  await signIn(page);
  await openCard(page);

  // The answer is held so that the page can be seen showing the lock before it knows the outcome.
  // Once let go, the refusal has to take the lock back.
  await sandbox.fail({ path: '*/changeStatus', status: 400, held: true });
  await lock.click();
  await locked.waitFor();
  await sandbox.letGo();
  await page.getByText("n'a pas pu être verrouillée").waitFor();
  await locked.waitFor({ state: 'detached' });
  // The lock takes effect although its answer is lost: the card has to stay locked, without the
  // error.
  await sandbox.fail({ path: '*/changeStatus', lost: true, carriedOut: true, once: true });
  await lock.click();
  await locked.waitFor();
  await page.getByText("n'a pas pu être verrouillée").waitFor({ state: 'detached' });

  await sandbox.fail({ path: '*/changeStatus', status: 400, once: true });
  await block();
  await page.getByText("n'a pas pu être bloquée").waitFor();
  await locked.waitFor();
  // A refused block leaves the card as it was, locked ("BLO"), not open again.
  assert.equal(await readStatus(), 'BLO');

  // A stolen card goes on paying until the order has arrived: each press sends it, though no card can be read.
  const hideCards = () => sandbox.fail({ method: 'GET', path: '*/cards', status: 500 });
  await hideCards();
  await sandbox.fail({ path: '*/changeStatus', lost: true });
  await block();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await page.getByText("n'a pas pu être bloquée").waitFor();
  assert.equal(await readStatus(), 'BLO');
  // This lifts both failures, so the one that hides the cards is armed again. The order now
  // arrives and turns "BLO" into "CAN".
  await sandbox.stopFailing();
  await hideCards();
  await block();
  await page.getByText('Votre carte bancaire a bien été bloquée').waitFor();
  await heading(page, 'Votre carte est bloquée').waitFor();
  await button(page, 'Commander une nouvelle carte').waitFor();
  assert.equal(await readStatus(), 'CAN');
});

journey('a new card is activated and shows its PIN', {}, async ({ page, open, sandbox, consoleErrors }) => {
  const sent: string[] = [];
  // Listens from before the page opens, so that the first requests are recorded too.
  page.on('request', (request) => sent.push(`${request.url()} ${request.postData()}`));
  await open();
  await signIn(page);
  await sandbox.act('set-card', { id: CARD, status: 'CAN' });
  await sandbox.act('issue-card', { accountId: 'account-10000001' });
  // The card just issued is the last of the list, and its last four visible digits are the ones to
  // type.
  const digits = (await sandbox.state('cards')).at(-1).visibleNumber.slice(-4);
  const [{ token }] = await sandbox.state('pushPhones');
  await sandbox.act('open-push', { token, push: 'cardOrderConfirmModal' });
  await button(page, 'Activer ma carte').click();

  await heading(page, 'Vérifions votre carte').waitFor();
  await page.keyboard.type('0000');
  await heading(page, 'Chiffres incorrects').waitFor();
  const isSent = async () => (await sandbox.requests()).some(({ path }) => path.endsWith('/activate'));
  // Wrong digits are turned down on the page itself; no activation has been sent.
  assert.equal(await isSent(), false);
  await page.keyboard.type(digits);
  await button(page, 'Voir ma carte').click();
  await page.getByRole('switch', { name: 'Verrouiller la carte' }).waitFor();
  assert.equal(await isSent(), true);

  await button(page, 'Voir mon code PIN').click();
  await heading(page, 'Voir votre code PIN').waitFor();
  await page.keyboard.type('000000');
  await page.getByText('Le code n’a pas pu être vérifié').waitFor();
  const [{ text }] = await sandbox.state('messages');
  const code = text.match(/\d{6}/)[0];
  await page.keyboard.type(code);
  await page.getByText('0427', { exact: true }).waitFor();
  await button(page, 'C’est noté !').click();
  await page.getByText('0427', { exact: true }).waitFor({ state: 'detached' });

  const stored = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
  // Requests to "/auth0/" may carry the code and are left out. Anywhere else, neither the code nor
  // the PIN may turn up.
  const traces = [stored, ...consoleErrors, ...sent.filter((request) => !request.includes('/auth0/'))];
  for (const secret of [code, '0427']) assert.ok(!traces.some((trace) => trace.includes(secret)));

  await button(page, 'Retour').click();
  await page.getByText('COMPTE PROFESSIONNEL', { exact: true }).click({ trial: true });
});
