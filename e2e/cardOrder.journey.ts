/*
 * Takes a customer in a browser through the ordering of a card: with a new account, with another
 * offer, as a replacement, and while the identity step is under review. Each journey sets the
 * sandbox's state first, then opens the page and signs in, so that the first load already finds
 * that state. Failures are armed right before the press that meets them. Results are read from the
 * screen and, for offers, addresses and the number of orders, from the sandbox itself. The
 * journeys that need a PIN share the helpers at the top, which leave the page on the recap.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './journey';
import { pressAfterSwipe } from './pressAfterSwipe';
import { signIn, signInFromLanding } from './signIn';
import { findPlace, tapAgain } from './tapAgain';

/**
 * The exact match matters for short names: without it, "Carte" would also find "Commander une
 * nouvelle carte", and a click on two matches throws.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const press = (page: Page, name: string) => button(page, name).click();
const terms = (page: Page) => page.getByRole('checkbox');

/** An alert above it has a cross of its own. */
const closeModal = (page: Page) =>
  page.getByRole('dialog').getByRole('button', { name: 'Fermer', exact: true }).click();

/**
 * The digits go to whatever holds the focus, so the field is clicked first. Where several such
 * fields are in the document, the last one is taken.
 */
async function submitPin(page: Page, pin: string): Promise<void> {
  await page.getByTestId('cardCode').last().click();
  await page.keyboard.type(pin);
  await press(page, 'Suivant');
}

/** From the choice of the PIN to the recap. */
async function choosePin(page: Page): Promise<void> {
  // Choice and confirmation use the same field and the same button. Only their titles tell them
  // apart, so each is awaited before the PIN is typed.
  await page.getByText('Choisissez votre code').waitFor();
  await submitPin(page, '2580');
  await page.getByText('Confirmez votre code').waitFor();
  await submitPin(page, '2580');
  await button(page, 'Commander ma carte').waitFor();
}

journey('my account, and the card to my door', {}, async ({ page, open, sandbox, consoleErrors }) => {
  await sandbox.act('set-step', { corporateId: 'corporate-nora', step: 'card', status: 'todo' });
  await open();
  await signInFromLanding(page, 'nora@mail.example');
  await press(page, 'Commander ma carte');
  await press(page, 'Continuer');
  await page.getByRole('button', { name: 'ZELTO BLANCHE' }).click();

  await page.getByLabel('Adresse', { exact: true }).fill('14 rue des Pivoines');
  // Four digits are one too few: "4400" brings the message and keeps "Suivant" disabled, "44000"
  // lets the form go on. The message is awaited first because isDisabled() reads the button once,
  // without retrying.
  await page.getByLabel('Code postal').fill('4400');
  await page.getByLabel('Ville').fill('Nantes');
  await page.getByText('Votre code postal est incorrect').waitFor();
  assert.equal(await button(page, 'Suivant').isDisabled(), true);
  await page.getByLabel('Code postal').fill('44000');
  await press(page, 'Suivant');

  // "1234" is refused as too easy and "2580" leads on to the confirmation. "2581" differs in its
  // last digit, and after that message a single "2580" is enough, since the confirmation stays
  // open.
  await submitPin(page, '1234');
  await page.getByText('se devinent facilement.').waitFor();
  await submitPin(page, '2580');
  await page.getByText('Confirmez votre code').waitFor();
  await submitPin(page, '2581');
  await page.getByText('identiques.').waitFor();
  await submitPin(page, '2580');

  // Counting starts at zero, so this is the second "Modifier", the one for the address. The PIN
  // has to be chosen again after it.
  await button(page, 'Modifier').nth(1).click();
  await page.getByLabel('Ville').fill('Rezé');
  await press(page, 'Suivant');
  await choosePin(page);
  await press(page, 'Commander ma carte');
  await page.getByText('Acceptez les conditions générales pour continuer').waitFor();
  // The wait for the popup begins before the click, or the event could pass unseen.
  const document = page.waitForEvent('popup');
  await page.getByRole('link', { name: 'conditions générales du compte et de la carte' }).click();
  await (await document).close();
  // Reading the conditions must not accept them.
  assert.equal(await terms(page).isChecked(), false);
  // Playwright aims at the middle by default; this position keeps the click near the top left
  // corner of the box.
  await terms(page).click({ position: { x: 15, y: 12 } });
  // Only the first POST is refused. The customer then starts over from the home page: the changed
  // address is still there, while PIN and conditions are asked for again.
  await sandbox.fail({ method: 'POST', path: '/bank/accounts', status: 400, once: true });
  await press(page, 'Commander ma carte');
  await page.getByText('L’identification n’a pas pu être effectuée').waitFor();
  await press(page, "C'est noté !");

  await page.getByText('Ouvrir un compte pro', { exact: true }).click();
  await press(page, 'Continuer');
  await page.getByText('Où envoyer votre carte ?').waitFor();
  assert.equal(await page.getByLabel('Ville').inputValue(), 'Rezé');
  await press(page, 'Suivant');
  await choosePin(page);
  await terms(page).click({ position: { x: 15, y: 12 } });
  await press(page, 'Commander ma carte');
  await page.getByText('Félicitations !').waitFor();
  await press(page, 'Suivant');
  // The IBAN is shown in groups: "FR" and two digits, five groups of four, then one of three, so 4
  // + 20 + 3 = 27 characters.
  await page.getByText(/^FR\d\d(\s\w{4}){5}\s\w{3}$/).waitFor();
  await press(page, 'Suivant');
  await page.getByText('44000 Rezé').waitFor();
  await press(page, 'Accéder à mon compte');

  const { 'corporate-nora': company } = await sandbox.state('companies');
  assert.equal(company.record.subscriptions.at(-1).offerId, 'offer-basic');
  assert.equal(company.record.deliveryAddress.city, 'Rezé');
  await page.getByText('Votre carte est en route').click();
  await page.getByText('Vérifions votre carte').waitFor();

  // The PIN may be left neither in the browser's storage, nor in the address, nor in a console
  // error. This comes last, when every step that handles it is over.
  const stored = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
  for (const trace of [stored, page.url(), ...consoleErrors]) assert.ok(!trace.includes('2580'));
});

journey('the offer in front is the one that is taken', {}, async ({ page, open, sandbox }) => {
  await sandbox.act('set-step', { corporateId: 'corporate-nora', step: 'card', status: 'todo' });
  await open();
  await signInFromLanding(page, 'nora@mail.example');
  await press(page, 'Plus tard');
  await page.getByText('Ouvrir un compte pro', { exact: true }).click();
  await page.getByText('9.9€').waitFor();

  // A swipe doesn't wait until touches have rested.
  const place = await findPlace(button(page, 'Choisir cette offre'));
  // Started before the swipe and awaited after it, so it is already under way while the mouse
  // moves.
  const isPressed = pressAfterSwipe(page, place);
  await page.mouse.move(300, 220);
  await page.mouse.down();
  // The drag goes 240 pixels to the left in 8 moves of 30, which brings the offer at 24.9€ in
  // place of the one at 9.9€.
  await page.mouse.move(60, 220, { steps: 8 });
  await page.mouse.up();
  await isPressed;
  await page.getByText('24.9€').waitFor();
  assert.equal(await page.getByRole('dialog').count(), 0);
  await press(page, 'Choisir cette offre');

  assert.equal(await button(page, 'Confirmer').isDisabled(), true);
  await terms(page).click({ position: { x: 15, y: 12 } });
  await sandbox.fail({ method: 'PATCH', path: '*/offers', status: 500, once: true });
  await press(page, 'Confirmer');
  await page.getByRole('alert').waitFor();
  // Without "once" this failure lasts until stopFailing, so the services still can't be loaded
  // when their tab is opened further down.
  await sandbox.fail({ method: 'GET', path: '/corporate/corporates/*/offers', status: 500 });
  const countOrders = async () =>
    (await sandbox.requests()).filter(({ method, path }) => method === 'PATCH' && path.endsWith('/offers'))
      .length;
  // Counted after the refused attempt, so the check below holds whether or not the sandbox lists
  // that one: the repeated taps may add exactly one order.
  const refused = await countOrders();
  // Beneath waits "Continuer", in the same place.
  await sandbox.fail({ path: '*/lifecycle', delay: 1000, once: true });
  await tapAgain(page, await findPlace(button(page, 'Confirmer')));
  await page.getByText('Ma carte Zelto').waitFor();
  assert.equal(await countOrders(), refused + 1);
  await closeModal(page);
  await button(page, 'Accueil').click();

  // What the new offer includes couldn't be loaded.
  await button(page, 'Services').click();
  await page.getByText('Oups, il y a comme un couac').waitFor();
  await sandbox.stopFailing();
  await button(page, 'Réessayer').click();
  await page.getByRole('button', { name: 'TERMINAL DE PAIEMENT' }).waitFor();
  const { 'corporate-nora': company } = await sandbox.state('companies');
  assert.equal(company.record.subscriptions.at(-1).offerId, 'offer-extended');
});

journey('a new card, ordered once', {}, async ({ page, open, sandbox }) => {
  const account = '/bank/accounts/account-10000001';
  const countOrders = async () =>
    (await sandbox.requests()).filter(({ method, path }) => method === 'PATCH' && path === account).length;
  await sandbox.act('set-card', { id: 'card-account-10000001-4021', status: 'CAN' });
  await open();
  await signIn(page);
  await press(page, 'Comptes');
  await press(page, 'Carte');
  await press(page, 'Commander une nouvelle carte');
  await page.getByLabel('Adresse', { exact: true }).fill('9 quai des Essais');
  await closeModal(page);
  // The closed form has to be gone before the next one opens, or the address could be read from
  // the old one.
  await page.getByText('Où envoyer votre carte ?').waitFor({ state: 'detached' });
  await press(page, 'Commander une nouvelle carte');
  assert.equal(await page.getByLabel('Adresse', { exact: true }).inputValue(), '9 quai des Essais');
  await page.getByLabel('Code postal').fill('29000');
  await page.getByLabel('Ville').fill('Quimper');
  await press(page, 'Suivant');
  await choosePin(page);

  // The sandbox carries the order out, but its answer is held until letGo and then lost, so the
  // page can't tell from it that the card is ordered.
  await sandbox.fail({ method: 'PATCH', path: account, carriedOut: true, lost: true, held: true });
  await press(page, 'Commander ma carte');
  // The order must have reached the sandbox before the customer goes back, so its list of requests
  // is asked every 50 ms.
  while ((await countOrders()) === 0) await page.waitForTimeout(50);
  await sandbox.fail({ method: 'GET', path: '/bank/accounts', status: 500, once: true });
  await press(page, 'Retour');
  // A trial click checks that the address could be clicked, with nothing lying over it, but
  // doesn't press.
  await page.getByText('9 quai des Essais').click({ trial: true });
  await sandbox.letGo();
  await page.getByText('Oups, une erreur technique est survenue').waitFor();
  await closeModal(page);

  await press(page, 'Commander une nouvelle carte');
  await press(page, 'Suivant');
  await choosePin(page);
  await tapAgain(page, await findPlace(button(page, 'Commander ma carte')));
  await page.getByText('Votre carte était déjà commandée').waitFor();
  // The apostrophe is the curly one here and the straight one in "C'est noté !" elsewhere. The
  // exact match needs the one on the button.
  await press(page, 'C’est noté !');
  await page.getByText('Votre nouvelle carte est commandée').waitFor();
  // Still the first order alone: the second attempt finds the card already ordered and sends no
  // PATCH of its own.
  assert.equal(await countOrders(), 1);
});

journey('a card ordered while the file is under review', {}, async ({ page, open, sandbox }) => {
  await sandbox.act('set-step', { corporateId: 'corporate-rose', step: 'identity', status: 'under_review' });
  await open();
  await signIn(page, 'rose@mail.example');
  await page.getByText('Ouvrir un compte pro', { exact: true }).click();
  await press(page, "Plus d'informations");
  await page.getByLabel('Adresse', { exact: true }).fill('6 rue de l’Objectif');
  await page.getByLabel('Code postal').fill('33000');
  await page.getByLabel('Ville').fill('Bordeaux');
  await press(page, 'Suivant');
  await choosePin(page);
  await terms(page).click({ position: { x: 15, y: 12 } });
  await press(page, 'Commander ma carte');
  await page.getByText('Votre compte est en cours de vérification').waitFor();
  // count() doesn't wait, so it is read only once the message about the verification is there.
  assert.equal(await page.getByText('Félicitations !').count(), 0);
  await press(page, "C'est noté !");
});
