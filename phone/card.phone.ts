/*
 * Locks a card, then blocks it, and checks the result both on the screen and in the sandbox's own
 * record.
 */
import assert from 'node:assert/strict';
import { onPhones } from './onPhones';
import { signIn } from './signIn';

onPhones('a stolen card is blocked', async ({ open, sandbox }) => {
  const { user } = open();
  await signIn(user);
  await user.press('Comptes');
  await user.press('Carte');
  await user.press('Verrouiller la carte');
  await user.see('Votre carte est verrouillée');
  await user.press('Bloquer ma carte');
  await user.see('Annuler');
  // The first press only asks for confirmation; this one, beside 'Annuler', gives it.
  await user.press('Bloquer ma carte');
  await user.see('Votre carte est bloquée');
  const cards: { resourceId: string; statusCode: string }[] = await sandbox.state('cards');
  assert.equal(cards.find(({ resourceId }) => resourceId.endsWith('4021'))?.statusCode, 'CAN');
});
