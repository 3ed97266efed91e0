import { runInThisContext } from 'node:vm';

/** Takes the tests of a `describe` to another place of the world. */
export function inTimeZone(name: string): void {
  // Jest gives its tests a copy of the process, whose environment has no effect.
  const { env } = runInThisContext('process') as NodeJS.Process;
  const home = env.TZ;
  beforeAll(() => {
    env.TZ = name;
  });
  afterAll(() => {
    if (home === undefined) delete env.TZ;
    else env.TZ = home;
  });
}
