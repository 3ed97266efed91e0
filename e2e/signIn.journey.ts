/*
 * Checks what the sign-in keeps and what it forgets: the address, the password, and a menu that
 * was open when the session ended. Two journeys put a clock of their own into the page, so that
 * minutes without a touch pass at once. The last one takes the link for a new password from the
 * sandbox's messages instead of a mailbox.
 */
import assert from 'node:assert/strict';
import { chooseInSheet, openInvoicing, openTab } from './invoicing';
import { journey } from './journey';
import { fillSignIn, signIn } from './signIn';

const EMAIL = 'camille@mail.example';

journey('coming back, mistyping the password, and staying away for five minutes', {}, async (tools) => {
  const { page, open } = tools;
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const email = page.getByLabel('Votre adresse e-mail*');
  const password = page.getByLabel('Votre mot de passe*');
  // The clock has to be in place before open, or the application would set its timers by the real
  // one and fastForward would not reach them.
  await page.clock.install();
  await open();
  await signIn(page, EMAIL);

  await page.reload();
  await button('Connexion').waitFor();
  assert.equal(await email.inputValue(), EMAIL);
  await password.fill('Lune-13579');
  await button('Connexion').click();
  await page.getByText('Adresse e-mail inconnue ou mot de passe saisi incorrect').waitFor();
  // A refusal leaves both fields as typed, whereas the lock further down empties the password.
  assert.deepEqual([await email.inputValue(), await password.inputValue()], [EMAIL, 'Lune-13579']);
  await fillSignIn(page, EMAIL);
  await button('Comptes').click();

  // Twice 270 seconds make nine minutes, but the press between them starts the count again, so
  // Accueil is still there. The last 30 seconds bring it to 300 since that press, and the sign-in
  // appears.
  await page.clock.fastForward(270_000);
  await button('Facturation').click();
  await page.clock.fastForward(270_000);
  await button('Accueil').waitFor();
  await page.clock.fastForward(30_000);
  await button('Connexion').waitFor();
  assert.deepEqual([await email.inputValue(), await password.inputValue()], [EMAIL, '']);
  await button('Retour').click();
  await button("S'inscrire").waitFor();
});

journey('what was left open in a menu is nobody’s choice after the sign-out', {}, async (tools) => {
  const { page, open, sandbox } = tools;
  const user = 'thomas@mail.example';
  // A string has to match the whole name, a pattern only a part of it. Where several buttons
  // match, first() keeps the click from failing.
  const button = (name: string | RegExp) =>
    page.getByRole('button', { name, exact: typeof name === 'string' }).first();
  const chooseTooLate = async (choice: string) => {
    // The trial waits until the choice could be pressed, without pressing it, so the sheet is open
    // when the five minutes pass.
    await button(choice).click({ trial: true });
    await page.clock.fastForward(300_000);
    await page.getByLabel('Votre mot de passe*').waitFor();
    await chooseInSheet(page, choice);
    // What the choice sends would arrive before this.
    await fillSignIn(page, user);
    await button('Accueil').waitFor();
    await openInvoicing(page);
  };
  await page.clock.install();
  await open();
  await signIn(page, user);
  await openInvoicing(page);

  await button(/Brouillon/).click();
  await button('Actions sur le document').click();
  await chooseTooLate('Supprimer le document');

  await openTab(page, 'Clients');
  await button(/Galerie Lumière/).click();
  await button('Actions sur le client').click();
  await chooseTooLate('Archiver');

  // Anything but a GET under /invoice/ counts as an order. Both late choices are judged here
  // together: neither the deletion nor the archiving may have been sent.
  const orders = (await sandbox.requests()).filter(
    ({ method, path }) => method !== 'GET' && path.startsWith('/invoice/'),
  );
  assert.deepEqual(orders, []);
});

journey('a forgotten password', {}, async ({ page, open, sandbox }) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  await open();
  await button('Se connecter').click();
  await page.getByLabel('Votre adresse e-mail*').fill(EMAIL);
  await button('Problème de connexion').click();
  await page.getByText('Mot de passe oublié ?').click();
  assert.equal(await page.getByLabel('Mon adresse e-mail').inputValue(), EMAIL);
  await button('Suivant').click();
  await page.getByText('Vérifiez vos e-mails').waitFor();
  await button("Renvoyer l'e-mail").click();
  await page.getByText('Un nouveau mail avec un lien de réinitialisation').waitFor();

  const messages = await sandbox.state('messages');
  assert.deepEqual(
    messages.map(({ to }: { to: string }) => to),
    [EMAIL, EMAIL],
  );
  // The link is a path, so it's joined to the sandbox's address.
  await page.goto(sandbox.url + messages[0].link);
  // No names are given here: a locator that matches two elements makes the action fail, so the
  // form must have one text box and one button.
  await page.getByRole('textbox').fill('Lune-13579');
  await page.getByRole('button').click();
  await page.getByText('Mot de passe réinitialisé avec succès').waitFor();
  await button('Me connecter').click();
  // The new password is passed along, because fillSignIn falls back to PASSWORD, which the reset
  // has replaced.
  await fillSignIn(page, EMAIL, 'Lune-13579');
  await button('Accueil').waitFor();
});
