/*
 * Declares turnover the way a customer does: choose the accounts, sort their payments, check or
 * type the amounts, and confirm the summary. An account has a page of payments and then one of
 * amounts, and what came in elsewhere has a last page of amounts. What the form shows, what the
 * sandbox estimates and what it has recorded are all brought into the shape of makeTurnover, so
 * that they can be compared as a whole. The sandbox's set-declaration prepares the period and
 * tells how the search for payments ends.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { sendRequest } from '../sandbox/sendRequest';
import {
  type DeclarationRecord,
  makeTurnover,
  type TurnoverType,
} from '../sandbox/services/declaration/declarationRecords';
import type { Sandbox } from '../sandbox/startSandbox';
import { journey } from './journey';
import { pressInFrame } from './pressInFrame';
import { fillSignIn, signIn, signInAgain } from './signIn';
import { findPlace, tapAgain } from './tapAgain';

const AGENCY_ALERT = 'Une erreur est survenue lors de notre connexion à l’Urssaf.';
const START = 'Commencer la déclaration';
const ELSEWHERE = /encaissé en dehors de votre compte/;
const DECLARE = 'Valider la déclaration';
const OWN = 'Compte Zelto';
const CASH = 'Autre(s) compte(s) ou espèces';
const thomas = 'corporate-thomas';
const OWN_ID = 'account-10000004';
const OTHER_ID = 'account-thomas-atelier';

// Of the page in view: the others wait beside it, hidden from screen readers.
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const toggle = (page: Page, name: string) => page.getByRole('switch', { name, exact: true });
const account = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true });
/** By key: the list still unfolds, and a press by mouse could miss. */
const tick = (page: Page, name: string) => account(page, name).press('Enter');
const field = (page: Page, name: string) => page.getByRole('textbox', { name: `${name} (HT)`, exact: true });
const heading = (page: Page, name: string | RegExp) => page.getByRole('heading', { name });

/**
 * The keys are the back end's names, the values are the labels in the application. Their order
 * counts as well: readForm pairs the first text box with the first key, and so on.
 */
const TYPES: Record<TurnoverType, string> = {
  turnoverSale: 'Chiffre d’affaires de vente',
  turnoverRental: 'Chiffre d’affaires de location',
  turnoverServices: 'Chiffre d’affaires prestation de service',
  turnoverOtherServices: 'Chiffre d’affaires prestation autre',
  turnoverCipav: 'Recette CIPAV',
};
const types = Object.keys(TYPES) as TurnoverType[];
/**
 * French grouping uses a space that doesn't break, which is replaced by a plain one: 1500 becomes
 * "1 500€ HT".
 */
const format = (amount: number) => `${amount.toLocaleString('fr-FR').replace(/\s/g, ' ')}€ HT`;

/**
 * The handler is set before the first press, as the dialog's moment isn't known. Playwright runs
 * it whenever the text is in view while a later step waits for its element, and it stays in force
 * after this method has returned.
 */
async function openPeriod(page: Page): Promise<void> {
  // It comes over the first payment, a moment later.
  await page.addLocatorHandler(page.getByText('Simplifiez vos futures déclarations Urssaf'), () =>
    page.getByRole('dialog').getByRole('button', { name: 'Fermer' }).click(),
  );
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
  // Spaces and the euro sign are taken out, so "1 500 €" gives 1500 and an empty box gives 0. With
  // fewer than five boxes in view this throws, and boxes after the fifth are ignored.
  return makeTurnover(
    Object.fromEntries(types.map((type, index) => [type, Number(texts[index].replace(/[ €]/g, ''))])),
  );
}

const UNCLEAR = 'À CATÉGORISER';
const TURNOVER = 'CHIFFRE D’AFFAIRES';
const EXCLUDED = 'HORS CHIFFRE D’AFFAIRES';
/**
 * A list is made of the buttons that share a parent with its heading. The name must match exactly,
 * since TURNOVER is also the end of EXCLUDED.
 */
const payments = (page: Page, list: string) =>
  page.getByRole('heading', { name: list, exact: true }).locator('xpath=..').getByRole('button');

/** Opens the first payment of a list, and comes back once what was said of it has put it into another. */
async function move(page: Page, from: string, to: string, say: () => Promise<void>): Promise<void> {
  // Counted before the payment is moved. With three in the target list, nth(3) below is the
  // fourth, which exists only after the move, so callers can rely on the lists being up to date.
  const count = await payments(page, to).count();
  await payments(page, from).first().click();
  await page.getByText('À propos de la transaction').waitFor();
  await say();
  await button(page, 'Retour').click();
  await payments(page, to).nth(count).waitFor();
}
/**
 * The switch is pressed once, whatever its state, so the payment must still count as turnover, as
 * it does when it comes from UNCLEAR or TURNOVER.
 */
const exclude = (page: Page, from: string) =>
  move(page, from, EXCLUDED, () => toggle(page, "Chiffre d'affaires").click());

/** Gives every other payment a type, and says of the rest that they are no turnover. */
async function sortPayments(page: Page): Promise<void> {
  // count doesn't wait: in a list that is still loading it would give zero, and the loop would end
  // before it began.
  await payments(page, TURNOVER).first().waitFor();
  // The number is read once and counted down. Three payments are excluded, categorised and
  // excluded in turn, and the last one is excluded whatever the number. Each move takes the first
  // of the list, which has become another payment by then.
  for (let left = await payments(page, UNCLEAR).count(); left > 0; left--) {
    if (left % 2 === 1) {
      await exclude(page, UNCLEAR);
      continue;
    }
    await move(page, UNCLEAR, TURNOVER, async () => {
      await button(page, 'Renseigner une catégorie').click();
      await button(page, /^Vente/).click();
      // The choice has to show on the payment before move goes back, or the way back could
      // overtake it.
      await button(page, 'Vente').waitFor();
    });
  }
}

/**
 * Takes the last record whatever its status, so the period in question must stand at the end of
 * the list.
 */
const readRecord = async (sandbox: Sandbox, corporateId: string): Promise<DeclarationRecord> =>
  (await sandbox.state('declarants'))[corporateId].records.at(-1);

/** What an account's payments come to in the last period, in whole euros. */
async function readEstimate(sandbox: Sandbox, accountId: string) {
  // The period, the token and the path are those of one customer, so the account asked for must be
  // his as well.
  const { sortKey } = await readRecord(sandbox, thomas);
  const headers = { Authorization: `Bearer ${await sandbox.token('thomas@mail.example')}` };
  const address = `${sandbox.url}/services/${thomas}/accounts/${accountId}/turnover/estimate`;
  // The key goes into a query, where characters such as & or + would change its meaning if they
  // weren't encoded.
  const reply = await sendRequest('GET', `${address}?sortKey=${encodeURIComponent(sortKey)}`, { headers });
  const estimate = JSON.parse(reply.text);
  // Each type is rounded by itself, so two amounts of 10.4 count as 10 and 10, and their sum as 20
  // rather than 21.
  return makeTurnover(Object.fromEntries(types.map((type) => [type, Math.round(estimate[type].ht)])));
}

/**
 * Counts the requests and not the records, so a repeated declaration shows even if it changed
 * nothing.
 */
const countDeclarations = async (sandbox: Sandbox) =>
  (await sandbox.requests()).filter(({ path }) => path.endsWith('/urssaf/declare')).length;

journey('a quarter is declared as the customer typed it, once', {}, async ({ page, open, sandbox }) => {
  // Fails one save only, and must be called right before the press whose save is meant.
  const refuseNextSave = () => sandbox.fail({ method: 'PATCH', path: '*/records', status: 500, once: true });
  const alert = page.getByText(AGENCY_ALERT);
  await sandbox.act('set-declaration', { corporateId: thomas, status: 'Accepted', search: 'never ends' });
  await open();
  await signIn(page, 'thomas@mail.example');
  await openPeriod(page);
  // The customer's own account is already switched on, so it isn't touched here: a press would
  // take it out of the declaration.
  await toggle(page, 'Comptes connectés').click();
  await tick(page, 'Crédit Horizon');
  await toggle(page, CASH).click();
  await refuseNextSave();
  await button(page, START).click();
  await alert.waitFor();
  // The choices have outlasted the refused save, so the same button is enough.
  await button(page, START).click();

  // The search was told never to end, so the application has to give up by itself, for which it
  // gets a minute.
  await heading(page, /^Nous n’avons pas pu/).waitFor({ timeout: 60_000 });
  // Changed before the new search is started, or that one wouldn't end either.
  await sandbox.act('set-declaration', { corporateId: thomas, search: 'finds credits' });
  await button(page, 'Relancer la recherche').click();
  await sortPayments(page);
  await button(page, 'Suivant').click();

  await type(page, 'Chiffre d’affaires prestation de service', '0');
  await type(page, 'Chiffre d’affaires de vente', '1500');
  const zelto = await readForm(page);
  // With this save slowed down, the journey goes on to the next account and comes back. The form
  // must then show what was typed, and not what was held before it.
  await sandbox.fail({ method: 'PATCH', path: '*/records', delay: 1000, once: true });
  await button(page, 'Suivant').click();
  await sortPayments(page);
  await button(page, 'Retour').click();
  await heading(page, /compte Zelto/).waitFor();
  assert.deepEqual(await readForm(page), zelto);
  await button(page, 'Suivant').click();
  await heading(page, /compte Crédit Horizon/).waitFor();
  // The payments of this account were sorted before the way back, and that must have lasted: none
  // has to be sorted again.
  await button(page, 'Suivant').click();

  await heading(page, /encaissé sur votre compte Crédit Horizon/).waitFor();
  const horizon = await readForm(page);
  // The notice of the first refusal has to be gone, or the wait for the next one would be met by
  // the old one.
  await alert.waitFor({ state: 'detached' });
  await refuseNextSave();
  await button(page, 'Suivant').click();
  await alert.waitFor();
  await button(page, 'Suivant').click();
  // Until the save is over, the page before still shows fields of the same names.
  await heading(page, ELSEWHERE).waitFor();
  await type(page, 'Recette CIPAV', '250');
  const others = await readForm(page);
  await button(page, 'Suivant').click();

  const places = [zelto, horizon, others].flatMap((place) => Object.values(place));
  // Each place gives one entry per type, and the total adds up the ht of them all. The 1500 and
  // the 250 typed above are among them.
  const total = places.reduce((sum, { ht }) => sum + ht, 0);
  await heading(page, 'Résumé de votre déclaration').waitFor();
  await page.getByText(format(total)).last().waitFor();
  // Taps go on at the button's place after the first has sent the declaration, and the count below
  // allows for one request in all.
  await tapAgain(page, await findPlace(button(page, DECLARE)));
  await button(page, 'Modifier ma déclaration').waitFor();
  assert.equal(await countDeclarations(sandbox), 1);
  const { turnover, status } = await readRecord(sandbox, thomas);
  // Each amount must be kept under the place it was typed for: the 1500 of sales with the own
  // account, the 250 with the others, and the connected account's amounts under its id.
  assert.deepEqual(turnover, {
    zelto,
    others,
    externalAccounts: [{ accountId: OTHER_ID, ...horizon }],
  });
  assert.equal(status, 'Declared');
});

journey(
  'a corrected month is what the customer left, excluded and typed',
  {},
  async ({ page, open, sandbox }) => {
    await sandbox.act('set-declaration', { corporateId: thomas, status: 'Accepted', periodicity: 'Monthly' });
    const request = { headers: { Authorization: `Bearer ${await sandbox.token('thomas@mail.example')}` } };
    const record = await readRecord(sandbox, thomas);
    // One type is enough, since the result is only taken apart: this amount replaces the estimated
    // one for the own account.
    const { turnoverCipav } = makeTurnover({ turnoverCipav: 900 });
    /** Both accounts as estimated but for one amount, and cash. */
    const makeDeclaration = async (cash: number): Promise<DeclarationRecord['turnover']> => {
      const [own, other] = await Promise.all(
        [OWN_ID, OTHER_ID].map((accountId) => readEstimate(sandbox, accountId)),
      );
      return {
        zelto: { ...own, turnoverCipav },
        others: makeTurnover({ turnoverSale: cash }),
        externalAccounts: [{ accountId: OTHER_ID, ...other }],
      };
    };
    const turnover = await makeDeclaration(80);
    const body = { ...record, turnover };
    // The first declaration goes straight to the sandbox, so the application finds the period
    // already declared, with 900 typed for one type and 80 in cash.
    await sendRequest('POST', `${sandbox.url}/services/${thomas}/tdae/urssaf/declare`, { ...request, body });
    // Read again, because the record taken before the declaration can't tell what is due for it.
    const { totalAmount } = await readRecord(sandbox, thomas);
    await open();
    await signIn(page, 'thomas@mail.example');
    await openPeriod(page);
    await page.getByText(`${totalAmount}€`, { exact: true }).waitFor();
    await button(page, 'Modifier ma déclaration').click();

    // isChecked doesn't wait, hence the waitFor. The three choices must come from the declaration
    // alone, as nobody has pressed a switch on this page.
    for (const place of [toggle(page, OWN), toggle(page, CASH), account(page, 'Crédit Horizon')]) {
      await place.waitFor();
      assert.ok(await place.isChecked());
    }
    await button(page, START).click();
    await sortPayments(page);
    // One payment that counted before is taken out, so the own account's estimate has to change.
    await exclude(page, TURNOVER);
    await button(page, 'Suivant').click();
    await heading(page, /encaissé sur votre compte Zelto/).waitFor();
    await button(page, 'Suivant').click();
    await sortPayments(page);
    await button(page, 'Suivant').click();
    await heading(page, /encaissé sur votre compte Crédit Horizon/).waitFor();
    await button(page, 'Suivant').click();
    await heading(page, ELSEWHERE).waitFor();
    await type(page, TYPES.turnoverSale, '100');
    await button(page, 'Suivant').click();

    // Asked for only now, since the estimate follows the sorting that has just ended. Cash goes
    // from 80 to 100, while the 900 is expected to stand although nobody has typed it again.
    const corrected = await makeDeclaration(100);
    // If the two were alike, the journey would pass even though the excluded payment had no
    // effect.
    assert.notDeepEqual(corrected.zelto, turnover.zelto);
    const places = [corrected.zelto, corrected.others, ...corrected.externalAccounts!];
    // The summary adds up by type and over all places: for sales, the estimates of both accounts
    // and the 100 in cash.
    for (const each of types) {
      const total = places.reduce((sum, place) => sum + place[each].ht, 0);
      await page.getByRole('button', { name: new RegExp(`^${TYPES[each]}\\s*${format(total)}$`) }).waitFor();
    }
    // The declaration arrives but its answer is lost, so the customer sees the notice and presses
    // again. The repeated one must end well and leave the same amounts.
    await sandbox.fail({ path: '*/declare', carriedOut: true, lost: true, once: true });
    await button(page, DECLARE).click();
    await page.getByText(AGENCY_ALERT).waitFor();
    await button(page, DECLARE).click();
    await button(page, 'Modifier ma déclaration').waitFor();
    const declared = await readRecord(sandbox, thomas);
    assert.deepEqual(declared.turnover, corrected);
    await page.getByText(`${declared.totalAmount}€`, { exact: true }).waitFor();
    await button(page, 'Retour').click();
    await page.getByText('Archivées').click();
  },
);

journey(
  'after a new sign-in, a correction follows the payments, but for what was typed',
  {},
  async ({ page, open, sandbox }) => {
    // turnoverSale isn't given, so it has the default of makeTurnover, which must equal the 0
    // typed further down.
    const { turnoverSale, turnoverCipav } = makeTurnover({ turnoverCipav: 900 });
    const find = (search: string) =>
      sandbox.act('set-declaration', { corporateId: thomas, status: 'Accepted', search });
    const correct = async () => {
      await openPeriod(page);
      await button(page, 'Modifier ma déclaration').click();
      await button(page, START).click();
    };
    const declare = async () => {
      await button(page, 'Suivant').click();
      await button(page, DECLARE).click();
      await button(page, 'Modifier ma déclaration').waitFor();
      const declared = (await readRecord(sandbox, thomas)).turnover.zelto;
      const estimate = await readEstimate(sandbox, OWN_ID);
      // The spread comes first, so the two typed amounts replace the estimated ones, and the other
      // types must follow the payments as they are sorted now.
      assert.deepEqual(declared, { ...estimate, turnoverSale, turnoverCipav });
      return declared;
    };
    // All payments that count are sorted.
    await find('finds none');
    await open();
    await signIn(page, 'thomas@mail.example');
    await openPeriod(page);
    await button(page, START).click();
    await heading(page, /encaissé sur votre compte Zelto/).waitFor();
    // If the estimate were already the same, typing 0 would prove nothing.
    assert.notDeepEqual((await readForm(page)).turnoverSale, turnoverSale);
    await type(page, TYPES.turnoverSale, '0');
    await type(page, TYPES.turnoverCipav, '900');
    const former = await declare();

    await button(page, 'Retour').click();
    await button(page, 'Retour').last().click();
    await button(page, 'Accueil').click();
    await button(page, 'Paramètres').click();
    await button(page, 'Me déconnecter').click();
    // Signing out leads to the sign-in form and not to the landing screen, so fillSignIn is
    // enough.
    await fillSignIn(page, 'thomas@mail.example');
    // The search now finds payments, so the page on which one can be excluded comes up before the
    // amounts.
    await find('finds credits');
    await correct();
    await exclude(page, TURNOVER);
    // Leaves the correction halfway: the payment is excluded, but nothing has been declared again.
    // After this reload the exclusion and the two typed amounts must still hold.
    await signInAgain(page, 'thomas@mail.example');
    await find('finds none');
    await correct();
    await heading(page, /encaissé sur votre compte Zelto/).waitFor();
    // declare has checked the typed amounts by itself. This shows that the rest has moved with the
    // excluded payment since the first declaration.
    assert.notDeepEqual(await declare(), former);
  },
);

journey('a reconnected bank is declared by hand', {}, async ({ page, open, sandbox }) => {
  const corporateId = 'corporate-camille';
  await sandbox.act('set-situation', { corporateId, mayDeclare: 'yes', tdae: 'done' });
  await sandbox.act('set-declaration', { corporateId, status: 'Accepted', search: 'fails later' });
  await open();
  await signIn(page);
  await openPeriod(page);
  await toggle(page, 'Comptes connectés').click();
  // An account that is out of step can't be ticked until the bank has been connected again in the
  // frame.
  assert.ok(await account(page, 'Banque Océane').isDisabled());
  await button(page, 'Compte désynchronisé').press('Enter');
  await pressInFrame(page, 'Connecter');

  await toggle(page, OWN).click();
  // Pressed for the second time, so the switches must have started over after the frame: one that
  // was still on would be turned off here.
  await toggle(page, 'Comptes connectés').click();
  await tick(page, 'Banque Océane');
  await button(page, START).click();
  // Once the search has failed there are no payments to sort, and the page of amounts follows at
  // once.
  await heading(page, 'Récupération du chiffre d’affaires impossible').waitFor();
  await button(page, "J'ai compris").click();
  await type(page, 'Recette CIPAV', '900');
  await button(page, 'Suivant').click();
  await button(page, DECLARE).click();
  await button(page, 'Modifier ma déclaration').waitFor();
  // The own account is switched off and cash was never chosen, so both are left with the defaults,
  // and the 900 belongs to the reconnected account alone.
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
  // This switch is on at first. Turning it off leaves no place to declare, so the summary comes
  // right after the start.
  await toggle(page, OWN).click();
  await button(page, START).click();
  await heading(page, 'Résumé de votre déclaration').waitFor();
  await page.getByText('0€', { exact: true }).waitFor();
  await button(page, DECLARE).click();
  await page.getByText('Déclaration effectuée').first().waitFor();
  // count doesn't wait, so the text above has to be in view first, or a button still to come would
  // go unnoticed. With 0€ due there is no debit to authorise.
  assert.equal(await button(page, 'Autoriser le prélèvement').count(), 0);
  assert.equal((await readRecord(sandbox, thomas)).status, 'Declared');
  await button(page, 'Retour').click();
  await heading(page, 'Êtes-vous satisfait de Zelto ?').waitFor();
});
