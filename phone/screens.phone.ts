import { isField } from './device/keyboard';
import { readApplication } from './device/readApplication';
import { onPhones, type Tools } from './onPhones';
import { fillSandbox, screenParams } from './screenParams';
import { signIn } from './signIn';

/** As many phones share the screens. */
const PHONES = 4;

type State = { routeNames?: string[]; routes: { name: string; state?: State }[] };
/** The names of the navigators around a screen, from the outermost, and its own. */
type Way = string[];

/** The ways to every screen that an open navigator holds. */
const findWays = ({ routeNames = [], routes }: State, outer: Way = []): Way[] => [
  ...routeNames.map((name) => [...outer, name]),
  // The main stack is reached by itself.
  ...routes.flatMap(({ name, state }) =>
    state ? findWays(state, name === 'APP' ? [] : [...outer, name]) : [],
  ),
];

async function openScreens({ open, at, sandbox }: Tools, phoneNumber: number): Promise<void> {
  async function start() {
    const { phone, user } = open();
    await signIn(user);
    const application = readApplication(phone);
    await user.waitFor(() => Object.keys(application.state().transactions)[0], 'No transactions came');
    return { phone, user, application };
  }
  await fillSandbox(sandbox);
  let { phone, user, application } = await start();
  const params: Record<string, object | undefined> = await screenParams(application.state(), sandbox);

  const outermost: string[] = [];
  const known = new Set<string>();
  const waiting: Way[] = [];
  function findMore(): void {
    for (const way of findWays(application.navigation().getRootState() as State)) {
      if (!outermost.includes(way[0])) outermost.push(way[0]);
      const name = way.at(-1)!;
      if (known.has(name) || outermost.indexOf(way[0]) % PHONES !== phoneNumber) continue;
      known.add(name);
      waiting.push(way);
    }
  }
  findMore();

  for (let way = waiting.shift(); way; way = waiting.shift()) {
    at(way.join(' '));
    const given = way
      .slice(1)
      .reduceRight(
        (inside: object | undefined, screen, index) => ({ ...params[way![index]], screen, params: inside }),
        params[way.at(-1)!],
      );
    const [name] = way;
    phone.run(() => application.navigation().navigate(name, phone.copy(given)));
    await user.settle();
    for (const element of phone.renderer.elements()) {
      if (/ScrollView$/.test(element.name)) phone.finger.scroll(element, 50, 50);
      if (isField(element)) phone.keyboard.focus(element);
      phone.finger.drag(element, 60, 60);
    }
    await user.settle(300);
    try {
      findMore();
      phone.run(() => application.navigation().navigate('TABBAR'));
    } catch {
      // It shows nothing but its excuse.
      ({ phone, user, application } = await start());
    }
  }
  console.log(`${known.size} screens`);
}

for (let number = 0; number < PHONES; number++) {
  onPhones(`every screen opens: phone ${number + 1} of ${PHONES}`, (tools) => openScreens(tools, number));
}
