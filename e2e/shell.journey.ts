/*
 * Goes from screen to screen by the tabs and by the URL hash, and checks what stays within reach.
 * The links are followed by setting the hash in the running page, which loads nothing anew, so the
 * session lasts. Steps wait for elements to come or go, save where a journey has to show that
 * nothing happens.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './journey';
import { signIn } from './signIn';

const openLink = (page: Page, path: string) =>
  page.evaluate((hash) => {
    window.location.hash = hash;
  }, path);

journey('through the tabs, and a modal over one of them', {}, async ({ page, open }) => {
  await open();
  await signIn(page);
  const focused = (tab: string) => page.locator('[role=button][aria-selected=true]', { hasText: tab });
  // Accueil comes last, so the link below is opened from the home tab.
  for (const tab of ['Comptes', 'Facturation', 'Services', 'Accueil']) {
    await page.getByRole('button', { name: tab }).click();
    await focused(tab).waitFor();
  }
  await openLink(page, '/comptes/virements');
  // The home tab has crosses of its own, until the modal covers it.
  await page.getByRole('button', { name: 'Accueil' }).waitFor({ state: 'hidden' });
  await page
    .getByRole('button', { name: /^(Fermer|Retour)$/ })
    .last()
    .click();
  await page.getByRole('button', { name: 'Comptes' }).click();
  await focused('Comptes').waitFor();
});

journey(
  'a forced update takes over the application and cannot be left',
  {},
  async ({ page, open, sandbox }) => {
    await sandbox.act('publish', { version: '2.0.0' });
    // The version request is held until letGo, after signIn has seen the home tab, so the update
    // has to take over a session already under way.
    await sandbox.fail({ path: '/store-version*', held: true });
    await open();
    await signIn(page);
    await sandbox.letGo();

    const title = page.getByRole('heading', { name: 'Une nouvelle version de l’application est disponible' });
    await title.waitFor();
    // nth(1) is the second button: once it is gone, one at most is left to read.
    await page.getByRole('button').nth(1).waitFor({ state: 'detached' });
    assert.deepEqual(await page.getByRole('button').allInnerTexts(), ['Télécharger la mise à jour']);
    await openLink(page, '/comptes/virements');
    // There is nothing to wait for when nothing should happen, so the link gets a second to open
    // its screen.
    await page.waitForTimeout(1000);
    assert.deepEqual(await page.getByRole('button').allInnerTexts(), ['Télécharger la mise à jour']);
  },
);

journey('the link in the e-mail that confirms an address', {}, async ({ page, open }) => {
  await open('#/confirmation-email');
  await page.getByRole('button', { name: 'Me connecter' }).waitFor();
});
