/*
 * Takes one user through authorising, suspending and resuming direct debits. Each change is made
 * on the screen, then looked up in the sandbox's state, so a display that changes alone doesn't
 * pass. The steps build on each other: the debit suspended in the middle is the one resumed at the
 * end, and each failure is arranged just before the click that has to meet it.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';
import { signIn } from './signIn';

journey('direct debits are authorised, suspended and taken up again', {}, async ({ page, open, sandbox }) => {
  // Playwright ignores `exact` for a regular expression, so a pattern may match part of a longer
  // name.
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  const dialog = page.getByRole('dialog');
  const insurance = button(/Mutuelle des Artisans/);
  const power = button(/Électricité de l’Ouest/);
  const readStatus = async (creditor: string) =>
    (await sandbox.state('mandates'))['account-10000001'].find(
      ({ creditorName }: { creditorName: string }) => creditorName === creditor,
    ).status;
  await open();
  await signIn(page);
  await button('Comptes').click();
  await button('Autres').click();
  // Fails a single request, so that the retry below gets the list.
  await sandbox.fail({ path: '*/mandates', status: 500, once: true });
  await button(/^Prélèvements/).click();
  await button('Réessayer').click();

  await insurance.click();
  await sandbox.fail({ path: '*/activate', status: 409, once: true });
  await button('Autoriser').click();
  await page.getByText("Le statut de ce mandat n'a pas pu être modifié").waitFor();
  // The refusal must leave the mandate waiting, and the button in place for a second press.
  assert.equal(await readStatus('Mutuelle des Artisans'), 'waiting_for_user_validation');
  await button('Autoriser').click();
  await dialog.waitFor({ state: 'detached' });
  await tab('En attente').waitFor({ state: 'detached' });
  assert.equal(await readStatus('Mutuelle des Artisans'), 'enabled');

  await power.click();
  await button('Suspendre').click();
  await button('Annuler').click();
  await dialog.waitFor({ state: 'detached' });
  // Cancelling closes the dialog without touching the mandate.
  assert.equal(await readStatus('Électricité de l’Ouest'), 'enabled');
  await power.click();
  await button('Suspendre').click();
  await button('Suspendre le mandat').click();
  await dialog.waitFor({ state: 'detached' });
  assert.equal(await readStatus('Électricité de l’Ouest'), 'disabled');

  // A new list begins with its first tab.
  await power.waitFor({ state: 'detached' });
  await tab('Inactif').click();
  await power.click();
  await button('Réactiver').click();
  await dialog.waitFor({ state: 'detached' });
  await power.waitFor();
  assert.equal(await readStatus('Électricité de l’Ouest'), 'enabled');
});
