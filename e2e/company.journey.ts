/*
 * Has a new user pick a company and, in the "keldra" edition, answer first whether they are a
 * customer of a regional bank. The journeys type into the searches, go through refusals and second
 * thoughts, and compare the choice with the company's record in the sandbox. Two of them sign in
 * again at the end, to come back to an account whose choices are already made.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './journey';
import { signInAgain, signInFromLanding } from './signIn';

const EMAIL = 'paul@mail.example';

/**
 * Names aren't matched exactly here, so part of a button's text is enough.
 */
const buttonsOf = (page: Page) => (name: string | RegExp) => page.getByRole('button', { name });
const searchOf = (page: Page) => page.getByPlaceholder('Nom d’entreprise ou SIREN...');

async function chooseCompany(page: Page) {
  const button = buttonsOf(page);
  await button('Oui').click();
  // Searches by number, where the first journey searches by name; both lead to the same company.
  await searchOf(page).fill('000000133');
  await button(/Céramiques Noël/).click();
  await button('Valider votre entreprise').click();
  await button('Continuer').click();
  await page.getByRole('heading', { name: 'Choix de l’offre' }).waitFor();
}

journey('a new user finds their company', {}, async ({ page, open, sandbox }) => {
  const button = buttonsOf(page);
  const search = searchOf(page);
  await open();
  await signInFromLanding(page, EMAIL);
  await button('Oui').click();

  await search.fill('Amis du test');
  await button(/Association des Amis du Test/).click();
  await page.getByText('Service bientôt disponible').waitFor();
  await button("C'est noté !").click();
  // A company that can't be served yet is dropped along with the search, so the next one starts
  // from an empty field.
  assert.equal(await search.inputValue(), '');
  await search.fill('Noël');
  await button(/Céramiques Noël/).click();

  // The first attempt to save fails; the company stays chosen, and the same button sends it again.
  await sandbox.fail({ method: 'PATCH', path: '/corporate/*', status: 500, once: true });
  await button('Valider votre entreprise').click();
  await page.getByText("Les informations n'ont pas pu être modifiées").waitFor();
  await button('Valider votre entreprise').click();
  await page.getByText('Votre entreprise est validée').waitFor();
  // Once the company is validated there is no way back to the search.
  assert.equal(await button('Retour').count(), 0);
  await button('Continuer').click();
  await page.getByRole('heading', { name: 'Choix de l’offre' }).waitFor();
  const { 'corporate-paul': company } = await sandbox.state('companies');
  assert.equal(company.record.information.name, 'Céramiques Noël');

  await signInAgain(page, EMAIL);
});

journey('a customer of the group chooses a regional bank', { edition: 'keldra' }, async (tools) => {
  const { page, open, sandbox } = tools;
  const button = buttonsOf(page);
  const search = page.getByPlaceholder('Nom de la banque ou département...');
  const pen = page.getByRole('dialog').getByRole('button', { name: 'Modifier' });
  await open();
  await signInFromLanding(page, EMAIL);
  await page.getByText('Êtes-vous client du Keldra ?').waitFor();
  await sandbox.fail({ path: '/general/sub-banks', status: 500, once: true });
  await button('Oui').click();
  await button('Réessayer').click();

  await search.fill('2A');
  await button(/Keldra Corse/).click();
  // The pen gives up the chosen bank and closes its dialog, but keeps the search: "2A" is still
  // there to choose from.
  await pen.click();
  await pen.waitFor({ state: 'detached' });
  assert.equal(await search.inputValue(), '2A');
  await button(/Keldra Corse/).click();
  await button('Continuer').click();
  await chooseCompany(page);
  const { 'corporate-paul': company } = await sandbox.state('companies');
  // The bank was chosen before the company, and has to be kept through the company's validation.
  assert.equal(company.record.subBankId, 'corse');
});

journey('others are asked for a regional bank only once', { edition: 'keldra' }, async ({ page, open }) => {
  const button = buttonsOf(page);
  await open();
  await signInFromLanding(page, EMAIL);
  await page.getByText('Êtes-vous client du Keldra ?').waitFor();
  await button('Non').click();
  await chooseCompany(page);
  // The question was answered with "Non" before, and that answer has to last beyond the session.
  await signInAgain(page, EMAIL);
});
