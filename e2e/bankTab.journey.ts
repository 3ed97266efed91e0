/*
 * Checks how the accounts tab behaves when a load fails and when cards are swiped quickly. A held
 * failure shows the waiting state before the alert; a lasting one shows the error page of the
 * savings account until the sandbox stops failing.
 */
import type { Page } from 'playwright-core';
import { journey } from './journey';
import { pressAfterSwipe } from './pressAfterSwipe';
import { signIn } from './signIn';
import { findPlace } from './tapAgain';
import { waitForCard } from './waitForCard';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

/**
 * Drags 210 pixels to the left at the height of the cards; the steps in between make it a movement
 * rather than a jump.
 */
async function swipe(page: Page): Promise<void> {
  await page.mouse.move(330, 100);
  await page.mouse.down();
  await page.mouse.move(120, 100, { steps: 4 });
  await page.mouse.up();
}

journey('two fast swipes, and what cannot be loaded', {}, async ({ page, open, sandbox }) => {
  await open();
  await signIn(page);
  await button(page, 'Comptes').click();
  await button(page, /Galerie Lumière/)
    .first()
    .waitFor();

  const entry = page.getByText('Télécharger les opérations du compte');
  const alert = page.getByText("Les informations n'ont pas pu être chargées");
  // Held back until letGo, so that the progress bar is surely there to be seen.
  await sandbox.fail({ path: '*/checks/forms-url', status: 500, held: true });
  await button(page, 'Autres').click();
  await button(page, /^Chèques/).click();
  await page.getByRole('progressbar').waitFor();
  await sandbox.letGo();
  await alert.waitFor();
  await entry.waitFor({ state: 'detached' });
  await button(page, 'Fermer').click();
  await alert.waitFor({ state: 'hidden' });

  await sandbox.fail({ path: '/bank/accounts/account-camille-epargne/transactions', status: 500 });
  // A press on the way would open the actions of an account that is no longer in front.
  const isPressed = pressAfterSwipe(page, await findPlace(button(page, 'Autres')));
  // The press was started above without waiting, so that it runs alongside both swipes; it is
  // awaited only after them.
  await swipe(page);
  await swipe(page);
  await isPressed;
  await page.getByRole('heading', { name: 'Oups' }).waitFor();
  await waitForCard(page, 'ÉPARGNE TRÉSORERIE');
  await button(page, 'Actualiser').click();
  // A trial click presses nothing: it waits until the button can be pressed again after the reload
  // that failed.
  await button(page, 'Actualiser').click({ trial: true });
  await sandbox.stopFailing();
  await button(page, 'Actualiser').click();
  await button(page, /Papeterie du Marché/)
    .first()
    .waitFor();
});
