import { isField } from './device/keyboard';
import { readApplication } from './device/readApplication';
import type { Tools } from './onPhones';
import { signIn } from './signIn';

/** Signs Camille in, and opens screens by their names, one after the other. */
export async function startTour({ open, at }: Tools) {
  async function start() {
    const { phone, user } = open();
    await signIn(user);
    const application = readApplication(phone);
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
      try {
        const seen = look(phone);
        phone.run(() => application.navigation().navigate('TABBAR'));
        return seen;
      } catch {
        // It shows nothing but its excuse.
        running = await start();
      }
    },
  };
}
