/*
 * Asks for the cheque service, lets the sandbox validate the request, then deposits a cheque
 * through the form in a frame. The same entry of the menu leads to a different screen each time,
 * depending on how far the request has come, so the journey opens it anew after each change.
 */
import assert from 'node:assert/strict';
import { journey } from './journey';
import { pressInFrame } from './pressInFrame';
import { signIn } from './signIn';

journey('cheques: the service is asked for, then one is deposited', {}, async ({ page, open, sandbox }) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name, exact: true });
  const heading = (name: string) => page.getByRole('heading', { name });
  const openCheques = async () => {
    await button('Autres').click();
    await button(/^Chèques/).click();
  };
  await open();
  await signIn(page);
  await button('Comptes').click();
  await openCheques();

  const start = button('Activer le dépôt de chèques');
  const [ownTerms, partnerTerms] = [0, 1].map((index) => page.getByRole('checkbox').nth(index));
  const terms = page.waitForEvent('popup');
  await page.getByText('conditions générales d’utilisation').click();
  await (await terms).close();
  // Opening the conditions must not tick a box, and one box alone doesn't enable the button: both
  // are needed.
  assert.equal(await partnerTerms.isChecked(), false);
  await ownTerms.click({ position: { x: 20, y: 10 } });
  assert.equal(await start.isDisabled(), true);
  await partnerTerms.click({ position: { x: 20, y: 10 } });

  await sandbox.fail({ method: 'PATCH', path: '/bank/accounts/*', status: 500, once: true });
  await start.click();
  await page.getByText(/^Une erreur est apparue/).waitFor();
  await start.click();

  // The wallet's request fails once after the frame has sent its form; "Réessayer" completes it
  // without the form being filled in again.
  await sandbox.fail({ path: '*/checks-wallet', status: 500, once: true });
  await pressInFrame(page, 'Envoyer');
  await button('Réessayer').click();
  await heading('Votre demande est envoyée !').waitFor();
  await button("C'est noté !").click();

  await openCheques();
  await heading('Votre demande est en cours d’étude').waitFor();
  await button('J’ai compris').click();
  await sandbox.act('set-cheque-wallet', { corporateId: 'corporate-camille', status: 'VALIDATED' });
  await openCheques();
  await button('Remplir le formulaire').click();
  // The frame reports its end twice here, and the customer still arrives at a single confirmation.
  await pressInFrame(page, 'Envoyer, signalé deux fois');
  await heading('Votre formulaire est envoyé !').waitFor();
  await button("C'est noté !").click();
  await page.getByText('COMPTE PROFESSIONNEL', { exact: true }).click({ trial: true });
});
