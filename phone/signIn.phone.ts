import assert from 'node:assert/strict';
import { onPhones } from './onPhones';
import { signIn } from './signIn';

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
