/*
 * Drives the invoicing screens in a browser and compares what they show with the documents that
 * the sandbox has stored. The journeys sign in, work by visible names and labels, and read the
 * store back through `documentsOf`, whose list they expect to begin with the newest document.
 * Failures are arranged with `sandbox.fail` just before the tap that has to meet them, and `once`
 * lets the next attempt through. `openDocument` starts again from the tabs, so a journey has to
 * have left the editor before calling it.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { chooseInSheet, documentsOf, dueDateOf, openInvoicing, openTab } from './invoicing';
import { journey } from './journey';
import { fillSignIn, signIn } from './signIn';

/**
 * Each pair feeds `openDocument` twice over: the second word names the filter to tap and is also
 * looked for in the row.
 */
const DRAFTS: [string, string] = ['Factures', 'Brouillon'];
const ACCEPTED: [string, string] = ['Devis', 'Accepté'];

/**
 * Without `exact`, Playwright accepts a string that is only part of a button's name, in upper or
 * lower case. That is why some taps below need `first()` or `last()`.
 */
const buttonsOf = (page: Page) => (name: string | RegExp) => page.getByRole('button', { name });

/** From the tabs to the newest document of a status, or to the one with this text in its row. */
async function openDocument(page: Page, [tab, status]: [string, string], text = ''): Promise<void> {
  await openInvoicing(page);
  await openTab(page, tab);
  await openTab(page, status);
  // The status has to come before `text` in the row's name. An empty `text` leaves a pattern like
  // `Brouillon.*`, which the first draft in the list satisfies. `text` enters the pattern
  // unescaped, so a dot in it stands for any character.
  await page
    .getByRole('button', { name: new RegExp(`${status}.*${text}`) })
    .first()
    .click();
}

journey('a first invoice, for a new customer', {}, async ({ page, open, sandbox }) => {
  const button = buttonsOf(page);
  // Labels have to match in full here, unlike the names given to `button`.
  const field = (name: string) => page.getByLabel(name, { exact: true });
  await open();
  await signIn(page);
  await openInvoicing(page);
  await button('+ Nouvelle Facture').click();

  await button('Ajouter un client').click();
  await button('Créer un nouveau client').click();
  await field('Nom ou Raison sociale (obligatoire)').fill('Galerie Lumière');
  await field('Adresse (obligatoire)').fill('18 rue des Échantillons');
  await field('Code postal (obligatoire)').fill('29000');
  await field('Ville (obligatoire)').fill('Quimper');
  // Only the first attempt to save fails. The form has to survive it with its contents, as the
  // look at the town shows, because the second tap sends the customer without any typing in
  // between.
  await sandbox.fail({ method: 'POST', path: '/invoice/customers', status: 500, once: true });
  await button('Enregistrer').click();
  await page.getByText("Les informations n'ont pas pu être chargées").waitFor();
  assert.equal(await field('Ville (obligatoire)').inputValue(), 'Quimper');
  await button('Enregistrer').click();
  await button(/Galerie Lumière/).waitFor();

  await button('Ajouter une prestation').click();
  await field('Titre de la prestation').fill('Conseil');
  await field('Quantité').fill('1,5');
  await field('Prix unitaire (HT)').fill('100');
  // The question opens the VAT setting on top of the line's form, which has an "Enregistrer" of
  // its own, hence `last()` when saving. Afterwards the question is worded the other way round and
  // the line has taken over the default rate of 20.
  await page.getByText('Vous êtes assujetti à la TVA ?').click();
  await page.getByRole('switch', { name: /Soumis à la TVA/ }).click();
  await field('Taux de TVA par défaut').waitFor();
  await button('Enregistrer').last().click();
  await page.getByText('Vous êtes exonéré de TVA ?').waitFor();
  assert.equal(await field('TVA (%)').inputValue(), '20');
  await button('Enregistrer').click();
  await page.getByText('(1.5x) Conseil').waitFor();
  await page.getByRole('switch', { name: 'Ajouter une remise' }).click();
  // 1.5 × 100 makes 150; 10.5 % off is 15.75, which leaves 134.25 before tax. VAT at 20 % adds
  // 26.85 and gives 161.10. The rate is stored as a fraction, 0.105.
  await field('Remise HT (%)').fill('10,5');
  await page.getByText('134,25€').waitFor();
  await page.getByText('161,10€').waitFor();

  await button('Valider la facture').click();
  await button('Prévisualiser').click();
  await page.locator('iframe').waitFor();
  await button('Retour').last().click();
  // The validation takes effect but its reply never arrives. The journey taps just once after
  // this, so the application itself has to find out that the invoice is valid, without making
  // another one.
  await sandbox.fail({
    method: 'POST',
    path: '/invoice/documents/*/validate',
    carriedOut: true,
    lost: true,
    once: true,
  });
  await button('Valider la facture').last().click();
  await page.getByText('Votre document a bien été validé').waitFor();
  await button('Partager le document').waitFor();
  // The user is expected to own this one document and no other, so a second invoice born of the
  // lost reply would show up in `others`.
  const [invoice, ...others] = await documentsOf(sandbox, 'camille');
  assert.equal(others.length, 0);
  assert.deepEqual(
    [invoice.status, invoice.discountRate, invoice.customer?.name],
    ['WAITING', 0.105, 'Galerie Lumière'],
  );
  await page.getByText(`Facture - ${invoice.documentNumber}`).waitFor();
});

journey('an invoice outlives five idle minutes, and a push that leads elsewhere', {}, async (tools) => {
  const { page, open, sandbox } = tools;
  const button = buttonsOf(page);
  const title = page.getByLabel('Titre de votre facture (facultatif)');
  const readTitles = async () => (await documentsOf(sandbox, 'thomas')).map((document) => document.title);
  // The clock has to be replaced before the page loads, so that the application's timers run on it
  // and can be moved forward later.
  await page.clock.install();
  await open();
  await signIn(page, 'thomas@mail.example');
  const before = await readTitles();
  await openInvoicing(page);
  await button('Créer').click();
  await button('Nouvelle facture').click();
  await button('Ajouter un client').click();
  await button(/Galerie Lumière/).click();
  await title.fill('Véranda');
  await button('Ajouter une prestation').click();
  await page.getByLabel('Titre de la prestation').fill('Pose');
  await page.getByLabel('Quantité').fill('1');
  await page.getByLabel('Prix unitaire (HT)').fill('1 200,50');
  await button('Enregistrer').click();
  await page.getByText('1 200,50€').first().waitFor();
  await button('Ajouter une prestation').click();
  await page.getByLabel('Titre de la prestation').waitFor();
  // As iPhones do after a call.
  await sandbox.fail({ method: 'POST', path: '/invoice/documents', lost: true, once: true });
  // 300,000 ms are the five minutes, passed in an instant. The form of a second line is still open
  // at that moment, and the first attempt to store the draft gets lost.
  await page.clock.fastForward(300_000);
  await fillSignIn(page, 'thomas@mail.example');
  await button('Accueil').waitFor();
  await openInvoicing(page);
  await button(/Véranda.*Brouillon/).click();
  await page.getByText('(1x) Pose').waitFor();
  // Comparing the whole list catches a draft stored twice as well as one that was lost.
  assert.deepEqual(await readTitles(), ['Véranda', ...before]);

  // The new title isn't saved by hand. Opening the notification takes the user to another screen,
  // and the draft still has to be found under its new name afterwards, in place of "Véranda" and
  // not beside it.
  await title.fill('Pergola');
  const [{ token }] = await sandbox.state('pushPhones');
  await sandbox.act('open-push', { token, push: 'cardLimit' });
  await page.getByRole('heading', { name: 'Plafonds' }).waitFor();
  await button('Retour').first().click();
  await openInvoicing(page);
  await button(/Pergola.*Brouillon/).waitFor();
  assert.deepEqual(await readTitles(), ['Pergola', ...before]);
});

journey('a draft keeps what was changed, and gets a number of its own', {}, async (tools) => {
  const { page, open, sandbox } = tools;
  const button = buttonsOf(page);
  await open();
  await signIn(page, 'thomas@mail.example');
  await openDocument(page, DRAFTS);

  await page.getByText('(1x) Recherche de fuite').click();
  await page.getByLabel('Quantité').fill('2');
  await button('Enregistrer').click();
  // A locator is looked up anew at each use, so this one serves for the first visit to the editor
  // and for the second.
  const changed = page.getByText('(2x) Recherche de fuite');
  await changed.waitFor();
  const saveAndLeave = async () => {
    await button('Fermer').click();
    await chooseInSheet(page, 'Enregistrer et quitter');
  };
  // The first save fails, and the editor has to stay open with the changed quantity. The second
  // one closes it.
  await sandbox.fail({ method: 'PATCH', path: '/invoice/documents/*', status: 500, once: true });
  await saveAndLeave();
  // The editor has a button "Fermer" too, so the search is limited to the dialog. The dialog also
  // has to be gone before `saveAndLeave` runs again, or the name would fit two buttons and
  // Playwright would refuse the click.
  const failure = page.getByRole('dialog').filter({ hasText: 'Oups, une erreur technique' });
  await failure.getByRole('button', { name: 'Fermer' }).click();
  await failure.waitFor({ state: 'detached' });
  await changed.waitFor();
  await saveAndLeave();
  await changed.waitFor({ state: 'detached' });
  const [draft] = await documentsOf(sandbox, 'thomas');
  assert.equal(draft.items[0].quantity, 2);

  await openDocument(page, DRAFTS);
  await changed.waitFor();
  await button('Valider la facture').click();
  const number = page.getByLabel('N° de la nouvelle facture (obligatoire)');
  // This number is already taken. The refusal blocks both buttons until the field changes; the
  // later click on `validate` waits by itself for the button to be enabled again.
  await number.fill('FA-0001');
  const validate = button('Valider la facture').last();
  await validate.click();
  await page.getByText('Le numéro de facture est déjà utilisé. Veuillez en choisir un autre.').waitFor();
  assert.deepEqual([await validate.isDisabled(), await button('Prévisualiser').isDisabled()], [true, true]);
  await number.fill('FA-0999');
  await validate.click();
  await page.getByText('Facture - FA-0999').waitFor();
  // Looking the document up by the draft's id shows that the draft itself was validated, and not a
  // copy of it.
  const stored = (await documentsOf(sandbox, 'thomas')).find(({ id }) => id === draft.id);
  assert.deepEqual([stored?.status, stored?.documentNumber], ['WAITING', 'FA-0999']);
});

journey('a quote becomes an invoice; others are paid, shared, copied and cancelled', {}, async (tools) => {
  const { page, open, sandbox } = tools;
  const button = buttonsOf(page);
  const choose = async (option: string) => {
    await button('Actions sur le document').click();
    await chooseInSheet(page, option);
  };
  const leaveEditor = async () => {
    await button('Fermer').click();
    await chooseInSheet(page, 'Quitter');
  };
  await open();
  await signIn(page, 'thomas@mail.example');
  const before = await documentsOf(sandbox, 'thomas');
  const quote = before.find(({ status }) => status === 'ACCEPTED')!;
  // An invoice that is sent, discounted and overdue. ISO dates in the same form sort as text in
  // order of time, so `<` is enough to compare them.
  const late = before.find(
    ({ type, status, discountRate, dueDate }) =>
      type === 'INVOICE' && status === 'SENT' && discountRate && dueDate! < new Date().toISOString(),
  )!;
  // Reads the store at each call, whereas `before` keeps the state from the start for comparison.
  const now = async (id: string) => (await documentsOf(sandbox, 'thomas')).find((each) => each.id === id);

  await openDocument(page, ACCEPTED);
  await sandbox.fail({
    method: 'POST',
    path: '/invoice/documents/*/convertToInvoice',
    status: 500,
    once: true,
  });
  await choose('Transformer en facture');
  const alert = page.getByText("Les informations n'ont pas pu être chargées");
  await alert.waitFor();
  // It lies over the header.
  await alert.waitFor({ state: 'detached' });
  await page.getByText(`Devis - ${quote.documentNumber}`).waitFor();
  await choose('Transformer en facture');
  await page.getByText('Nouvelle facture').waitFor();
  // The conversion has to leave the quote as it was, in every field, and put a new draft for the
  // same customer at the head of the list.
  assert.deepEqual(await now(quote.id), quote);
  const [invoice] = await documentsOf(sandbox, 'thomas');
  assert.deepEqual(
    [invoice.type, invoice.status, invoice.customer?.id],
    ['INVOICE', 'DRAFT', quote.customer?.id],
  );

  await leaveEditor();
  await openDocument(page, ['Factures', 'Envoyé'], dueDateOf(late));
  await button(/^Statut/).click();
  await page.getByText('Payé', { exact: true }).last().click();
  await button('Statut, Payé').waitFor();
  // The wait begins before the tap and is awaited after it; begun later, it could miss the
  // download.
  const download = page.waitForEvent('download');
  await button('Partager le document').click();
  assert.equal((await download).suggestedFilename(), `Facture-${late.documentNumber}.pdf`);
  assert.equal((await now(late.id))?.status, 'PAID');
  await choose('Dupliquer le document');
  await page.getByText('Nouvelle facture').waitFor();
  // The quantity is left open: the pattern starts at the "x)" that follows it.
  await page.getByText(`x) ${late.items[0].name}`).waitFor();

  await leaveEditor();
  await openDocument(page, ACCEPTED);
  await choose('Annuler le document');
  await button('Confirmer').click();
  await button('Confirmer').waitFor({ state: 'detached' });
  // The filter in use comes into sight.
  const filter = page.getByRole('tab', { name: 'Tous', selected: true });
  // A negative x means that the filter still lies beyond the left edge. The locator also demands
  // that "Tous" be selected, though the quote was reached through "Accepté".
  while ((await filter.boundingBox())!.x < 0) await page.waitForTimeout(50);
  assert.equal((await now(quote.id))?.status, 'CANCELLED');
});
