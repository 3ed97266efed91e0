/*
 * Connects, renews and removes the external banks of a customer. The journeys swipe through the
 * cards of the bank tab to reach an account, then work in the connector, which runs in a frame and
 * reports back to the page. Each renewal or removal goes wrong once before it succeeds, and the
 * last journey covers a connector that never answers.
 */
import type { Page } from 'playwright-core';
import { journey } from './journey';
import { pressInFrame } from './pressInFrame';
import { signIn, signInFromLanding } from './signIn';
import { waitForCard } from './waitForCard';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/**
 * Brings the next card of the bank tab to the front; below zero, the one before. It goes more than half the way, which
 * counts however slow a busy machine makes it.
 */
async function swipe(page: Page, cards = 1): Promise<void> {
  // With the sign of cards, one loop serves both directions: forward the mouse goes from 312 to
  // 62, backward from 62 to 312, 250 pixels either way.
  const half = 125 * Math.sign(cards);
  // While this element is there, a swipe that starts could be missed, so it has to be gone first.
  await page.getByTestId('touchRest').waitFor({ state: 'detached' });
  for (let count = 0; count < Math.abs(cards); count++) {
    await page.mouse.move(187 + half, 100);
    await page.mouse.down();
    await page.mouse.move(187 - half, 100, { steps: 10 });
    await page.mouse.up();
    // Gives a card time to settle before the next swipe starts.
    await page.waitForTimeout(500);
  }
}

journey('a new customer connects the first bank', {}, async ({ page, open }) => {
  await open();
  await signInFromLanding(page, 'hugo@mail.example');
  await button(page, 'Rechercher mon compte').click();

  await page.getByLabel('Rechercher une banque').fill('credit');
  // The list is filtered once a bank that doesn't match has gone. "credit" finds "Crédit
  // Montfleur" without its accent.
  await button(page, 'Le Verger').waitFor({ state: 'detached' });
  await button(page, 'Crédit Montfleur').click();
  await button(page, 'Montfleur Cévennes').click();
  await page.getByText('Nous allons vous rediriger vers').waitFor();
  await button(page, 'Continuer').click();

  await pressInFrame(page, 'Connecter');
  await heading(page, 'Votre banque est connectée').waitFor();
  await button(page, 'Continuer').click();
  await heading(page, 'Validation de votre offre').waitFor();
});

journey('a lost connection is renewed at the second attempt', {}, async ({ page, open }) => {
  const reconnect = button(page, 'Reconnecter le compte');
  await open();
  await signIn(page);
  await button(page, 'Comptes').click();
  await swipe(page, 3);

  await reconnect.click();
  const status = page.frameLocator('iframe').locator('#failureStatus');
  // The frame lets the journey choose how the connection fails; this status has to lead to the
  // advice about a new password.
  await status.selectOption('PASSWORD_CHANGE_REQUIRED');
  await pressInFrame(page, 'Échouer');
  await heading(page, 'Un nouveau mot de passe est nécessaire').waitFor();
  await button(page, "J'ai compris").click();

  await reconnect.click();
  await pressInFrame(page, 'Connecter');
  await heading(page, 'Votre banque est reconnectée').waitFor();
  // The logo only has to be in the document, whether or not it can be seen yet.
  await page.getByRole('dialog').locator('img[src*="oceane"]').waitFor({ state: 'attached' });
  await button(page, 'Voir mon compte').click();
  await heading(page, 'Synchronisation en cours').waitFor();
  await waitForCard(page, '95,10€');

  // Goes to the card before and back again: the balance has to be there still, and the
  // synchronisation to come to its end.
  await swipe(page, -1);
  await swipe(page);
  await waitForCard(page, '95,10€');
  await heading(page, 'Synchronisation en cours').waitFor({ state: 'detached' });
  await page
    .getByRole('button', { name: /Papeterie du Marché/ })
    .first()
    .waitFor();
});

journey('a bank is disconnected at the second attempt', {}, async ({ page, open, sandbox }) => {
  const savings = page.getByRole('button', { name: /Épargne trésorerie/i });
  async function disconnect() {
    await button(page, 'Autres').click();
    await page.getByText('Déconnecter ce compte bancaire').click();
    await button(page, 'Supprimer le compte').click();
    await page.getByRole('dialog').waitFor({ state: 'detached' });
  }
  await open();
  await signIn(page);
  await button(page, 'Comptes').click();
  await swipe(page, 2);

  // The pattern fits whatever path the page deletes, but only the first DELETE fails.
  await sandbox.fail({ method: 'DELETE', path: '*', status: 500, once: true });
  await disconnect();
  await page.getByText('Une erreur est apparue').waitFor();
  await waitForCard(page, 'ÉPARGNE TRÉSORERIE');

  await disconnect();
  // The removed account has to leave the list, and another card takes its place in front.
  await savings.waitFor({ state: 'detached' });
  await waitForCard(page, '95,10€');
  await button(page, 'Informations').click();
  await heading(page, 'Banque Océane').waitFor();
});

journey('a connector that stays silent gives way to its error', {}, async ({ page, open, sandbox }) => {
  await sandbox.act('set-connector', { isSilent: 'on' });
  // The clock is replaced before the page opens, so that the page's own timers run on it and can
  // be moved on by hand.
  await page.clock.install();
  await open();
  await signIn(page);
  await button(page, 'Comptes').click();
  await swipe(page, 3);
  await button(page, 'Reconnecter le compte').click();
  // Its address, which the frame alone can't tell, is no word to the customer.
  await page.frameLocator('iframe').getByRole('heading', { name: 'Banque Océane' }).waitFor();
  // Jumps 15 seconds ahead without waiting for them. The frame has been seen loaded by then, so it
  // is its silence that brings the error.
  await page.clock.fastForward(15_000);
  await heading(page, 'Une erreur est survenue').waitFor();
  await button(page, 'Réessayer').click();
  // After the error the customer is back at the card, where the connection could be tried again;
  // the trial click doesn't start it.
  await button(page, 'Reconnecter le compte').click({ trial: true });
});
