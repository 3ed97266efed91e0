/*
 * Covers the services on offer: finding and ordering one, asking a partner to call back, and
 * reaching one through a link. Two of the journeys have a second half, in which the sandbox
 * changes the partners of the same company and the user signs in again to meet the new offer. The
 * helpers at the top take the page as an argument, so all three journeys share them.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './journey';
import { signIn, signInAgain, signInFromLanding } from './signIn';

const EMAIL = 'thomas@mail.example';
const CORPORATE = 'corporate-thomas';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/**
 * Without `exact`, the title may be just a part of the button's name, and its case doesn't matter.
 */
const card = (page: Page, title: string) => page.getByRole('button', { name: title });
const openTab = (page: Page) => button(page, 'Services').click();

journey('a payment terminal, found among all services', {}, async ({ page, open, sandbox }) => {
  const lit = page.getByRole('tab', { selected: true });
  const more = page.getByRole('dialog', { name: 'Terminal de paiement' });
  // Tells whether the top of a card lies in the upper 500 of the screen's 667 pixels. A card that
  // isn't visible has no box and counts as out of view.
  const isInView = async (name: string) => {
    const box = await card(page, name).boundingBox();
    return box !== null && box.y > 0 && box.y < 500;
  };
  await open();
  await signIn(page, EMAIL);
  await openTab(page);
  await page.getByRole('tab', { name: 'Assurances' }).click();
  // Waits for the scroll that the tab starts. A heading not found counts as 999, which is never
  // below 250, so the wait goes on.
  await page.waitForFunction(() => {
    const heading = [...document.querySelectorAll('[role=heading]')].find(
      (one) => one.textContent === 'ASSURANCES',
    );
    return (heading?.getBoundingClientRect().y ?? 999) < 250;
  });
  assert.equal(await lit.textContent(), 'Assurances');
  // The wheel acts on what lies under the mouse, so the mouse has to be over the list first.
  await card(page, 'MUTUELLE SANTÉ').hover();
  await page.mouse.wheel(0, -5000);
  await page.getByRole('tab', { name: 'Financement et paiement', selected: true }).waitFor();

  await card(page, 'TERMINAL DE PAIEMENT').click();
  await button(page, 'En savoir plus').click();
  await more.getByText('Descriptif de l').scrollIntoViewIfNeeded();
  await more.getByText('Le terminal tient une journée').hover();
  await page.mouse.wheel(0, 5000);
  // A trial click checks that the text can be reached and isn't covered, without pressing it.
  await more.getByText('puis 1,75% par paiement').click({ trial: true });
  await button(page, 'Commander').last().click();
  await page.frameLocator('iframe').getByRole('heading', { name: 'Terminal de paiement' }).waitFor();
  // The details must be gone once the partner's page has opened, or closing that page would lead
  // back to them.
  await more.waitFor({ state: 'detached' });
  await button(page, 'Fermer').last().click();
  await button(page, 'Découvrir l’offre').waitFor();
  await button(page, 'Retour').last().click();
  await card(page, 'TERMINAL DE PAIEMENT').click({ trial: true });
  assert.equal(await isInView('TERMINAL DE PAIEMENT'), true);

  // A partner without a page.
  await sandbox.act('set-partners', { corporateId: CORPORATE, addresses: 'without addresses' });
  await signInAgain(page, EMAIL);
  await openTab(page);
  await card(page, 'TERMINAL DE PAIEMENT').click();
  await button(page, 'Découvrir l’offre').click();
  await button(page, 'En savoir plus').click();
  await more.getByRole('button', { name: 'Commander' }).first().click();
  await more.getByText('À propos de Terminal de paiement').click({ trial: true });
  // Without an address, the order button leaves the user in the details and opens no frame.
  assert.equal(await page.locator('iframe').count(), 0);
});

journey('the accounting partner is asked to call back, once', {}, async ({ page, open, sandbox }) => {
  const form = page.getByRole('dialog', { name: 'Une dernière étape !' });
  const details = page.getByRole('dialog', { name: 'Comptable en ligne' });
  const send = form.getByRole('button', { name: 'Je souhaite être recontacté' });
  const email = form.getByLabel('Adresse e-mail');
  const answerNo = async () => {
    // `all` doesn't wait: it takes the radio buttons present at that moment, one "Non" for each
    // question.
    for (const question of await form.getByRole('radio', { name: 'Non' }).all()) await question.click();
  };
  await open();
  await signIn(page, EMAIL);
  await openTab(page);
  await card(page, 'COMPTABLE EN LIGNE').click();
  await button(page, 'En savoir plus').click();
  await details.getByRole('button', { name: 'Être recontacté' }).click();

  await answerNo();
  await email.fill('thomas@');
  // Moving the focus away ends the input in the address field, and the message about its format is
  // expected then.
  await form.getByLabel('Prénom').focus();
  await form.getByText("L'adresse e-mail saisie n'est pas au bon format").waitFor();
  assert.equal(await send.isDisabled(), true);
  await email.fill('bureau@mail.example');
  // Arranged only now, with a valid address in place, so that the failure meets the sending
  // itself.
  await sandbox.fail({ path: '*/ccpm/contact', status: 500, once: true });
  await send.click();
  await page.getByText("Votre message ne s'est pas envoyé").waitFor();
  await form.waitFor({ state: 'detached' });
  assert.equal((await sandbox.state('contactRequests')).length, 0);

  await details.getByRole('button', { name: 'Être recontacté' }).click();
  // The address typed before the failure is gone and the user's own is back. Reading it also waits
  // for the form, which `answerNo` wouldn't do.
  assert.equal(await email.inputValue(), EMAIL);
  await answerNo();
  // Both presses of the double click must lead to one request; the list compared below has a
  // single entry.
  await send.dblclick();
  await page.getByText('Message Envoyé !').waitFor();
  await form.waitFor({ state: 'detached' });
  await details.getByRole('button', { name: 'Être recontacté' }).click({ trial: true });
  const requests = await sandbox.state('contactRequests');
  assert.deepEqual(
    requests.map(({ isMicro, accountant }: Record<string, boolean>) => [isMicro, accountant]),
    [[false, false]],
  );
});

journey('a link to a service waits for the sign-in', {}, async ({ page, open, sandbox }) => {
  // Opened before anyone has signed in: the address has to survive the sign-in and then show the
  // service.
  await open('#/services/mutuelle-simplis');
  await signInFromLanding(page, EMAIL);
  await button(page, 'Demander un devis').waitFor();
  await button(page, 'Retour').last().click();
  await card(page, 'TERMINAL DE PAIEMENT').waitFor();

  // The same with an offer that lacks the service.
  await sandbox.act('set-partners', { corporateId: CORPORATE, services: 'one' });
  await signInAgain(page, EMAIL);
  await openTab(page);
  await card(page, 'TERMINAL DE PAIEMENT').waitFor();
  // `count` doesn't wait, so the card above is awaited first. Otherwise a page still loading would
  // also give 0.
  assert.equal(await button(page, 'Demander un devis').count(), 0);
});
