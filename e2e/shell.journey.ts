import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './journey';
import { signIn } from './signIn';

const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

journey('through the tabs, and a modal over one of them', {}, async ({ page, open }) => {
  await open();
  await signIn(page);
  for (const [tab, screen] of [
    ['Comptes', 'COMPTE PROFESSIONNEL'],
    ['Facturation', 'TABBAR_INVOICE'],
    ['Services', 'TABBAR_SERVICES'],
    ['Accueil', 'TABBAR_HOME'],
  ]) {
    await page.getByRole('button', { name: tab }).click();
    await page.getByText(screen, { exact: true }).waitFor();
  }
  await page.getByRole('link', { name: 'MODAL_KYC', exact: true }).click();
  await title(page, 'MODAL_KYC').waitFor();
  await page.getByRole('button', { name: 'Retour' }).click();
  await title(page, 'TABBAR_HOME').waitFor();
});

journey(
  'a forced update takes over the application and cannot be left',
  {},
  async ({ page, open, sandbox }) => {
    await sandbox.act('publish', { version: '2.0.0', answer: 'after 6 seconds' });
    await open();
    await signIn(page);
    await title(page, 'TABBAR_HOME').waitFor();

    await title(page, 'Une nouvelle version de l’application est disponible').waitFor();
    assert.deepEqual(await page.getByRole('button').allInnerTexts(), ['Télécharger la mise à jour']);
    await page.evaluate(() => {
      window.location.hash = '#/confirmation-email';
    });
    await page.waitForTimeout(1000);
    await title(page, 'Une nouvelle version de l’application est disponible').waitFor();
    assert.equal(await page.getByText('Votre compte a été créé avec succès').count(), 0);
  },
);

journey('the link in the e-mail that confirms an address', {}, async ({ page, open }) => {
  await open('#/confirmation-email');
  await title(page, 'Votre compte a été créé avec succès !').waitFor();
});
