/*
 * Signs in, goes through the menus to the RIB and downloads it twice, expecting one more
 * handed-over file after each press.
 */
import { onPhones } from './onPhones';
import { signIn } from './signIn';

onPhones('a document opens, and then again', async ({ open }) => {
  const { phone, user } = open();
  await signIn(user);
  await user.press('Comptes');
  await user.press('Autres');
  await user.press('RIB');
  for (const time of [0, 1]) {
    await user.press('Télécharger le RIB');
    await user.waitFor(() => phone.handedOver[time], 'Nothing was opened');
  }
});
