/*
 * Three journeys drive the application through a browser, from an unopened account to the card,
 * through a refused identity check, and through the check of the declaration service. Each signs
 * in a person of its own, whose company the sandbox keeps. Failures are armed in the sandbox just
 * before the press that should meet them, and with "once" the next attempt gets through.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { closePage } from './closePage';
import { journey } from './journey';
import { pressInFrame } from './pressInFrame';
import { signIn } from './signIn';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

journey('from nothing to the card', {}, async ({ page, open, sandbox }) => {
  const press = (name: string) => button(page, name).click();
  await open();
  await signIn(page, 'agathe@mail.example');
  await page.getByText('Ouvrir un compte pro', { exact: true }).waitFor();
  // Has to be armed before the press below, which asks for the lifecycle; Réessayer then asks
  // again and succeeds.
  await sandbox.fail({ path: '*/lifecycle', status: 500, once: true });
  await page.getByText('Ouvrir un compte pro', { exact: true }).click();
  await press('Réessayer');

  // The register has named one owner, and knows no date.
  await press('Continuer');
  await press('Non');
  await page.getByText('Année inconnue').waitFor();
  await press('Ajouter un actionnaire');
  await page.getByLabel('Prénom').fill('Cl4ire');
  await page.getByLabel('Nom', { exact: true }).fill('Rolland');
  await page.getByText('Les chiffres et caractères spéciaux ne sont pas acceptés').waitFor();
  // With the year filled in, the digit in the first name is the only thing left that can keep
  // Valider disabled.
  await page.getByLabel('Année de naissance').fill('1979');
  assert.equal(await button(page, 'Valider').isDisabled(), true);
  await page.getByLabel('Prénom').fill('Claire');
  await press('Valider');
  await page.getByText('Claire Rolland').waitFor();
  // The failed save must leave the list of owners on the screen, so that a second Valider can send
  // it again without anything being typed anew.
  await sandbox.fail({ method: 'PATCH', path: '*/corporate-agathe', status: 500, once: true });
  await press('Valider');
  await page.getByText("Les informations n'ont pas pu être modifiées").waitFor();
  assert.equal(await page.getByText('Bruno Rolland').isVisible(), true);
  await press('Valider');
  await page.getByText('Vérifiée').waitFor();
  const { 'corporate-agathe': company } = await sandbox.state('companies');
  // The comparison is strict: Bruno, whose year is unknown, must have no birthdate at all, and
  // Claire's is the bare year as a text.
  assert.deepEqual(company.record.beneficialOwners, [
    { firstName: 'Bruno', lastName: 'Rolland' },
    { firstName: 'Claire', lastName: 'Rolland', birthdate: '1979' },
  ]);

  await press('Continuer');
  await press('Commencer');
  await page.frameLocator('iframe').getByLabel('Votre réponse').fill('Des meubles');
  // The frame reports its end twice while the first submission fails. One press on Réessayer must
  // still lead to the confirmation.
  await sandbox.fail({ method: 'POST', path: '*/activity/submitted', status: 500, once: true });
  await pressInFrame(page, 'Envoyer, signalé deux fois');
  await press('Réessayer');
  await page.getByText('Vos réponses sont bien envoyées').waitFor();
  await press('Continuer');

  // Counting starts at 0, so this waits for a second verified step beside the one of the owners.
  await page.getByText('Vérifiée').nth(1).waitFor();
  await press('Continuer');
  const unitedStates = page.getByRole('checkbox', { name: 'États-Unis' });
  // The same box is pressed twice: ticked, it rules out an account and disables Suivant; unticked,
  // it must give the way back.
  await unitedStates.click();
  await page.getByText('Ouverture de compte impossible').waitFor();
  assert.equal(await button(page, 'Suivant').isDisabled(), true);
  await unitedStates.click();
  await press('Suivant');
  await page.getByLabel('Pays de naissance').fill('fr');
  await press('France');
  // Typing the postcode only brings suggestions; the commune is chosen by pressing one.
  await page.getByLabel('Commune de naissance').fill('38999');
  await press('Saint-Exemple 38999');
  await press('Valider');

  // Closed too early, the page leads back to where it began.
  await press('Suivant');
  await page.frameLocator('iframe').getByRole('heading', { name: 'Vérification d’identité' }).waitFor();
  await closePage(page);
  await press('Suivant');
  await pressInFrame(page, 'En cours de vérification');
  await page.getByText('En cours de vérification (en 48h ouvrées)').waitFor();
  await press("Plus d'informations");
  await page.getByText('Où envoyer votre carte ?').waitFor();
});

journey('an identity check that ends with a refusal', {}, async ({ page, open, sandbox }) => {
  const press = (name: string) => button(page, name).click();
  await open();
  await signIn(page, 'rose@mail.example');
  await press('Comptes');
  await press('Poursuivre');
  await press('Continuer');
  await sandbox.fail({ path: '*/identification-session', status: 500, once: true });
  await press('Suivant');
  await page.getByRole('alert').waitFor();
  // No retry button here: the press that failed is simply repeated.
  await press('Suivant');
  // Armed only once the check is open, so that the single failure falls on the reading that
  // follows the refusal.
  await sandbox.fail({ path: '/corporate/corporates/corporate-rose', status: 500, once: true });
  await pressInFrame(page, 'Refusée');
  // What the check has found is read again, without another check.
  await press('Réessayer');

  // The title has a typographic apostrophe and the button a straight one; a locator finds neither
  // with the other sign.
  const message = page.getByRole('dialog', { name: 'L’identification n’a pas pu être effectuée' });
  await message.getByRole('button', { name: "C'est noté !" }).click();
  await message.waitFor({ state: 'detached' });
  await page.getByText('Échec, veuillez recommencer').waitFor();
});

journey('the identity check of the declaration service', {}, async ({ page, open, sandbox }) => {
  const press = (name: string) => button(page, name).click();
  // Set before the application opens, so that its first reading already finds the declaration in
  // progress.
  await sandbox.act('set-situation', { corporateId: 'corporate-thomas', tdae: 'in_progress' });
  await open();
  await signIn(page, 'thomas@mail.example');
  await page.getByText('Service de déclaration Urssaf').click();
  await press('Vérifier mon identité');
  // The first check ends with a request for more information, which must offer a new start; only
  // the second one verifies.
  await pressInFrame(page, 'Informations demandées');
  await press('Recommencer');
  await pressInFrame(page, 'Vérifiée');
  await button(page, 'Profiter du service').waitFor();
});
