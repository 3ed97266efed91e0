/*
 * Checks that a transfer is carried out once or not at all, and that beneficiaries can be added,
 * renamed and deleted. What the page says is held against the sandbox's own accounts, which
 * readAccount reads. Failures are set up just before the press they are meant for, so that earlier
 * requests don't use them up. The proof asked of the user varies from journey to journey: none, a
 * code by SMS, or an approval that approveNext gives in place of another phone.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { approveNext } from '../sandbox/approveNext';
import type { Sandbox } from '../sandbox/startSandbox';
import { journey } from './journey';
import { pressInFrame } from './pressInFrame';
import { signIn, signInFromLanding } from './signIn';
import { findPlace, tapAgain } from './tapAgain';
import { openTransfers, send, typeAmount } from './transfers';

/**
 * exact concerns strings only. A pattern is matched as it is written, hence the ^ in some of them.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

/**
 * An account without an entry among the transactions counts as having none, but an unknown id
 * throws when its balance is read.
 */
async function readAccount(sandbox: Sandbox, id: string) {
  const accounts: { id: string; balance: number }[] = await sandbox.state('accounts');
  const transactions: { amount: number }[] = (await sandbox.state('transactions'))[id] ?? [];
  return { balance: accounts.find((account) => account.id === id)!.balance, transactions };
}

journey('a transfer whose confirmation is lost is carried out once', {}, async ({ page, open, sandbox }) => {
  const next = button(page, 'Suivant');
  await open();
  await signIn(page);
  await openTransfers(page, 'Nouveau virement');
  await button(page, /^HM Hélène Ménard/).click();

  // 9 000 is 579,45 more than the account holds, so there are 8 420,55 on it. 3 000 is covered but
  // above the limit. 120,50 passes both checks and leaves 8 300,05, the balance expected below.
  await typeAmount(page, '9000');
  await page.getByText('Il manque sur votre compte : 579,45€').waitFor();
  assert.equal(await next.isDisabled(), true);
  await typeAmount(page, '3000');
  await page.getByText('Ce montant dépasse votre plafond de virement.').waitFor();
  assert.equal(await next.isDisabled(), true);
  await typeAmount(page, '120,50');
  await next.click();
  await page.getByLabel('Libellé du virement').fill('Facture 12');
  await next.click();

  // The order is carried out and only its answer is lost. The application can't know which, so it
  // may promise neither success nor failure.
  await sandbox.fail({ method: 'POST', path: '*/payment-requests', lost: true, carriedOut: true });
  // Two presses, so the single transaction counted below also shows that the second one ordered
  // nothing.
  await button(page, 'Valider').dblclick();
  await heading(page, 'Votre virement est peut-être parti').waitFor();
  await button(page, 'Fermer').click();
  await page.getByText('8 300,05€', { exact: true }).waitFor();
  await button(page, /Hélène Ménard.*120,50/).waitFor();
  const { balance, transactions } = await readAccount(sandbox, 'account-10000001');
  assert.equal(balance, 8300.05);
  assert.equal(transactions.filter(({ amount }) => amount === -120.5).length, 1);

  await openTransfers(page, 'Plafonds de virement');
  await page.getByText('370,50€').waitFor();
  await button(page, 'Modifier mes plafonds').click();
  await pressInFrame(page, 'Envoyer, signalé deux fois');
  await heading(page, 'Demande envoyée').waitFor();
  await button(page, 'D’accord').click();
  // The frame has reported its end twice, yet the sheet must be back and free to press after one
  // D’accord.
  await button(page, 'Nouveau virement').click({ trial: true });
});

journey('however often one taps, a transfer leaves once', { edition: 'keldra' }, async (tools) => {
  const { page, open, sandbox } = tools;
  await open();
  await signIn(page);
  await openTransfers(page, 'Nouveau virement');
  await button(page, /^HM Hélène Ménard/).click();
  await typeAmount(page, '120,50');
  await button(page, 'Suivant').click();
  await page.getByLabel('Libellé du virement').fill('Facture 12');
  await button(page, 'Suivant').click();

  const outcome = page.getByText('Votre virement de 120,50€ à Hélène Ménard est parti.');
  // The place is measured before the first tap. From then on whatever lies there is tapped every
  // 30 ms, the next screen's buttons included, until a page that was resting takes touches again
  // or 1000 taps are done.
  await tapAgain(page, await findPlace(button(page, 'Valider')));
  await outcome.waitFor();
  await button(page, 'Nouveau virement').click({ trial: true });
  // Looked at once the screen has settled: none of the late taps may have led away from the
  // outcome.
  assert.ok(await outcome.isVisible());
  const { transactions } = await readAccount(sandbox, 'account-10000001');
  assert.equal(transactions.filter(({ amount }) => amount === -120.5).length, 1);
});

async function readSmsCode(sandbox: Sandbox): Promise<string> {
  const codes: { code: string }[] = await sandbox.state('smsCodes');
  // The last entry is taken, so this must be called after the code in question was sent. An empty
  // list throws.
  return codes.at(-1)!.code;
}

journey('a new supplier, scanned, proved by SMS and paid', {}, async ({ page, open, sandbox }) => {
  const accountId = 'account-10000004';
  const wanted = 'FR76 9990 2004 1700 0300 1124 502';
  await open();
  await signIn(page, 'thomas@mail.example');
  await openTransfers(page, 'Nouveau virement');
  await button(page, 'Ajouter un bénéficiaire').click();
  await page.getByLabel('Nom du titulaire du compte').fill('Hélène Ménard');

  await button(page, /^Scannez votre IBAN/).click();
  await heading(page, 'IBAN trouvé').waitFor();
  // Changed before the second scan. The paper now reads RIBFR76 at its start and breaks the line
  // after 1700, and the IBAN still has to be found whole.
  await sandbox.act('set-paper', { text: `RIB${wanted.replace('1700', '1700\n')}` });
  await button(page, 'Non, réessayer').click();
  await page.getByText(wanted).waitFor();
  await button(page, 'Oui, l’utiliser').click();
  await button(page, 'Suivant').click();
  await page.getByText('Banque des Quatre Vents').waitFor();
  await button(page, 'Confirmer').click();

  await heading(page, 'Code de vérification').waitFor();
  // The code is typed by keyboard, without naming a field, so an input must have the focus first.
  await page.waitForFunction(() => document.activeElement?.tagName === 'INPUT');
  const code = await readSmsCode(sandbox);
  // A wrong code in any case: 123456, or 654321 if 123456 is the one that was sent.
  await page.keyboard.type(code === '123456' ? '654321' : '123456');
  await heading(page, 'Code incorrect').waitFor();
  await page.keyboard.type(code);
  await heading(page, 'Bénéficiaire ajouté').waitFor();
  await button(page, 'Suivant').click();

  const before = await readAccount(sandbox, accountId);
  await send(page, '50');
  await page.getByText('Votre virement de 50,00€ à Hélène Ménard est parti.').waitFor();
  assert.equal((await readAccount(sandbox, accountId)).balance, before.balance - 50);

  await button(page, 'Nouveau virement').click();
  await button(page, /Hélène Ménard/).click();
  await heading(page, 'Montant').waitFor();
  // Without an amount one can't go on, so this shows that the 50 of the transfer before wasn't
  // carried over.
  assert.equal(await button(page, 'Suivant').isDisabled(), true);
  // The account changes once the amount is already being asked for, so the application learns of
  // it only through its order. The 70 must stay: the balance is still just 50 below the first one.
  await sandbox.act('set-account', { id: accountId, status: 'ACT', outboundPayment: 'on' });
  await send(page, '70');
  await heading(page, 'Votre argent est resté sur votre compte').waitFor();
  assert.equal((await readAccount(sandbox, accountId)).balance, before.balance - 50);
});

journey('a beneficiary is renamed and deleted', {}, async ({ page, open, sandbox }) => {
  const name = page.getByLabel('Nom du titulaire du compte');
  const pathOfOne = '/bank/accounts/*/beneficiaries/*';
  const readNames = async () =>
    (await sandbox.state('beneficiaries')).map((each: { name: string }) => each.name);
  await open();
  await signIn(page);
  await openTransfers(page, 'Liste des bénéficiaires');
  await button(page, /werkstatt/).click();
  await button(page, 'Modifier').click();
  await name.fill('Werkstatt Lübeck');
  // Only the first save fails. The name as typed must outlast the failure, so that a second press
  // is enough.
  await sandbox.fail({ method: 'PATCH', path: pathOfOne, status: 500, once: true });
  await button(page, 'Enregistrer').click();
  await page.getByText('Le nom n’a pas pu être changé.').waitFor();
  assert.equal(await name.inputValue(), 'Werkstatt Lübeck');
  await button(page, 'Enregistrer').click();
  await name.waitFor({ state: 'detached' });
  await page.getByText('Werkstatt Lübeck').waitFor();

  await button(page, 'Modifier').click();
  await button(page, 'Supprimer le bénéficiaire').click();
  await sandbox.fail({ method: 'DELETE', path: pathOfOne, status: 500, once: true });
  await button(page, 'Supprimer').click();
  await page.getByText('Le bénéficiaire n’a pas pu être supprimé.').waitFor();
  // The first deletion was refused and changed nothing. This one is carried out but its answer is
  // lost, and the user must still be told that the beneficiary is gone.
  await sandbox.fail({ method: 'DELETE', path: pathOfOne, lost: true, carriedOut: true, once: true });
  await button(page, 'Supprimer').click();
  await page.getByText('Le bénéficiaire a été supprimé.').waitFor();
  // count doesn't wait, and a list that hasn't loaded would also give zero. Another beneficiary in
  // view shows that the list is there.
  await button(page, /Hélène Ménard/).waitFor();
  assert.equal(await page.getByText('Werkstatt').count(), 0);
  assert.equal((await readNames()).includes('Werkstatt Lübeck'), false);
});

journey('a beneficiary and a transfer approved on another phone', {}, async ({ page, open, sandbox }) => {
  const accountId = 'account-10000003';
  await open();
  // signIn would wait for the home tab, which this user reaches only after the sign-in is
  // approved.
  await signInFromLanding(page, 'elise@mail.example');
  await approveNext(sandbox, 'login');
  await button(page, "C'est noté !").click();
  await openTransfers(page, 'Liste des bénéficiaires');
  await button(page, 'Ajouter un nouveau bénéficiaire').click();
  await page.getByLabel('Nom du titulaire du compte').fill('Anaïs Le Goff');
  // Sends one key after another, where fill would set the value at once, so the field has to cope
  // with small letters and missing spaces as the IBAN grows.
  await page.getByLabel('IBAN', { exact: true }).pressSequentially('be68539007547034');
  await button(page, 'Suivant').click();
  await button(page, 'Confirmer').click();
  await approveNext(sandbox, 'addBeneficiary');
  await heading(page, 'Bénéficiaire confirmé').waitFor();
  await button(page, 'Suivant').click();

  const before = await readAccount(sandbox, accountId);
  await send(page, '60');
  // The third approval of this journey, after the sign-in and the beneficiary. Each is asked for
  // by the press just before it, so the order can't be changed.
  await approveNext(sandbox, 'paymentRequest');
  await page.getByText('Votre virement de 60,00€ à Anaïs Le Goff est parti.').waitFor();
  assert.equal((await readAccount(sandbox, accountId)).balance, before.balance - 60);
});
