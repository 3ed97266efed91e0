import type { UnknownAction } from '@reduxjs/toolkit';
import { store as createStore } from '@/app/store';
import { storeCredentials } from '@/business/user/identity/credentials';
import { AUTH0_SCOPE } from '@/business/user/identity/getScaScope';
import { forgetFormerUser, getUser, signOut } from '@/business/user/userActions';
import type { PromiseAction } from '@/core/sagas/PromiseAction';
import { SETTINGS } from '@/settings';
import { startSandbox } from '../../sandbox/startSandbox';
import { editionSettings } from '../../scripts/editions';

/**
 * Starts a sandbox of one's own and the application's true store, sagas and HTTP client against it. For tests:
 * `beforeAll(async () => { app = await startApplication(); })` and `afterAll(() => app.stop())`. The edition is chosen
 * while modules load; a test of another one begins with
 * `jest.mock('@/settings', () => ({ SETTINGS: { BRAND: 'keldra' } }))`.
 */
export async function startApplication() {
  const sandbox = await startSandbox();
  Object.assign(SETTINGS, editionSettings(SETTINGS.BRAND, sandbox.url));
  const store = createStore();

  /** Dispatches an action as a screen does that waits for its outcome. */
  const run = <Result = unknown>(action: UnknownAction) =>
    new Promise<Result>((resolve, reject) => {
      store.dispatch({ ...action, resolve, reject } as PromiseAction);
    });

  return {
    sandbox,
    store,
    getState: store.getState,
    run,
    /** Makes somebody the user, with a token but without the loads of a true sign-in. */
    async signIn(email: string): Promise<void> {
      await storeCredentials({ accessToken: await sandbox.token(email), scope: AUTH0_SCOPE });
      store.dispatch(forgetFormerUser());
      await run(getUser());
    },
    stop() {
      // What waits for a bank that can be reached would keep the process alive.
      store.dispatch(forgetFormerUser());
      return sandbox.stop();
    },
  };
}

export type Application = Awaited<ReturnType<typeof startApplication>>;

/**
 * The line at the top of a test file that needs all this: one application and one sandbox for all its tests. Each test
 * begins with the seeds, and with this user or none.
 */
export function shareApplication(email?: string): Application {
  const app = {} as Application;
  beforeAll(async () => void Object.assign(app, await startApplication()));
  afterAll(() => app.stop());
  beforeEach(async () => {
    jest.spyOn(console, 'error').mockImplementation();
    await app.run(signOut());
    await app.sandbox.reset();
    if (email) await app.signIn(email);
  });
  return app;
}
