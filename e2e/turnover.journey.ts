import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { sendRequest } from '../sandbox/sendRequest';
import { type DeclarationRecord, makeTurnover } from '../sandbox/services/declaration/declarationRecords';
import type { Sandbox } from '../sandbox/startSandbox';
import { journey } from './journey';
import { pressInFrame } from './pressInFrame';
import { signIn } from './signIn';
import { tapUntil } from './tapUntil';

const AGENCY_ALERT = 'Une erreur est survenue lors de notre connexion à l’Urssaf.';
const START = 'Commencer la déclaration';
const DECLARE = 'Valider la déclaration';
const OWN = 'Compte Zelto';
const CASH = 'Autre(s) compte(s) ou espèces';
const thomas = 'corporate-thomas';

// Of the page in view: the others wait beside it, hidden from screen readers.
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const toggle = (page: Page, name: string) => page.getByRole('switch', { name, exact: true });
const account = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
/** By key: the list still unfolds, and a press by mouse could miss. */
const tick = (page: Page, name: string) => account(page, name).press('Enter');
const field = (page: Page, name: string) => page.getByRole('textbox', { name: `${name} (HT)`, exact: true });
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });

async function openPeriod(page: Page): Promise<void> {
  await button(page, 'Services').click();
  await page.getByRole('button', { name: /urssaf/i }).click();
  await page.getByRole('button', { name: /À effectuer avant le/ }).click();
}

async function type(page: Page, name: string, amount: string): Promise<void> {
  await field(page, name).fill(amount);
  // Asks for the charges, before which nobody goes on.
  await field(page, name).blur();
}

/** The amounts in view, as the back end holds them. */
async function readForm(page: Page) {
  const texts = await page
    .getByRole('textbox')
    .evaluateAll((fields) => fields.map((input) => (input as HTMLInputElement).value));
  const [turnoverSale, turnoverRental, turnoverServices, turnoverOtherServices, turnoverCipav] = texts.map(
    (text) => Number(text.replace(/[ €]/g, '')),
  );
  return makeTurnover({
    turnoverSale,
    turnoverRental,
    turnoverServices,
    turnoverOtherServices,
    turnoverCipav,
  });
}

/** Gives every other payment a type, and says of the rest that they are no turnover. */
async function sortPayments(page: Page): Promise<void> {
  const rows = heading(page, 'À CATÉGORISER').locator('xpath=..').getByRole('button');
  await rows.first().waitFor();
  for (let left = (await rows.count()) - 1; left >= 0; left--) {
    await rows.first().click();
    await page.getByText('À propos de la transaction').waitFor();
    const tutorial = page.getByRole('dialog').getByRole('button', { name: 'Fermer' });
    if (await tutorial.isVisible()) await tutorial.click();
    if (left % 2 === 1) {
      await button(page, 'Renseigner une catégorie').click();
      await button(page, /^Vente/).click();
      await button(page, 'Vente').waitFor();
    } else {
      await toggle(page, "Chiffre d'affaires").click();
    }
    await button(page, 'Retour').click();
    await rows.nth(left).waitFor({ state: 'detached' });
  }
}

const readRecord = async (sandbox: Sandbox, corporateId: string): Promise<DeclarationRecord> =>
  (await sandbox.state('declarants'))[corporateId].records.at(-1);

const countDeclarations = async (sandbox: Sandbox) =>
  (await sandbox.requests()).filter(({ path }) => path.endsWith('/urssaf/declare')).length;

journey('a quarter is declared as the customer typed it, once', {}, async ({ page, open, sandbox }) => {
  const refuseNextSave = () => sandbox.fail({ method: 'PATCH', path: '*/records', status: 500, once: true });
  const alert = page.getByText(AGENCY_ALERT);
  await sandbox.act('set-declaration', { corporateId: thomas, status: 'Accepted', search: 'never ends' });
  await open();
  await signIn(page, 'thomas@mail.example');
  await openPeriod(page);
  await toggle(page, 'Comptes connectés').click();
  await tick(page, 'Crédit Horizon');
  await toggle(page, CASH).click();
  await refuseNextSave();
  await button(page, START).click();
  await alert.waitFor();
  await button(page, START).click();

  await heading(page, /^Nous n’avons pas pu/).waitFor({ timeout: 60_000 });
  await sandbox.act('set-declaration', { corporateId: thomas, search: 'finds credits' });
  await button(page, 'Relancer la recherche').click();
  await sortPayments(page);
  await button(page, 'Suivant').click();

  await type(page, 'Chiffre d’affaires prestation de service', '0');
  await type(page, 'Chiffre d’affaires de vente', '1500');
  const zelto = await readForm(page);
  await sandbox.fail({ method: 'PATCH', path: '*/records', delay: 1000, once: true });
  await button(page, 'Suivant').click();
  await sortPayments(page);
  await button(page, 'Retour').click();
  await heading(page, /compte Zelto/).waitFor();
  assert.deepEqual(await readForm(page), zelto);
  await button(page, 'Suivant').click();
  await heading(page, /compte Crédit Horizon/).waitFor();
  await button(page, 'Suivant').click();

  await heading(page, /encaissé sur votre compte Crédit Horizon/).waitFor();
  const horizon = await readForm(page);
  await alert.waitFor({ state: 'detached' });
  await refuseNextSave();
  await button(page, 'Suivant').click();
  await alert.waitFor();
  await button(page, 'Suivant').click();
  await type(page, 'Recette CIPAV', '250');
  const others = await readForm(page);
  await button(page, 'Suivant').click();

  const places = [zelto, horizon, others].flatMap((place) => Object.values(place));
  const total = places.reduce((sum, { ht }) => sum + ht, 0);
  await heading(page, 'Résumé de votre déclaration').waitFor();
  await page
    .getByText(`${total.toLocaleString('fr-FR').replace(/\s/g, ' ')}€ HT`)
    .last()
    .waitFor();
  await tapUntil(button(page, DECLARE), () => button(page, 'Modifier ma déclaration').isVisible());
  assert.equal(await countDeclarations(sandbox), 1);
  const { turnover, status } = await readRecord(sandbox, thomas);
  assert.deepEqual(turnover, {
    zelto,
    others,
    externalAccounts: [{ accountId: 'account-thomas-atelier', ...horizon }],
  });
  assert.equal(status, 'Declared');
});

journey('a correction changes one place alone', {}, async ({ page, open, sandbox }) => {
  await sandbox.act('set-declaration', { corporateId: thomas, status: 'Accepted', search: 'finds none' });
  const request = { headers: { Authorization: `Bearer ${await sandbox.token('thomas@mail.example')}` } };
  const record = await readRecord(sandbox, thomas);
  const estimate = async (accountId: string) => {
    const address = `${sandbox.url}/services/${thomas}/accounts/${accountId}/turnover/estimate`;
    const { text } = await sendRequest(
      'GET',
      `${address}?sortKey=${encodeURIComponent(record.sortKey)}`,
      request,
    );
    return JSON.parse(text);
  };
  const turnover = {
    zelto: await estimate('account-10000004'),
    others: makeTurnover({ turnoverSale: 80 }),
    externalAccounts: [
      { accountId: 'account-thomas-atelier', ...(await estimate('account-thomas-atelier')) },
    ],
  };
  const body = { ...record, turnover };
  await sendRequest('POST', `${sandbox.url}/services/${thomas}/tdae/urssaf/declare`, { ...request, body });
  const { totalAmount } = await readRecord(sandbox, thomas);
  await open();
  await signIn(page, 'thomas@mail.example');
  await openPeriod(page);
  await page.getByText(`${totalAmount}€`, { exact: true }).waitFor();
  await button(page, 'Modifier ma déclaration').click();

  for (const place of [toggle(page, OWN), toggle(page, CASH), account(page, 'Crédit Horizon')]) {
    await place.waitFor();
    assert.ok(await place.isChecked());
  }
  await button(page, START).click();
  await heading(page, /compte Zelto/).waitFor();
  await button(page, 'Suivant').click();
  await heading(page, /compte Crédit Horizon/).waitFor();
  await button(page, 'Suivant').click();
  await type(page, 'Chiffre d’affaires de vente', '100');
  await button(page, 'Suivant').click();

  await sandbox.fail({ path: '*/declare', carriedOut: true, lost: true, once: true });
  await button(page, DECLARE).click();
  await page.getByText(AGENCY_ALERT).waitFor();
  await button(page, DECLARE).click();
  await button(page, 'Modifier ma déclaration').waitFor();
  const declared = await readRecord(sandbox, thomas);
  assert.deepEqual(declared.turnover, { ...turnover, others: makeTurnover({ turnoverSale: 100 }) });
  assert.notEqual(declared.totalAmount, totalAmount);
  await page.getByText(`${declared.totalAmount}€`, { exact: true }).waitFor();
  await button(page, 'Retour').click();
  await page.getByText('Archivées').click();
});

journey('a reconnected bank is declared by hand', {}, async ({ page, open, sandbox }) => {
  const corporateId = 'corporate-camille';
  await sandbox.act('set-situation', { corporateId, mayDeclare: 'yes', tdae: 'done' });
  await sandbox.act('set-declaration', { corporateId, status: 'Accepted', search: 'fails later' });
  await open();
  await signIn(page);
  await openPeriod(page);
  await toggle(page, 'Comptes connectés').click();
  assert.ok(await account(page, 'Banque Océane').isDisabled());
  await button(page, 'Compte désynchronisé').press('Enter');
  await pressInFrame(page, 'Connecter');

  await toggle(page, OWN).click();
  await toggle(page, 'Comptes connectés').click();
  await tick(page, 'Banque Océane');
  await button(page, START).click();
  await heading(page, 'Récupération du chiffre d’affaires impossible').waitFor();
  await button(page, "J'ai compris").click();
  await type(page, 'Recette CIPAV', '900');
  await button(page, 'Suivant').click();
  await button(page, DECLARE).click();
  await button(page, 'Modifier ma déclaration').waitFor();
  assert.deepEqual((await readRecord(sandbox, corporateId)).turnover, {
    zelto: makeTurnover(),
    others: makeTurnover(),
    externalAccounts: [{ accountId: 'account-camille-oceane', ...makeTurnover({ turnoverCipav: 900 }) }],
  });
});

journey('a month without turnover is declared at once', {}, async ({ page, open, sandbox }) => {
  await sandbox.act('set-declaration', { corporateId: thomas, status: 'Accepted', periodicity: 'Monthly' });
  await open();
  await signIn(page, 'thomas@mail.example');
  await openPeriod(page);
  await toggle(page, OWN).click();
  await button(page, START).click();
  await heading(page, 'Résumé de votre déclaration').waitFor();
  await page.getByText('0€', { exact: true }).waitFor();
  await button(page, DECLARE).click();
  await page.getByText('Déclaration effectuée').first().waitFor();
  assert.equal(await button(page, 'Autoriser le prélèvement').count(), 0);
  assert.equal((await readRecord(sandbox, thomas)).status, 'Declared');
  await button(page, 'Retour').click();
  await heading(page, 'Êtes-vous satisfait de Zelto ?').waitFor();
});
