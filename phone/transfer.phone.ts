/*
 * Follows one transfer from sign-in to the changed balance, with a new beneficiary on the way.
 * Three steps wait for an approval, which `approveNext` gives through the sandbox.
 */
import assert from 'node:assert/strict';
import { approveNext } from '../sandbox/approveNext';
import type { Sandbox } from '../sandbox/startSandbox';
import { onPhones } from './onPhones';
import { enterCredentials } from './signIn';

const accountId = 'account-10000003';

const readBalance = async (sandbox: Sandbox): Promise<number> =>
  (await sandbox.state('accounts')).find(({ id }: { id: string }) => id === accountId).balance;

onPhones('a transfer, approved on another phone', async ({ open, sandbox }) => {
  const { user } = open();
  await enterCredentials(user, 'elise@mail.example');
  // `approveNext` asks again every 200 ms without an end of its own, so an approval that never
  // opens is noticed only at the time limit of the whole check.
  await approveNext(sandbox, 'login');
  await user.press("C'est noté !");

  await user.press('Comptes');
  await user.press('Virement');
  await user.press('Nouveau virement');
  await user.press('Ajouter un nouveau bénéficiaire');
  await user.fill('Nom du titulaire du compte', 'Anaïs Le Goff');
  await user.fill('IBAN', 'BE689007547034');
  // Two digits were left out above; put in at offset 4 they make BE68539007547034, so the field is
  // also edited in its middle.
  await user.insert('IBAN', 'BE68'.length, '53');
  await user.press('Suivant');
  await user.press('Confirmer');
  await approveNext(sandbox, 'addBeneficiary');
  await user.see('Bénéficiaire confirmé');
  await user.press('Suivant');

  // Read before the payment is approved, as the base for the comparison at the end.
  const before = await readBalance(sandbox);
  await user.see('Montant');
  await user.type('60,50');
  await user.press('Suivant');
  await user.fill('Libellé du virement', 'Facture 12');
  await user.press('Suivant');
  await user.press('Valider');
  await approveNext(sandbox, 'paymentRequest');
  await user.see('Votre virement de 60,50€ à Anaïs Le Goff est parti.');
  assert.equal(await readBalance(sandbox), before - 60.5);
});
