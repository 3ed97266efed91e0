/*
 * Checks the way into the application: with credentials, and on a second start that shares the
 * first one's memory.
 */
import assert from 'node:assert/strict';
import { onPhones } from './onPhones';
import { enterCredentials, signIn } from './signIn';

onPhones('signing in leads to the accounts', async ({ open }) => {
  const { phone, user } = open();
  await signIn(user);
  await user.press('Comptes');
  await user.see('COMPTE PROFESSIONNEL');
  assert.deepEqual(phone.surveyUser, {
    id: 'corporate-camille',
    name: 'Camille Arnaud',
    corporateId: 'corporate-camille',
  });
});

onPhones('coming back, one signs in with a finger; a press on a notification counts once', async (tools) => {
  const { open, memory } = tools;
  memory.pressed = { redirectionId: 'cardLimit' };
  const { user: first } = open();
  await enterCredentials(first, 'camille@mail.example');
  await first.press('Oui');
  await first.see('Plafonds');

  // No credentials are typed this time. `settle` comes before the search for 'Plafonds', since a
  // screen that opens late would otherwise be missed and the check pass wrongly.
  const { user } = open();
  await user.see('Accueil');
  await user.settle();
  assert.equal(user.find('Plafonds'), undefined);
});
