/*
 * Opens a form from each of two tabs and expects the back button to lead back to its opener.
 */
import { onPhones } from './onPhones';
import { signIn } from './signIn';

onPhones(
  'the back button closes what lies on top, then the page',
  async ({ open }) => {
    const { phone, user } = open();
    await signIn(user);
    for (const [tab, opener, inside] of [
      ['Comptes', 'Virement', 'Nouveau virement'],
      ['Facturation', 'Créer', 'Créez une nouvelle facture'],
    ]) {
      await user.press(tab);
      await user.press(opener);
      await user.see(inside);
      await user.settle();
      // Pressed once the form has settled, not while it is still arriving.
      phone.pressBack();
      await user.seeNoMore(inside);
      await user.see(opener);
    }
  },
  ['android'],
);
