/*
 * Follows one new user from the first form to the home tab, over several pages of one browser
 * context: the application, the sandbox's mailbox, the page opened by the link in it, and a
 * partner's form. Each stage needs what the one before has left, first the confirmed address, then
 * the verified number, then the company. The sandbox supplies what happens outside the
 * application, such as the code and the founding of the company.
 */
import assert from 'node:assert/strict';
import { PASSWORD } from '../sandbox/personas';
import { journey } from './journey';
import { fillSignIn, signInAgain } from './signIn';

/**
 * The plus sign matters: in a query a bare + can be read as a space, so the partner's address
 * below must carry it as %2B.
 */
const EMAIL = 'zoe+pro@mail.example';

journey('a new user signs up, proves address and phone number, and comes in', {}, async (tools) => {
  const { page, open, sandbox } = tools;
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const field = (name: string) => page.getByRole('textbox', { name, exact: true });
  await open();
  await button("S'inscrire").click();
  await field('Prénom').fill('Zoé');
  await field('Nom').fill('D’Itard');
  await button('Suivant').click();
  await field('E-mail').fill(EMAIL);
  await button('Valider mon e-mail').click();
  await field('Mot de passe').fill(PASSWORD);
  await page.getByRole('checkbox', { name: "J'accepte les CGU" }).click({ position: { x: 20, y: 10 } });
  await button('Confirmez vos informations').click();
  await page.getByText('Validez votre e-mail').waitFor();

  const mailbox = await page.context().newPage();
  await mailbox.goto(sandbox.url);
  // The wait starts along with the click. Begun afterwards, it could miss a page that has already
  // opened, and would then run into its timeout.
  const [application] = await Promise.all([
    page.context().waitForEvent('page'),
    mailbox.getByRole('link', { name: 'Confirmez votre adresse e-mail' }).click(),
  ]);
  await application.getByText('Votre compte a été créé avec succès !').waitFor();
  await Promise.all([application.close(), mailbox.close()]);
  // The page that waits learns of it by itself.
  await page.getByText('Votre compte a bien été créé avec succès').waitFor();
  await button('Me connecter').click();

  assert.equal(await field('Votre adresse e-mail*').inputValue(), EMAIL);
  await fillSignIn(page, EMAIL);
  await field('N° de téléphone').fill('0612345678');
  await button('Recevoir le code').click();
  await page.getByText('+33 6 12 34 56 78').waitFor();
  // Takes the first message of the list, which has to be the one with the code: without six digits
  // in a row match gives null and the step throws.
  const [{ text }] = await sandbox.state('messages');
  await page.keyboard.type(text.match(/\d{6}/)[0]);
  await page.getByText('Votre numéro de téléphone est vérifié').waitFor();

  // Not yet: a partner founds it.
  await page.getByText('Avez-vous déjà créé votre entreprise ?').waitFor();
  await button('Non').click();
  const offer = page.getByRole('dialog', { name: 'Zelto x LegalPlace' });
  await button('En savoir plus').click();
  await page.getByText('Votre micro-entreprise, créée en ligne').waitFor();
  await button('Fermer').last().click();
  await page.getByText('Votre micro-entreprise, créée en ligne').waitFor({ state: 'detached' });
  // The route is set on the context and not on the page, since the form opens in a popup, which is
  // a page of its own. An empty body is enough, as only the address is checked.
  await page.context().route('https://www.legalplace.example/**', (route) => route.fulfill({ body: '' }));
  const [form] = await Promise.all([
    page.waitForEvent('popup'),
    offer.getByRole('button', { name: 'Créer ma micro-entreprise' }).click(),
  ]);
  await form.waitForURL('**/creation-micro-entreprise?user=zoe%2Bpro@mail.example');
  await form.close();
  // Nothing is pressed: the trial shows that the offer is still open and usable once the form is
  // closed.
  await offer.getByRole('button', { name: 'Créer ma micro-entreprise' }).click({ trial: true });

  const users = await sandbox.state('users');
  const { corporateId } = users.find(({ email }: { email: string }) => email === EMAIL);
  // The application isn't told of the company, so signInAgain reloads it and it starts from the
  // new state.
  await sandbox.act('complete-company', { corporateId });
  await signInAgain(page, EMAIL);
});
