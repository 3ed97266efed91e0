/*
 * Takes the invoicing section through long lists, the setup of documents, the care of customers
 * and the look of what is printed. The first journey gathers rows while it scrolls and compares
 * them with the sandbox's documents by way of `describeRow` and `readRows`, which have to yield
 * the same text for the same document. The others let saves fail or taps repeat, and check that
 * entries survive, that nothing is created twice, and that the store agrees in the end.
 */
import assert from 'node:assert/strict';
import type { Page, Request } from 'playwright-core';
import { drawPng } from '../sandbox/png';
import type { InvoiceDocument } from '../sandbox/services/invoice/invoiceWorld';
import { chooseInSheet, documentsOf, dueDateOf, openInvoicing, openTab } from './invoicing';
import { journey } from './journey';
import { signIn } from './signIn';
import { findPlace, tapAgain } from './tapAgain';

const LOGO = {
  name: 'logo.png',
  mimeType: 'image/png',
  buffer: drawPng(40, (x, y) => [x * 6, y * 6, 160, 255]),
};
/**
 * Drafts have no label here, so `describeRow` can't match their rows, and the comparison below
 * leaves them out on both sides.
 */
const LABELS: Record<string, string> = {
  WAITING: 'À envoyer',
  SENT: 'Envoyé',
  PAID: 'Payé',
  CANCELLED: 'Annulé',
};

/**
 * A string has to match the whole name, while a pattern may match any part of it.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
const rows = (page: Page) => button(page, /HT.*(Échéance au|Créé le)/);

/** What tells a document from the others, and a row that shows another state of it. */
const describeRow = (document: InvoiceDocument) =>
  [
    document.customer?.name,
    document.title && ` - ${document.title}`,
    LABELS[document.status],
    dueDateOf(document),
  ].join('');
/**
 * Cuts the amount, such as "1 200,50€ HT", out of the row. `\s` also covers the no-break spaces
 * used between thousands. The rest has to equal the parts that `describeRow` joins without
 * separators.
 */
const readRows = async (page: Page) =>
  (await rows(page).allTextContents()).map((text) => text.replace(/[\d\s]+,\d\d€ HT/, ''));

/** Scrolls the list until `isDone`, however slowly its pages come. */
async function scrollUntil(page: Page, isDone: () => Promise<boolean>): Promise<void> {
  await page.mouse.move(180, 450);
  // The condition is tested before the first turn of the wheel, so nothing moves if it already
  // holds.
  while (!(await isDone())) {
    await page.mouse.wheel(0, 500);
    // Lets the browser draw a frame, so that the next test sees the effect of the scrolling.
    await page.evaluate(() => new Promise(requestAnimationFrame));
  }
}

async function pickLogo(page: Page, label: string): Promise<void> {
  // The wait for the file chooser has to be in place when the click opens it, so both start
  // together.
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), page.getByText(label).click()]);
  await chooser.setFiles(LOGO);
  await page.getByText('Changer le logo').waitFor();
}

journey('an invoice of three years ago, among thousands', {}, async ({ page, open, sandbox }) => {
  await sandbox.act('add-documents', { corporateId: 'corporate-thomas' });
  const threeYearsAgo = new Date(Date.now() - 3 * 365 * 24 * 60 * 60 * 1000).toISOString();
  // The documents were added before this reading, so the choice is made among all of them.
  const old = (await documentsOf(sandbox, 'thomas')).find(
    ({ type, status, createdAt }) => type === 'INVOICE' && status === 'SENT' && createdAt < threeYearsAgo,
  )!;
  await open();
  await signIn(page, 'thomas@mail.example');
  await openInvoicing(page);
  await rows(page).first().waitFor();

  // The first page has already arrived, so the delay hits the next one. The user then changes to
  // the quotes while that reply is on its way.
  await sandbox.fail({ path: '/invoice/documents', replyDelay: 1500, once: true });
  const nextPages: Request[] = [];
  page.on('request', (request) => request.url().includes('pageToken') && nextPages.push(request));
  await scrollUntil(page, async () => nextPages.length > 0);
  await openTab(page, 'Devis');
  await page.getByText('Accepté').first().waitFor();
  // The late page of invoices has now come in and had a frame to be drawn. "Payé" must not appear
  // among the quotes.
  await nextPages[0].response();
  await page.evaluate(() => new Promise(requestAnimationFrame));
  assert.equal(await page.getByText('Payé').count(), 0);

  await openTab(page, 'Factures');
  await openTab(page, 'Envoyé');
  const row = button(page, new RegExp(`Envoyé.*${dueDateOf(old)}`)).first();
  await scrollUntil(page, () => row.isVisible());
  await row.click();
  await button(page, /^Statut/).click();
  await page.getByText('Payé', { exact: true }).last().click();
  await button(page, 'Statut, Payé').waitFor();
  await button(page, 'Fermer').last().click();

  await openTab(page, 'Payé');
  // One "Payé" is the filter itself, so a second one shows that a row has arrived.
  await page.getByText('Payé').nth(1).waitFor();
  await openTab(page, 'Devis');
  await openTab(page, 'Factures');
  const invoices = (await documentsOf(sandbox, 'thomas')).filter(({ type }) => type === 'INVOICE');
  assert.equal(invoices.find(({ id }) => id === old.id)?.status, 'PAID');
  // The comparison stops at the invoice with index 250, but the scrolling goes on to index 260.
  // These ten extra rows make sure that the newer ones have passed through the page.
  const end = invoices[250].createdAt;
  const passed = new Set<string>();
  await scrollUntil(page, async () => {
    // A set of what was seen at any time, because rows needn't all be in the page at once.
    for (const text of await readRows(page)) passed.add(text);
    return passed.has(describeRow(invoices[260]));
  });
  const issued = invoices.filter(({ status }) => status !== 'DRAFT');
  // Issued invoices newer than the end that never appeared, which would mean a gap between two
  // pages.
  const missing = issued.filter((each) => each.createdAt > end && !passed.has(describeRow(each)));
  assert.deepEqual(missing.map(describeRow), []);
  const known = new Set(issued.map(describeRow));
  // The reverse test: a row that fits no stored document, for instance because it shows an
  // outdated status.
  assert.deepEqual(
    [...passed].filter((text) => !text.includes('Brouillon') && !known.has(text)),
    [],
  );
});

journey('documents are set up in three steps, and again where one stopped', {}, async (tools) => {
  const { page, open, sandbox } = tools;
  // To be called right before the save that has to fail, since it catches just the next one.
  const saveFails = () =>
    sandbox.fail({ method: 'PATCH', path: '/invoice/settings', status: 500, once: true });
  const alert = page.getByText("Les informations n'ont pas pu être chargées");
  const card = button(page, /Configurer vos documents/);
  await open();
  await signIn(page);
  await openInvoicing(page);
  await card.click();

  await saveFails();
  await button(page, 'Suivant').click();
  await alert.waitFor();
  // The failed save has to leave the user on the VAT step, and the second "Suivant" moves on.
  await page.getByText('Soumis à la TVA').waitFor();
  await button(page, 'Suivant').click();
  await button(page, /Délai de paiement/).click();
  await page.getByRole('textbox', { name: 'Délais de paiement' }).fill('45');
  await button(page, 'Valider').click();
  await page.getByText('45 jours').waitFor();
  await button(page, 'Quitter').click();
  await page.getByRole('dialog').getByRole('button', { name: 'Quitter' }).click();
  // Quitting in the middle has to keep the 45 days, and the card has to lead back to the step
  // where they were entered.
  await card.click();
  await page.getByText('45 jours').waitFor();

  await button(page, 'Suivant').last().click();
  await pickLogo(page, 'Ajouter votre logo');
  await page.getByRole('radio', { name: 'Couleur #FF5E5E' }).click();
  await button(page, 'Aperçu').click();
  await page.locator('iframe').waitFor();
  await button(page, 'Fermer').last().click();
  // The earlier message has to be gone, or the wait for the next one could be satisfied by it.
  await alert.waitFor({ state: 'detached' });
  await saveFails();
  await button(page, 'Finaliser la configuration').click();
  await alert.waitFor();
  await button(page, 'Finaliser la configuration').click();
  await page.getByText(/^Félicitations Camille,/).waitFor();
  await button(page, 'Créer votre première facture').click();
  await page.getByRole('heading', { name: 'Nouvelle facture' }).waitFor();
  await button(page, 'Fermer').last().click();
  await button(page, 'Créer').waitFor();
  // Once the setup is finished, the card that offered it is gone.
  assert.equal(await card.count(), 0);
  const settings = (await sandbox.state('documentSettings'))['corporate-camille'];
  assert.deepEqual([settings.invoicePaymentDays, settings.mainColor], [45, '#FF5E5E']);
});

journey('customers come, go to the archive, and can be deleted', {}, async ({ page, open, sandbox }) => {
  const field = (name: string) => page.getByLabel(name, { exact: true });
  const openSheet = () => button(page, 'Actions sur le client').click();
  await open();
  await signIn(page, 'thomas@mail.example');
  await openInvoicing(page);
  await button(page, 'Créer').click();
  await button(page, 'Ajoutez un nouveau client').click();
  await field('Nom ou Raison sociale (obligatoire)').fill('Atelier Neuf');
  await field('Adresse (obligatoire)').fill('3 rue des Échantillons');
  await field('Code postal (obligatoire)').fill('29000');
  await field('Ville (obligatoire)').fill('Quimper');
  const created = async () =>
    (await sandbox.state('customers')).filter(({ name }: { name: string }) => name === 'Atelier Neuf');
  // Two taps in quick succession on "Enregistrer" have to create one customer, not two.
  await tapAgain(page, await findPlace(button(page, 'Enregistrer')));
  assert.equal((await created()).length, 1);

  await openTab(page, 'Clients');
  await button(page, /Galerie Lumière/).click();
  await openSheet();
  // Waiting for "Archiver" shows that the sheet is open, so the missing "Supprimer" is a real
  // absence. The customer created above, in contrast, can be deleted.
  await button(page, 'Archiver').waitFor();
  assert.equal(await button(page, 'Supprimer').count(), 0);
  await chooseInSheet(page, 'Archiver');
  await button(page, 'Retour').click();
  await openTab(page, 'Archivé');
  await button(page, /Galerie Lumière/).waitFor();

  await openTab(page, 'Actif');
  await button(page, /Atelier Neuf/).click();
  await openSheet();
  await chooseInSheet(page, 'Supprimer');
  // Another customer's row proves that the list is back. Without it, the wait for the deleted one
  // to vanish could pass on an empty page.
  await button(page, /Mairie de Saint-Aubin/).waitFor();
  await button(page, /Atelier Neuf/).waitFor({ state: 'detached' });
  const names = (await sandbox.state('customers')).map(({ name }: { name: string }) => name);
  assert.ok(!names.includes('Atelier Neuf'));
});

journey('what all documents print: texts, logo and colour', {}, async ({ page, open, sandbox }) => {
  const footer = page.getByLabel('Pied de page*');
  await open();
  await signIn(page, 'thomas@mail.example');
  // Changing the hash moves to the settings without loading the page again, which keeps the user
  // signed in.
  await page.evaluate(() => {
    location.hash = '#/facturation/parametres/mentions-generales';
  });
  await footer.fill('Membre d’une association agréée');
  await sandbox.fail({ method: 'PATCH', path: '/invoice/settings', status: 500, once: true });
  await button(page, 'Valider').click();
  await page.getByText("Les informations n'ont pas pu être chargées").waitFor();
  // The text typed before the failed save has to be still in the field, ready for the second
  // attempt.
  assert.equal(await footer.inputValue(), 'Membre d’une association agréée');
  await button(page, 'Valider').click();
  await footer.waitFor({ state: 'detached' });

  const look = button(page, /Apparence/);
  await look.click();
  await pickLogo(page, 'Ajouter votre logo');
  // The address of the picture just chosen, by which it is recognised when the screen is opened
  // again.
  const logo = await page.locator('img').last().getAttribute('src');
  await page.getByRole('radio', { name: 'Couleur #FF5E5E' }).click();
  // Left without confirming: the logo is kept all the same, but the colour tapped above is dropped
  // and the former one comes back.
  await button(page, 'Retour').last().click();
  await look.click();
  await page.locator(`img[src="${logo}"]`).waitFor();
  assert.equal(await page.getByPlaceholder('#Code hexadécimal').inputValue(), '#1F6F8B');
});
