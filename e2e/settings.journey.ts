/*
 * Covers what surrounds the account: help, subscription and documents, signing in with a finger,
 * and the request for a rating. Answers that a phone or a store would give are set through
 * `sandbox.act` before the step that needs them, and server errors are arranged to strike once, so
 * that a second try succeeds. Where a check reads the page without waiting, an earlier step waits
 * for the state it depends on.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { closePage } from './closePage';
import { journey } from './journey';
import { signIn } from './signIn';

const EMAIL = 'thomas@mail.example';

/**
 * Binds the page once, so that a journey can name its buttons alone.
 */
const buttonsOf = (page: Page) => (name: string) => page.getByRole('button', { name, exact: true });

async function openSettings(page: Page, row: string) {
  await buttonsOf(page)('Paramètres').click();
  await page.getByRole('button', { name: row }).click();
}

journey('help is in reach, signed in or not', {}, async ({ page, open }) => {
  // Lets the page copy the address, and lets the check below read it back from the clipboard.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await open();
  await buttonsOf(page)("Besoin d'aide ?").click();
  const help = page.getByRole('dialog', { name: "Centre d'aide" });
  await help.getByRole('button', { name: 'Consulter la FAQ' }).waitFor();
  // Before the sign-in there is no chat on offer. The button awaited above shows that the dialog
  // is there, since `count` itself doesn't wait.
  assert.equal(await help.getByText("Discuter avec l'équipe").count(), 0);
  await help.getByText('support@zelto.example').click();
  await page.getByText('Adresse e-mail copiée').waitFor();
  assert.equal(await page.evaluate(() => navigator.clipboard.readText()), 'support@zelto.example');
  await help.getByRole('button', { name: 'Fermer' }).click();

  await signIn(page, EMAIL);
  // A change of the hash doesn't reload the document, so what the application holds in memory
  // stays.
  await page.evaluate(() => {
    location.hash = 'gallery/web-page';
  });
  await page.getByText('Une adresse où personne ne répond').click();
  const error = page.getByRole('dialog', { name: 'Oups, une erreur technique est survenue' });
  await error.getByRole('button', { name: 'Contacter le support' }).click();
  // The same help dialog, now opened over the error, offers the chat and a phone number as well.
  await help.getByText("Discuter avec l'équipe Zelto").waitFor();
  await help.getByText('01 99 00 12 12').waitFor();
  await help.getByText('support@zelto.example').waitFor();
  await help.getByRole('button', { name: 'Fermer' }).click();
  // The dialogs are closed from the top down, each awaited until it is gone, so that the lower one
  // is free to be pressed.
  await help.waitFor({ state: 'detached' });
  await error.getByRole('button', { name: 'Fermer' }).click();
  await error.waitFor({ state: 'detached' });
  await closePage(page);
  // With both dialogs and the page closed, the gallery beneath must take presses again.
  await page.getByText('Une adresse où personne ne répond').click({ trial: true });
});

journey('what the customer pays for, with its documents', {}, async ({ page, sandbox, open }) => {
  const button = buttonsOf(page);
  await open();
  await signIn(page, EMAIL);
  await openSettings(page, 'Mon abonnement');
  await button('Consulter le détail de mon offre').click();

  const card = page.getByRole('button', { name: 'Carte VISA Business' });
  const cheques = page.getByRole('button', { name: 'Encaissement de chèques' });
  await card.click();
  await page.getByText('Retrait d’espèces : 1€ en France').waitFor();
  await cheques.click();
  await page.getByText('Un formulaire vous guide').waitFor();
  // Opening the second entry has to fold the first: one is open at a time.
  assert.equal(await card.getAttribute('aria-expanded'), 'false');
  // At the arrow's tip, where the title of the page begins.
  await button('Retour').click({ position: { x: 30, y: 16 } });

  await sandbox.fail({ path: '/bank/accounts/*/documents/opening-certificate', status: 500, once: true });
  const certificate = page.getByRole('button', { name: 'Attestation d’ouverture de compte' }).first();
  await certificate.click();
  await page.getByText('Une erreur est apparue').waitFor();
  // The wait and the click start together, so a quick download isn't missed. This is the second
  // press of the same button, after the single failure.
  const [saved] = await Promise.all([page.waitForEvent('download'), certificate.click()]);
  assert.equal(saved.suggestedFilename(), 'attestation_ouverture_compte.pdf');

  await sandbox.fail({ path: '/invoice/monthly/*/documents', status: 500, once: true });
  await page.getByRole('button', { name: 'Historique des factures' }).click();
  await button('Réessayer').click();
  const years = page.getByRole('heading', { name: /^\d{4}$/ });
  await years.first().waitFor();
  const shownYears = await years.allTextContents();
  // The years must run from newest to oldest. All have four digits, so sorting them as text gives
  // their order as numbers, and the copy keeps `sort` from changing the list it is compared with.
  assert.deepEqual(shownYears, [...shownYears].sort().reverse());
  const invoice = page.getByRole('button', { name: /^décembre \d{4}$/ }).first();
  const month = await invoice.getAttribute('aria-label');
  const [file] = await Promise.all([page.waitForEvent('download'), invoice.click()]);
  // The file is named after the row: "décembre 2023" would give "décembre_2023.pdf".
  assert.equal(file.suggestedFilename(), `${month?.replace(' ', '_')}.pdf`);
});

journey('signing in with a finger is switched on and off', {}, async ({ page, sandbox, open }) => {
  const button = buttonsOf(page);
  const answer = (value: string) => sandbox.act('set-biometrics', { answer: value });
  const toggle = (checked: boolean) =>
    page.getByRole('switch', { name: 'Connexion biométrique', checked, exact: true });
  /** Waits until the phone has been asked so often for the finger, or whether it knows one. */
  const isAsked = (times: number) =>
    page.waitForFunction((wanted) => {
      const calls = performance.getEntriesByType('resource');
      return calls.filter(({ name }) => name.endsWith('/biometrics')).length >= wanted;
    }, times);
  const signOut = async () => {
    // Cleared before leaving, so that a later count holds only what was asked from the sign-out
    // on.
    await page.evaluate(() => performance.clearResourceTimings());
    await button('Retour').click();
    await button('Me déconnecter').click();
    await button('Connexion').waitFor();
  };
  await open();
  await signIn(page, EMAIL);
  await answer('cancels');
  // Drops the calls made during the sign-in, which would otherwise count towards the three
  // expected below.
  await page.evaluate(() => performance.clearResourceTimings());
  await openSettings(page, 'Réglages');
  // For the row and for both switches.
  await isAsked(3);
  await toggle(false).click();
  // Three calls from opening the page and one from the switch. The answer may change only after
  // this fourth call, or the first press could already be accepted.
  await isAsked(4);
  await answer('accepts');
  // The switch is still off after the cancelled attempt, so it is found as unchecked again.
  await toggle(false).click();
  await toggle(true).waitFor();
  await signOut();

  await button('Connexion biométrique').click();
  await button('Accueil').waitFor();
  await answer('cancels');
  await openSettings(page, 'Réglages');
  // Switching off works although the phone's answer is "cancels".
  await toggle(true).click();
  await toggle(false).waitFor();
  await signOut();
  // Waits until the start page has asked the phone. Without this, the missing button below could
  // just mean that the page hasn't asked yet.
  await isAsked(1);
  await page.getByLabel('Votre mot de passe*').fill('Soleil');
  assert.equal(await button('Connexion biométrique').count(), 0);
});

journey('a rating is asked for, and what lies beneath stays', {}, async ({ page, sandbox, open }) => {
  const button = buttonsOf(page);
  // Set before the application opens, so that the later request for a review fails.
  await sandbox.act('set-store-review', { answer: 'fails' });
  await open('#gallery/screens');
  const openPrompt = () => page.getByText('REVIEW_ZELTO_STORE', { exact: true }).click();

  // The unhappy path: two refusals end in thanks, and closing the dialog leaves the gallery
  // usable, as the second `openPrompt` needs.
  await openPrompt();
  await button('Non').click();
  await button('Je n’ai pas vraiment d’avis').click();
  await page.getByText('Merci pour votre réponse !').waitFor();
  await page.getByRole('dialog').getByTestId('modalBackIcon').click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });

  await openPrompt();
  await button('Oui').click();
  // Although the review fails, a popup has to open along with the error message, and the dialog
  // has to go away.
  const [store] = await Promise.all([page.waitForEvent('popup'), button('Je donne 5 étoiles').click()]);
  await page.getByText('Une erreur est apparue').waitFor();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  assert.match(store.url(), /pages/);
});
