/*
 * Lets one user follow another in the same browser page and checks that nothing of the former one
 * comes through. The first user is left at an awkward point, such as a closed approval, a failed
 * loading of accounts or an unanswered question, before the next one signs in or signs up. Three
 * journeys compare the sandbox's request log, so their watch starts once the former user is done
 * and is checked last. The other two go by what the screen offers.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { PASSWORD } from '../sandbox/personas';
import type { Sandbox } from '../sandbox/startSandbox';
import { journey } from './journey';
import { fillSignIn, signInFromLanding } from './signIn';

const COMPANY_QUESTION = 'Avez-vous déjà créé votre entreprise ?';

/**
 * The exact name keeps a short one from matching inside a longer one. Of several buttons with the
 * same name, the last in the document is pressed.
 */
const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last().click();

/** Élise has to approve her sign-in, and closes that. */
async function comeAndGo(page: Page): Promise<void> {
  await signInFromLanding(page, 'elise@mail.example');
  await page.getByText('Continuez sur votre appareil de confiance').waitFor();
  await press(page, 'Fermer');
}

/** Gives the function that tells whether anything was sent for this company since now. */
async function watchCompany(sandbox: Sandbox, corporateId: string) {
  // The log is marked by its length: with 12 requests now and 15 later, slice(12) leaves the three
  // sent in between. What the former user sent before this call is not held against the next one.
  const count = (await sandbox.requests()).length;
  return async () => {
    const later = (await sandbox.requests()).slice(count).map(({ path }) => path);
    // Comparing with an empty list puts the offending paths themselves into the failure message.
    assert.deepEqual(
      later.filter((path) => path.includes(corporateId)),
      [],
    );
  };
}

journey(
  'after a closed approval the next user sees nothing of the former one',
  { edition: 'ombrel' },
  async (tools) => {
    const { page, open, sandbox } = tools;
    await open();
    await comeAndGo(page);
    // Has to come after Élise's visit, as her own sign-in may rightly ask for her company.
    const expectNothing = await watchCompany(sandbox, 'corporate-elise');
    await fillSignIn(page, 'axel@mail.example');
    await page.getByRole('textbox', { name: 'N° de téléphone' }).fill('0612345678');
    await press(page, 'Recevoir le code');
    // The number typed as 0612345678 is shown in international form, with +33 in place of the
    // leading 0.
    await page.getByText('+33 6 12 34 56 78').waitFor();
    const [{ text }] = await sandbox.state('messages');
    // The digits go to whatever has the focus, so the screen that asks for them must be up first.
    await page.keyboard.type(text.match(/\d{6}/)[0]);
    await page.getByText(COMPANY_QUESTION).waitFor();
    await expectNothing();
  },
);

journey(
  'after a sign-in that failed half-way the next user begins anew',
  {},
  async ({ page, open, sandbox }) => {
    await open();
    // Ordered before the sign-in that is to meet it, and for one time, so that the next user's
    // sign-in can go through.
    await sandbox.fail({ path: '/bank/accounts', status: 500, once: true });
    await signInFromLanding(page, 'thomas@mail.example');
    await page.getByText(/^Une erreur est apparue/).waitFor();
    const expectNothing = await watchCompany(sandbox, 'corporate-thomas');
    await fillSignIn(page, 'noe@mail.example');
    await page.getByText(COMPANY_QUESTION).waitFor();
    await press(page, 'Oui');
    await page.getByPlaceholder('Nom d’entreprise ou SIREN...').waitFor();
    await expectNothing();
  },
);

journey('a new account begins without anything of the user before', {}, async ({ page, open, sandbox }) => {
  await open();
  await comeAndGo(page);
  await press(page, 'Retour');
  const expectNothing = await watchCompany(sandbox, 'corporate-elise');
  await press(page, "S'inscrire");
  await page.getByRole('textbox', { name: 'Prénom', exact: true }).fill('Zoé');
  await page.getByRole('textbox', { name: 'Nom', exact: true }).fill('Itard');
  await press(page, 'Suivant');
  await page.getByRole('textbox', { name: 'E-mail', exact: true }).fill('zoe@mail.example');
  await press(page, 'Valider mon e-mail');
  await page.getByRole('textbox', { name: 'Mot de passe', exact: true }).fill(PASSWORD);
  // The position counts from the element's top left corner; without it Playwright would click the
  // centre.
  await page.getByRole('checkbox', { name: "J'accepte les CGU" }).click({ position: { x: 20, y: 10 } });
  await press(page, 'Confirmez vos informations');
  await page.getByText('Validez votre e-mail').waitFor();
  await expectNothing();
});

journey('one person’s finger opens nobody else’s account', {}, async ({ page, open, sandbox }) => {
  // A locator looks its button up anew at each use, so this one can be made before the page opens
  // and still serves after the reload.
  const finger = page.getByRole('button', { name: 'Connexion biométrique', exact: true });
  const signOut = async () => {
    await press(page, 'Paramètres');
    await press(page, 'Me déconnecter');
    await page.getByRole('button', { name: 'Connexion', exact: true }).waitFor();
  };
  await sandbox.act('set-biometrics', { answer: 'accepts' });
  await open();
  await signInFromLanding(page, 'camille@mail.example');
  await press(page, 'Oui');
  await signOut();
  await finger.waitFor();

  await fillSignIn(page, 'thomas@mail.example');
  await page.getByText('Souhaitez-vous utiliser l’empreinte digitale').waitFor();
  // He leaves without an answer.
  await page.reload();
  await page.getByRole('button', { name: 'Connexion', exact: true }).waitFor();
  await page.getByLabel('Votre mot de passe*').fill('Soleil');
  // Counting does not wait: were the sign-in form not up already, zero would prove nothing.
  assert.equal(await finger.count(), 0);

  await fillSignIn(page, 'camille@mail.example');
  // Camille is asked again, as her first consent did not outlast Thomas's sign-in.
  await press(page, 'Oui');
  await signOut();
  await finger.click();
  await page.getByRole('button', { name: 'Accueil' }).waitFor();
});

journey('the link behind a new password leads to nobody else’s account', {}, async (tools) => {
  const { page, open, sandbox } = tools;
  const followLink = () =>
    page.evaluate(() => {
      // A change of the hash alone does not load the page again, so what the broken sign-in left
      // in memory is still there.
      location.hash = '/confirmation-changement-mot-de-passe';
    });
  await open();
  await sandbox.fail({ path: '/bank/accounts', status: 500, once: true });
  await signInFromLanding(page, 'thomas@mail.example');
  await page.getByText(/^Une erreur est apparue/).waitFor();

  await press(page, 'Problème de connexion');
  await page.getByText('Mot de passe oublié ?').click();
  await page.getByRole('heading', { name: 'Réinitialisation' }).waitFor();
  await page.getByLabel('Mon adresse e-mail').fill('camille@mail.example');
  await press(page, 'Suivant');
  await page.getByText('Vérifiez vos e-mails').waitFor();
  await followLink();
  await press(page, 'Me connecter');
  await fillSignIn(page, 'camille@mail.example');
  await page.getByRole('button', { name: 'Accueil' }).waitFor();
});
