/*
 * Plays a user who signs in, writes an invoice with one line and a new customer, validates it and
 * shares it. The steps build on each other, since each press needs the screen that the one before
 * has opened. At the end the invoice is checked in the sandbox's state as well as on the screen,
 * and the phone must have handed over a file.
 */
import assert from 'node:assert/strict';
import { onPhones } from './onPhones';
import { signIn } from './signIn';

onPhones('an invoice, from its first line to the customer', async ({ open, sandbox }) => {
  const { phone, user } = open();
  await signIn(user);
  await user.press('Facturation');
  await user.press('+ Nouvelle Facture');

  await user.press('Ajouter une prestation');
  await user.fill('Titre de la prestation', 'Conseil');
  // Typed with a decimal comma; the line is then shown with a point, as 1.5x.
  await user.fill('Quantité', '1,5');
  await user.fill('Prix unitaire (HT)', '100');
  await user.press('Enregistrer');
  await user.see('(1.5x) Conseil');

  await user.press('Ajouter un client');
  await user.press('Créer un nouveau client');
  await user.fill('Nom ou Raison sociale (obligatoire)', 'Galerie Lumière');
  await user.fill('Adresse (obligatoire)', '18 rue des Échantillons');
  await user.fill('Code postal (obligatoire)', '29000');
  await user.fill('Ville (obligatoire)', 'Quimper');
  await user.press('Enregistrer');
  await user.see(/Galerie Lumière/);

  await user.press('Valider la facture');
  await user.see('Prévisualiser');
  await user.press('Valider la facture');
  await user.see('Votre document a bien été validé');
  const documents = await sandbox.state('documents');
  const [invoice] = documents.filter(
    ({ corporateId }: { corporateId: string }) => corporateId === 'corporate-camille',
  );
  assert.deepEqual([invoice.status, invoice.customer.name], ['WAITING', 'Galerie Lumière']);
  // The number comes from the sandbox, so the screen must show the very document that was stored
  // there.
  await user.see(`Facture - ${invoice.documentNumber}`);
  await user.press('Partager le document');
  await user.waitFor(() => phone.handedOver[0], 'Nothing was shared');
});
