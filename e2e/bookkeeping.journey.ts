/*
 * Four journeys follow what a user notes on transactions: an expense with its receipt, notes made
 * on a slow network, an income with an invoice, and the export of a month. The helpers lead to a
 * transaction or choose a picture, and notesWith reads what the sandbox has stored. The journeys
 * compare the screen with that state, so a success message alone doesn't satisfy them. Outcomes,
 * delays and failures must be set before the press that meets them.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { drawPng } from '../sandbox/png';
import type { Bookkeeping } from '../sandbox/services/bank/bookkeeping';
import type { Sandbox } from '../sandbox/startSandbox';
import { journey } from './journey';
import { fillSignIn, signIn } from './signIn';

/**
 * Handed to the file chooser from memory, so no file has to lie on the disk. Its name has an
 * accent and spaces.
 */
const PICTURE = {
  name: 'reçu du 3.png',
  mimeType: 'image/png',
  buffer: drawPng(40, (x, y) => [x * 6, y * 6, 160, 255]),
};

/**
 * Takes the first match, since Playwright refuses to press when a name fits several elements. A
 * text must fit the whole name; a pattern may fit a part.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).first();
/** Not the one of the alert above it. */
const closeModal = (page: Page) => page.getByRole('dialog').getByRole('button', { name: 'Fermer' }).click();
const goBack = (page: Page) => button(page, 'Retour').click();

/** From any tab to the transaction of that name which comes first. */
async function openTransaction(page: Page, name: RegExp) {
  await button(page, 'Comptes').click();
  // The home tab, which is still sliding away, may name it too.
  await button(page, name).last().click();
  // Callers go on at once with the fields of the transaction, so its page has to be there first.
  await page.getByText('À propos de la transaction').waitFor();
}

/**
 * Comes with the first transaction that a journey opens; the later openings go on without it.
 */
async function closeTutorial(page: Page) {
  await button(page, 'Suivant').click();
  await button(page, "J'ai compris").click();
}

async function choosePicture(page: Page) {
  await button(page, 'Ajouter un justificatif').click();
  // The listener has to be in place before the press, or the chooser could open while nobody waits
  // for it.
  const [chooser] = await Promise.all([
    page.waitForEvent('filechooser'),
    page.getByText('Choisir depuis la bibliothèque').click(),
  ]);
  await chooser.setFiles(PICTURE);
}

/** The values of all fields that can be typed in. */
const readFields = (page: Page) =>
  page.getByRole('textbox').evaluateAll((fields) => fields.map((field) => (field as HTMLInputElement).value));

/**
 * Gives the first notes that fit, whichever transaction they belong to. When none fit it gives an
 * empty object, so callers can take fields out of it, and a comparison with {} proves that nothing
 * fits.
 */
const notesWith = async (sandbox: Sandbox, isWanted: (notes: Bookkeeping) => unknown): Promise<Bookkeeping> =>
  Object.values<Bookkeeping>(await sandbox.state('bookkeeping')).find(isWanted) ?? {};

journey('the books on an expense', {}, async ({ page, open, sandbox }) => {
  await open();
  await signIn(page);
  await openTransaction(page, /Northlight Software/);
  await page.getByText('Ajout de justificatif').waitFor();
  await closeTutorial(page);

  // Decides about the next receipt only, so it is set anew before each picture. This one is
  // refused, and the same transaction must then accept another.
  await sandbox.act('next-receipt', { outcome: 'foreign currency' });
  await choosePicture(page);
  await page.getByText('car il est en devise étrangère').waitFor();

  await sandbox.act('next-receipt', { outcome: 'two rates' });
  await choosePicture(page);
  await page.getByText('Vérification du justificatif').waitFor();
  // Kept to compare after the failed save. The pattern wants both rates in this order, each with
  // an amount below ten euros, as in "5,5% 1,23€ 20% 4,56€".
  const vat = await readFields(page);
  assert.match(vat.join(' '), /^5,5% \d,\d\d?€ 20% \d,\d\d?€$/);
  await button(page, 'Catégorie, Repas').click();
  await page.getByText('Voyage').click();
  await button(page, 'Catégorie, Voyage').waitFor();

  // The first save fails: the amounts must still be in their fields, and the second press must
  // send them.
  await sandbox.fail({ method: 'PATCH', path: '/services/*', status: 500, once: true });
  await button(page, 'Ajouter le justificatif').click();
  await page.getByText("n'a pas pu être ajouté").waitFor();
  assert.deepEqual(await readFields(page), vat);
  await button(page, 'Ajouter le justificatif').click();
  await page.getByText('ajouté avec succès').waitFor();

  // The category was changed before the failed save, so finding it here shows that it wasn't lost.
  // The stored file name then leads to the button on the screen.
  const { transactionAttachment, debitCategory } = await notesWith(
    sandbox,
    (notes) => notes.transactionAttachment,
  );
  assert.equal(debitCategory, 'Voyage');
  const file = button(page, transactionAttachment!.file.name);
  await file.waitFor();
  await file.click();
  await page.getByRole('img', { name: 'Aperçu' }).waitFor();
  await closeModal(page);

  // The first press only asks for a confirmation, whose button has the shorter name; exact names
  // keep the two apart.
  await button(page, 'Supprimer le justificatif').click();
  await button(page, 'Supprimer').click();
  await page.getByText('supprimé avec succès').waitFor();
  await button(page, 'Ajouter un justificatif').waitFor();
  assert.deepEqual(await notesWith(sandbox, (notes) => notes.transactionAttachment), {});
});

journey('a slow network loses nothing that is noted', {}, async ({ page, open, sandbox }) => {
  const email = 'camille@mail.example';
  await open();
  await signIn(page, email);
  await openTransaction(page, /Buchhandlung Rösti/);
  await closeTutorial(page);
  const professional = page.getByRole('switch', { name: 'Transaction professionnelle' });
  await professional.click();
  await button(page, 'Ajouter un justificatif').waitFor({ state: 'detached' });

  // Switching back on is saved with a delay of 4 seconds, while the journey already adds a receipt
  // and leaves the page.
  await sandbox.fail({ method: 'PUT', path: '/services/*', delay: 4000, once: true });
  await professional.click();
  await choosePicture(page);
  await button(page, 'Ajouter le justificatif').click();
  await goBack(page);

  // What is noted last waits behind a save that takes longer than the way out.
  await openTransaction(page, /Northlight Software/);
  await sandbox.fail({ method: 'PUT', path: '/services/*', delay: 4000, once: true });
  await professional.click();
  await button(page, 'Ajouter une note libre').click();
  await page.getByRole('textbox').fill('Abonnement de janvier');
  await button(page, 'Enregistrer').click();
  await goBack(page);
  await button(page, /Abonnement de janvier/).waitFor();

  await goBack(page);
  await button(page, 'Accueil').click();
  await button(page, 'Paramètres').click();
  // Signing out and in again shows whether what was noted outlives the session.
  await button(page, 'Me déconnecter').click();
  await fillSignIn(page, email);
  await button(page, 'Accueil').waitFor();
  await openTransaction(page, /Northlight Software/);
  await button(page, /Abonnement de janvier/).waitFor();
  // The locator looks anew at each use, so it serves both transactions. Northlight Software was
  // switched once and must be off; Buchhandlung Rösti was switched twice and must be on again.
  assert.equal(await professional.getAttribute('aria-checked'), 'false');
  await goBack(page);
  await openTransaction(page, /Buchhandlung Rösti/);
  await button(page, 'Supprimer le justificatif').waitFor();
  assert.equal(await professional.getAttribute('aria-checked'), 'true');
});

journey('the books on an income', {}, async ({ page, open, sandbox }) => {
  // Has to be accepted before the application opens. The first income then brings a message about
  // declarations, and after it is closed the second opening must go without.
  await sandbox.act('set-declaration', { corporateId: 'corporate-thomas', status: 'Accepted' });
  await open();
  await signIn(page, 'thomas@mail.example');
  await openTransaction(page, /Mairie de Saint-Aubin/);
  await page.getByText('Simplifiez vos futures déclarations Urssaf').waitFor();
  await closeModal(page);
  await goBack(page);
  await openTransaction(page, /Mairie de Saint-Aubin/);

  await page.getByRole('switch', { name: "Chiffre d'affaires" }).click();
  // Without "once" the delay holds for each later save of this journey, so the way through the
  // categories can't count on a quick answer.
  await sandbox.fail({ method: 'PUT', path: '/services/*', delay: 1000 });
  await button(page, 'Renseigner une catégorie').click();
  await button(page, /^Vente/).click();
  await button(page, /^Location/).click();
  await button(page, 'Location').waitFor();
  await page.getByText('À propos de la transaction').waitFor();

  await button(page, 'Ajouter un justificatif').click();
  await page.getByText('Choisir une facture Zelto').click();
  const tile = page.getByRole('radio');
  // Takes the amount of the third invoice without its euro sign: "1 250,00€" gives "1 250,00",
  // which is typed without the space as "1250,00".
  const [amount] = (await tile.nth(2).innerText()).match(/[\d ]+,\d\d(?=€)/)!;
  await page.getByPlaceholder('Rechercher un document').fill(amount.replaceAll(' ', ''));
  // Waits until no tile with another amount is left. Before that the list isn't filtered yet, and
  // a press could meet a tile that is about to move.
  await tile.filter({ hasNotText: amount }).first().waitFor({ state: 'detached' });
  await tile.filter({ hasText: amount }).first().click();
  // The chosen invoice must stay chosen after the failure, since the second press follows without
  // a new choice.
  await sandbox.fail({ path: '*/link-document', status: 500, once: true });
  await button(page, 'Associer à la transaction').click();
  await page.getByText('n’a pas pu être associé').waitFor();
  await button(page, 'Associer à la transaction').click();
  await page.getByText('a bien été associé').waitFor();

  const { transactionAttachment } = await notesWith(sandbox, (notes) => notes.transactionAttachment);
  await button(page, transactionAttachment!.file.name).click();
  // The frame comes once there is a PDF to show.
  await page.frameLocator('iframe[title=PDF]').owner().waitFor();
});

journey('a month leaves the application', {}, async ({ page, open, sandbox }) => {
  const now = new Date();
  // In January the month becomes -1, which Date.UTC takes as December of the year before.
  // Everything stays in UTC, because a local time west of it would name the month before.
  const lastMonth = new Date(Date.UTC(now.getUTCFullYear(), now.getUTCMonth() - 1));
  const [year, month] = lastMonth.toISOString().split('-');
  const chooseMonth = async () => {
    await button(page, /^Mois/).click();
    const name = lastMonth.toLocaleDateString('fr-FR', { month: 'long', year: 'numeric', timeZone: 'UTC' });
    await page.getByRole('radio', { name: new RegExp(name, 'i') }).click();
  };
  await open();
  await signIn(page);
  await button(page, 'Comptes').click();
  await button(page, 'Autres').click();
  await button(page, /^Export bancaire/).click();
  await chooseMonth();
  await page.getByRole('radio', { name: /Relevé de compte/ }).click();
  const [download] = await Promise.all([
    page.waitForEvent('download'),
    button(page, 'Télécharger le relevé').click(),
  ]);
  // The file has the month first, as in export-12-2024.pdf, while the message checked at the end
  // has the year first.
  assert.equal(download.suggestedFilename(), `export-${month}-${year}.pdf`);

  await page.getByRole('radio', { name: /Export comptable/ }).click();
  const address = page.getByLabel('Adresse e-mail');
  const send = button(page, 'Envoyer l’export');
  await address.fill('comptable@');
  // The alert is awaited only after the field is left; until the address is complete nothing can
  // be sent.
  await address.blur();
  await page.getByRole('alert').waitFor();
  assert.equal(await send.isDisabled(), true);
  await address.fill('comptable@mail.example');
  await sandbox.fail({ path: '*/export/advanced', status: 500, once: true });
  await send.click();
  await page.getByText('Votre export n’a pas pu être réalisé').waitFor();
  await send.click();
  await page.getByText('Votre relevé a été expédié avec succès').waitFor();
  // Only the message to the accountant counts, and its text must name the month that was chosen
  // above for the statement.
  const [message] = (await sandbox.state('messages')).filter(
    ({ to }: { to: string }) => to === 'comptable@mail.example',
  );
  assert.match(message.text, new RegExp(`${year}-${month}`));
});
