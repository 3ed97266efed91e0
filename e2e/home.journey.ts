/*
 * Follows the home screen from sign-in onwards: the balance, the feed of events, cards that
 * propose a beginning, and push notifications that open a screen. The sandbox prepares the user's
 * state, holds replies back and plays the part of the push service, while the browser shows what
 * the application makes of it. Where something must not appear, the journeys first wait for a sign
 * that the screen is ready, or leave it half a second, since a count of zero on an unfinished page
 * would prove nothing.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './journey';
import { fillSignIn, signIn, signInAgain, signInFromLanding } from './signIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

journey('a look at the day', {}, async ({ page, open, sandbox }) => {
  // Holding back this account's reply gives time to look at the page without the amount. What lies
  // below has to stay at the same height when the amount arrives.
  await sandbox.fail({ path: '/bank/accounts/account-10000004', held: true });
  await open();
  await signIn(page, 'thomas@mail.example');
  await page.getByText('Solde du compte').waitFor();
  assert.equal(await page.getByText('+9 875').count(), 0);
  const { y: tourTop } = (await page.getByText('VOUS POUVEZ DÈS MAINTENANT').boundingBox())!;
  await sandbox.letGo();
  await page.getByText('+9 875').waitFor();
  assert.equal((await page.getByText('VOUS POUVEZ DÈS MAINTENANT').boundingBox())?.y, tourTop);

  // The wheel acts on what lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(180, 400);
  const last = page.getByText('Votre profil est créé.');
  // The feed loads further pages as it is scrolled, so the oldest entry isn't in the page until
  // the end is near.
  while ((await last.count()) === 0) {
    await page.mouse.wheel(0, 700);
    await page.waitForTimeout(50);
  }
  await page.mouse.wheel(0, 5000);
  const seeds: { title: string; publishedAt: string }[] = await sandbox.state('notifications');
  const lastYear = new Date();
  lastYear.setFullYear(lastYear.getFullYear() - 1);
  // Entries older than a year and the one titled "Nouveau livret" must not be shown, so they are
  // left out of the expected number.
  const expected = seeds.filter(
    ({ title, publishedAt }) => title !== 'Nouveau livret' && publishedAt > lastYear.toISOString(),
  );
  const cards = page
    .getByRole('button')
    .filter({ hasText: /COMPTE|CARTE (ACTIVÉE|BANCAIRE)|PROFIL CRÉÉ|INFORMATIONS VÉRIFIÉES/ });
  assert.equal(await cards.count(), expected.length);
  assert.equal(await page.getByText('Nouveau livret').count(), 0);
  // The first page comes with the sign-in and with the look at the tab.
  const loads = (await sandbox.requests()).filter(({ path }) => path === '/tools/in-app-notifications');
  assert.equal(loads.length, 4);

  const { y: tabsTop } = (await page.getByRole('tablist').boundingBox())!;
  const readEnd = async () => {
    const { y, height } = (await last.boundingBox())!;
    return y + height;
  };
  // Once the list has come to rest.
  while ((await readEnd()) >= tabsTop) await page.waitForTimeout(50);
  await cards.filter({ hasText: 'Virement reçu' }).last().click();
  await page.getByText('COMPTE PROFESSIONNEL', { exact: true }).waitFor();
});

journey('cards that propose a beginning', {}, async ({ page, open, sandbox }) => {
  const email = 'nora@mail.example';
  const corporateId = 'corporate-nora';
  // These changes come before the application opens, so that its first look at the user already
  // finds them.
  await sandbox.act('set-offer', { corporateId, offerId: 'offer-basic' });
  await sandbox.act('set-step', { corporateId, step: 'card', status: 'done' });
  await sandbox.act('set-next-action', { corporateId, nextAction: 'activate_card' });
  await open();
  await signIn(page, email);

  const proposal = page.getByText('Créer un devis ou une facture');
  const cross = button(page, 'Fermer').first();
  await proposal.waitFor();
  // "Annuler" has to keep the card. Only "Supprimer" removes it, and the removal has to outlast a
  // new sign-in.
  await cross.click();
  await button(page, 'Annuler').click();
  await proposal.waitFor();
  await cross.click();
  await button(page, 'Supprimer').click();
  await proposal.waitFor({ state: 'detached' });
  await signInAgain(page, email);
  // Waiting for another card first shows that the proposals have loaded, so the count of zero
  // below means something.
  await page.getByText('Tenir votre comptabilité').waitFor();
  assert.equal(await proposal.count(), 0);

  await page.getByText('Tenir votre comptabilité').click();
  await button(page, 'Ajouter un compte externe').click();
  await page.getByText('Un compte pour votre comptabilité').waitFor({ state: 'detached' });
  // The way out may bear either name; the last match is taken because the screen on top comes
  // later in the page.
  await button(page, /^(Fermer|Retour)$/)
    .last()
    .click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // No account was added, so the card still has to be there.
  await page.getByText('Tenir votre comptabilité').click({ trial: true });
});

journey('a push notification that waits for the sign-in', {}, async ({ page, open, sandbox }) => {
  const email = 'camille@mail.example';
  const ceilings = page.getByRole('heading', { name: 'Plafonds' });
  // Leaves the ceilings and makes sure that the account lies open beneath, with no second copy of
  // the screen in between.
  const goBack = async () => {
    await button(page, 'Retour').first().click();
    await page.getByText('COMPTE PROFESSIONNEL', { exact: true }).click({ trial: true });
    assert.equal(await ceilings.count(), 0);
  };
  await page.clock.install();
  await open();
  await button(page, 'Se connecter').waitFor();
  // The phone registers for notifications before anyone has signed in, and its token is needed to
  // address it.
  while ((await sandbox.state('pushPhones')).length === 0) await page.waitForTimeout(50);
  const [{ token }] = await sandbox.state('pushPhones');
  // Opened while signed out, the notification must not show its screen yet, but has to be
  // remembered until the sign-in.
  await sandbox.act('open-push', { token, push: 'cardLimit' });
  await page.waitForTimeout(500);
  assert.equal(await ceilings.count(), 0);
  await signInFromLanding(page, email);
  await ceilings.waitFor();
  await goBack();

  // Here the notification starts the application, which the reload imitates. It leads to the
  // ceilings once, and the next sign-in, after the idle limit, has to end at home.
  await sandbox.act('launch-by-push', { token, push: 'cardLimit' });
  await page.reload();
  await fillSignIn(page, email);
  await ceilings.waitFor();
  await goBack();
  // Five minutes without a touch sign the user out.
  await page.clock.fastForward(300_000);
  await button(page, 'Connexion').waitFor();
  await fillSignIn(page, email);
  await page.getByText('+8 420').waitFor();
  await page.waitForTimeout(500);
  assert.equal(await ceilings.count(), 0);
});

journey('a push notification of an operation to approve', {}, async ({ page, open, sandbox }) => {
  const email = 'sacha@mail.example';
  const userId = 'user-sacha';
  const approval = page.getByRole('heading', { name: 'Un virement attend votre confirmation' });
  await open();
  await signInFromLanding(page, email);
  await button(page, 'Sécuriser mon compte').waitFor();
  await sandbox.act('make-main-phone', { userId });
  // The new sign-in lets the application learn that this is now the main phone.
  await signInAgain(page, email);
  await page.getByText('+5 600').waitFor();

  // The phone looks for operations every ten seconds.
  await sandbox.fail({ path: '/vendors/sca/messages', held: true });
  await sandbox.act('ask-approval', { userId, operation: 'paymentRequest' });
  const [{ token }] = await sandbox.state('pushPhones');
  // With the messages held back, the notification arrives before the operation it speaks of. The
  // approval has to open as soon as the reply comes, with no further tap.
  await sandbox.act('open-push', { token, push: 'operation to approve' });
  await page.waitForTimeout(500);
  assert.equal(await approval.count(), 0);
  await sandbox.letGo();
  await approval.waitFor();
  await button(page, 'Fermer').click();
  // Closing the approval doesn't settle it: the page keeps a reminder.
  await page.getByText('Il semblerait que vous ayez initié un virement').waitFor();
});
