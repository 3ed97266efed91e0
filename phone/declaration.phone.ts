/*
 * Declares a turnover from the list of services to the summary, then compares the sandbox's latest
 * record with what was typed. The declaration's status is set before the application opens, so
 * that it finds it there.
 */
import assert from 'node:assert/strict';
import { onPhones } from './onPhones';
import { signIn } from './signIn';

const corporateId = 'corporate-thomas';

onPhones('the turnover of a period is declared', async ({ open, sandbox }) => {
  await sandbox.act('set-declaration', { corporateId, status: 'Accepted' });
  const { user } = open();
  await signIn(user, 'thomas@mail.example');
  await user.press('Services');
  await user.press(/urssaf/i);
  await user.press(/À effectuer avant le/);
  await user.press('Compte Zelto');
  await user.press('Autre(s) compte(s) ou espèces');
  await user.press('Commencer la déclaration');
  await user.fill('Chiffre d’affaires de vente (HT)', '100');
  // Typing into the middle: a 5 after the first character turns 100 into 1500, the amount expected
  // below.
  await user.insert('Chiffre d’affaires de vente (HT)', 1, '5');
  await user.press('Suivant');
  await user.see('Résumé de votre déclaration');
  await user.press('Valider la déclaration');
  await user.see('Modifier ma déclaration');
  const { status, turnover } = (await sandbox.state('declarants'))[corporateId].records.at(-1);
  assert.deepEqual([status, turnover.others.turnoverSale.ht], ['Declared', 1500]);
});
