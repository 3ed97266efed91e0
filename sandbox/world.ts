const seeds = new Map<string, () => unknown>();
const world = new Map<string, unknown>();

/**
 * Adds a part to the world and gives the function that reads it. The records may be changed in place;
 * a reset brings the seed back. A seed may read other parts.
 */
export function defineState<State>(name: string, seed: () => State): () => State {
  if (seeds.has(name)) throw new Error(`Two parts of the world are called "${name}".`);
  seeds.set(name, seed);
  return () => readState(name) as State;
}

export function readState(name: string): unknown {
  const seed = seeds.get(name);
  if (!seed) return undefined;
  // Copied, so that changes never reach constants that the seed is made of.
  if (!world.has(name)) world.set(name, structuredClone(seed()));
  return world.get(name);
}

export function resetWorld(): void {
  world.clear();
  // All at once: a seed that reads other parts has to find them as they were seeded, not as somebody has changed them.
  for (const name of seeds.keys()) readState(name);
}

/** A moment in ISO 8601: so many days before now, or after it when negative; `time` is "HH:MM" in UTC. */
export function daysAgo(days: number, time?: string): string {
  const moment = new Date(Date.now() - days * 24 * 60 * 60 * 1000).toISOString();
  return time ? `${moment.slice(0, 10)}T${time}:00.000Z` : moment;
}
