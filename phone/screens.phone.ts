/*
 * Opens every screen that the navigators reveal, shared out among several phones, and every
 * section of the gallery. Visiting a screen can mount a navigator with further screens, so the
 * search is repeated during each visit and feeds the queue until it is empty.
 */
import { onPhones, type Tools } from './onPhones';
import { screenParams } from './screenParams';
import { startTour } from './startTour';

/** As many phones share the screens. */
const PHONES = 4;

/**
 * A route has a `state` only once its navigator is mounted, so one look at the start can't find
 * everything.
 */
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

async function openScreens(tools: Tools, phoneNumber: number): Promise<void> {
  const tour = await startTour(tools);
  const params: Record<string, object | undefined> = await screenParams(tour.readState(), tools.sandbox);

  const outermost: string[] = [];
  const known = new Set<string>();
  const waiting: Way[] = [];
  function findMore(): void {
    for (const way of findWays(tour.readNavigation() as State)) {
      // Names of other phones' shares are listed too, because the place in this list decides whose
      // a name is: with four phones, index 5 gives 5 % 4 = 1, the second phone.
      if (!outermost.includes(way[0])) outermost.push(way[0]);
      const name = way.at(-1)!;
      if (known.has(name) || outermost.indexOf(way[0]) % PHONES !== phoneNumber) continue;
      known.add(name);
      waiting.push(way);
    }
  }

  findMore();
  for (let way = waiting.shift(); way; way = waiting.shift()) {
    const [name, ...inner] = way;
    let given = params[way.at(-1)!];
    // Wraps the parameters from the inside out. For the way A, B, C it starts with those of C,
    // makes `{ screen: 'C', params }` for B, and puts that into `{ screen: 'B', params }` for A.
    for (const [index, screen] of [...inner.entries()].reverse()) {
      given = { ...params[way[index]], screen, params: given };
    }
    // `findMore` runs while the screen is still open, before `visit` goes back.
    await tour.visit(name, given, findMore);
  }
  console.log(`${known.size} screens`);
}

for (let number = 0; number < PHONES; number++) {
  onPhones(`every screen opens: phone ${number + 1} of ${PHONES}`, (tools) => openScreens(tools, number));
}

onPhones('every section of the gallery opens', async (tools) => {
  const tour = await startTour(tools);
  const sections = await tour.visit('GALLERY', undefined, ({ renderer }) =>
    renderer.elements().filter(({ props }) => props.role === 'link'),
  );
  for (const { text } of sections!) await tour.visit('GALLERY_SECTION', { name: text }, () => {});
  console.log(`${sections!.length} sections`);
});
