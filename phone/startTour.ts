import { isField } from './device/keyboard';
import { readApplication } from './device/readApplication';
import type { Tools } from './onPhones';
import { fillSandbox } from './screenParams';
import { signIn } from './signIn';

/** Signs Camille in, and opens screens by their names, one after the other. */
export async function startTour({ open, at, memory, sandbox }: Tools) {
  await fillSandbox(sandbox);
  async function start() {
    // Nobody has ever signed in there.
    memory.storage.clear();
    const { phone, user } = open();
    await signIn(user);
    const application = readApplication(phone);
    const goTo = (name: string) => phone.run(() => application.navigation().navigate(name));
    // Some screens show what was chosen on the way to them.
    goTo('BENEFICIARY_LIST');
    await user.press(/Hélène Ménard/);
    await user.press('Modifier');
    await user.see('Enregistrer');
    goTo('TABBAR');
    await user.press('Facturation');
    await user.press('Envoyé');
    await user.see('Partager le document');
    goTo('TABBAR');
    await user.press('Comptes');
    await user.waitFor(() => Object.keys(application.state().transactions)[0], 'No transactions came');
    return { phone, user, application };
  }
  let running = await start();

  return {
    readState: () => running.application.state(),
    readNavigation: () => running.application.navigation().getRootState(),
    /** Uses all that can be used there, looks around with `look`, and goes back to the tabs. */
    async visit<Seen>(name: string, params: object | undefined, look: (phone: typeof running.phone) => Seen) {
      const { phone, user, application } = running;
      at([name, params && JSON.stringify(params).slice(0, 80)].filter(Boolean).join(' '));
      phone.run(() => application.navigation().navigate(name, phone.copy(params)));
      await user.settle();
      for (const element of phone.renderer.elements()) {
        if (/ScrollView$/.test(element.name)) phone.finger.scroll(element, 50, 50);
        if (isField(element)) phone.keyboard.focus(element);
        phone.finger.drag(element, 60, 60);
      }
      await user.settle(300);
      let seen: Seen | undefined;
      try {
        seen = look(phone);
        const navigation = application.navigation();
        // The offer of an update goes only when its user leaves it.
        phone.run(() => navigation.canGoBack() && navigation.goBack());
        phone.run(() => navigation.navigate('TABBAR'));
        if (!application.state().user.authenticatedUser) running = await start();
      } catch {
        // It shows nothing but its excuse.
        running = await start();
      }
      return seen;
    },
  };
}
