/*
 * Covers the mandate that lets the bank declare a customer's turnover to the Urssaf: giving it,
 * paying the charges of a period under it, and ending it. A last journey pays without an account
 * at the bank, by connecting another one first. Where the mandate or the period has to exist
 * already, the sandbox is given it before the page opens. Failures of the connection are armed
 * before single steps, and the sandbox's declarants, accounts and debits show what really took
 * effect.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey } from './journey';
import { pressInFrame } from './pressInFrame';
import { signIn } from './signIn';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });
const corporateId = 'corporate-thomas';

/** No card of the home tab leads to the service once its period is declared. */
async function openService(page: Page): Promise<void> {
  await button(page, 'Services').click();
  await page.getByRole('button', { name: /urssaf/i }).click();
}

journey('a customer lets the bank declare', {}, async ({ page, open, sandbox }) => {
  const consent = button(page, 'Oui, autoriser le mandat');
  const box = page.getByRole('checkbox');
  await open();
  await signIn(page, 'thomas@mail.example');
  await page.getByText('Urssaf').first().click();
  await button(page, 'En savoir plus').click();
  await button(page, 'Je profite du service').click();

  await button(page, 'Vérifier mon identité').click();
  await pressInFrame(page, 'Vérifiée');
  // A click would miss while that page slides away.
  await button(page, 'Vérifier mon identité').waitFor({ state: 'detached' });
  await button(page, 'Profiter du service').click();
  await consent.waitFor();
  // Without the conditions accepted, the mandate can't be authorised.
  assert.ok(await consent.isDisabled());
  // Popup and click are awaited together, so the event can't come before someone listens for it.
  const [terms] = await Promise.all([
    page.waitForEvent('popup'),
    page.getByText('CGU', { exact: true }).click(),
  ]);
  await terms.close();
  // Opening the conditions must leave the box unticked; the click near its corner ticks it.
  assert.ok(!(await box.isChecked()));
  await box.click({ position: { x: 15, y: 12 } });

  const code = 'tdae_urssaf_unknown_account';
  // The code sent with the 404 brings a message of its own about the missing account, instead of
  // the general one about the connection.
  await sandbox.fail({ method: 'POST', path: '*/urssaf/mandates', status: 404, code, once: true });
  await consent.click();
  await page.getByText('Oups, nous n’avons pas trouvé votre compte Urssaf').waitFor();
  await button(page, 'Fermer').last().click();
  // The consent outlives the error, so the customer can press again at once.
  assert.ok(await box.isChecked());
  await consent.click();
  await button(page, 'C’est parfait !').click();
  await page.getByText('Déclarer mon chiffre d’affaires').click({ trial: true });
  assert.equal((await sandbox.state('declarants'))[corporateId].status, 'Accepted');
});

journey(
  'the charges of a period are taken from the chosen account, once',
  {},
  async ({ page, open, sandbox }) => {
    await sandbox.act('set-declaration', {
      corporateId,
      status: 'Accepted',
      lastRecord: 'Declared',
      charges: 'with cents',
    });
    await open();
    await signIn(page, 'thomas@mail.example');
    await openService(page);
    await page.getByText('Autoriser le prélèvement').click();
    await button(page, 'Autoriser le prélèvement').click();

    const other = page.getByRole('radio').filter({ hasText: 'Crédit Horizon' });
    // The first account is chosen from the start. Both radios are checked, so that the click on
    // the other one is known to change something.
    assert.deepEqual(
      await Promise.all([page.getByRole('radio').first(), other].map((radio) => radio.isChecked())),
      [true, false],
    );
    await other.click();
    await button(page, 'Suivant').click();
    // The first handover of the IBAN fails, and the page stays where the same button can be
    // pressed again.
    await sandbox.fail({ path: '*/add-external-iban', status: 500, once: true });
    await button(page, 'Transmettre mon RIB').click();
    await page.getByText('Une erreur est survenue lors de notre connexion à l’Urssaf.').waitFor();
    await button(page, 'Transmettre mon RIB').click();

    const [account] = (await sandbox.state('accounts')).filter(
      ({ id }: { id: string }) => id === 'account-thomas-atelier',
    );
    // The account is shown by the first four characters of its IBAN, taken from the sandbox rather
    // than written down here.
    await page.getByText(`Crédit Horizon - ${account.iban.slice(0, 4)}`).waitFor();
    await page.getByText('1 312,50€').waitFor();
    // The payment is carried out but its answer is lost, and the double click presses twice. The
    // customer must still end up with the confirmation.
    await sandbox.fail({ path: '*/pay', carriedOut: true, lost: true });
    await button(page, 'Autoriser le prélèvement').last().dblclick();
    await page.getByText('Le prélèvement a bien été autorisé').waitFor();
    const debits: { iban: string }[] = await sandbox.state('debits');
    // Comparing the whole list proves two things at once: there is one debit, not two, and it is
    // on the chosen account.
    assert.deepEqual(
      debits.map(({ iban }) => iban),
      [account.iban],
    );
    await button(page, 'Retour').last().click();
    await page.getByText('Prélèvement à venir le').waitFor();
    await page.getByText('Prélèvement autorisé', { exact: true }).last().waitFor();
  },
);

journey('a customer ends the mandate', {}, async ({ page, open, sandbox }) => {
  // Asks the sandbox each time, so the status is the one in force and not what the page shows.
  const readStatus = async () => (await sandbox.state('declarants'))[corporateId].status;
  const openMenu = () => button(page, 'Options').click();
  const askToCancel = async () => {
    await openMenu();
    await page.getByText('Annuler le mandat', { exact: true }).click();
  };
  const cancel = button(page, 'Oui, annuler le mandat');
  await sandbox.act('set-declaration', { corporateId, status: 'Accepted' });
  await sandbox.act('set-situation', { corporateId, tdae: 'done' });
  await open();
  await signIn(page, 'thomas@mail.example');
  await openService(page);

  await askToCancel();
  // Needs the exact name, since the button that confirms also contains "annuler". The dialog
  // closes and the mandate stays.
  await button(page, 'Annuler').click();
  await cancel.waitFor({ state: 'detached' });
  // After the failed DELETE the customer is back at the declaration, and the mandate is still
  // "Accepted".
  await sandbox.fail({ method: 'DELETE', path: '*/mandates', status: 500, once: true });
  await askToCancel();
  await cancel.click();
  await page.getByText('Une erreur est survenue lors de notre connexion à l’Urssaf.').waitFor();
  await page.getByText('Déclarer mon chiffre d’affaires').waitFor();
  assert.equal(await readStatus(), 'Accepted');

  await askToCancel();
  await cancel.click();
  await page.getByText(/déclaration a été annulé/).waitFor();
  // An ended mandate is held as "Refused", the status that the second attempt has to reach.
  assert.equal(await readStatus(), 'Refused');
  await openMenu();
  // The menu has to be open before the entry is counted: count() doesn't wait, and zero would also
  // be true of a menu that isn't there yet.
  await page.getByText('Besoin d’aide ?').waitFor();
  assert.equal(await page.getByText('Annuler le mandat', { exact: true }).count(), 0);
  await page.getByText('Retour', { exact: true }).last().click();
  await page.getByText('Archivées').click();
  // Earlier periods can still be looked up after the mandate has ended.
  await page.getByText('Prélevé').first().waitFor();
  await page.getByText('Déclaration en cours').click();
  await button(page, 'Autoriser le mandat').click();
  // A new mandate needs a new consent: the box doesn't remember the earlier one.
  assert.ok(!(await page.getByRole('checkbox').isChecked()));
});

journey(
  'without an account, a customer connects a bank to pay the charges',
  {},
  async ({ page, open, sandbox }) => {
    const nora = 'corporate-nora';
    await sandbox.act('set-situation', { corporateId: nora, mayDeclare: 'yes' });
    await sandbox.act('set-declaration', {
      corporateId: nora,
      status: 'Accepted',
      lastRecord: 'Declared',
      charges: 'whole euros',
    });
    // With one account in the connector, there is only one IBAN to hand over, and none to choose.
    await sandbox.act('set-connector', { accounts: '1' });
    await open();
    await signIn(page, 'nora@mail.example');
    await openService(page);
    await page.getByText('Autoriser le prélèvement').click();
    await button(page, 'Autoriser le prélèvement').click();
    await button(page, 'Lier un compte').click();
    await button(page, 'Ajouter un compte externe').click();
    await button(page, 'Crédit Montfleur').click();
    await button(page, 'Montfleur Cévennes').click();
    await button(page, 'Continuer').click();
    await pressInFrame(page, 'Connecter');
    await page.getByRole('heading', { name: 'Transmission de votre Relevé d’Identité Bancaire' }).waitFor();
    // The connection has just created this account, so its IBAN can be read only now. It is found
    // by its company.
    const [{ iban }] = (await sandbox.state('accounts')).filter(
      (account: { corporateId: string }) => account.corporateId === nora,
    );
    // The IBAN is cut into groups of four, the last one shorter if need be: "FR7612345" would
    // become "FR76 1234 5".
    await page.getByText(`Crédit Montfleur avec l'IBAN ${iban.match(/.{1,4}/g).join(' ')}`).waitFor();
  },
);
