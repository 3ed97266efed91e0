/*
 * Starts the application under the brand `keldra` and signs in a user who is enrolled for
 * approvals. She must get in with her accounts, and the hook that fetches approval messages must
 * leave the SDK alone.
 */
import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { useGetModirumMessages } from '@/business/sca/hooks/useGetModirumMessages';
import type { SignInResult } from '@/business/user/sagas/sagaSignInAndLoadUserData';
import { signIn } from '@/business/user/userActions';
import { scaSdk } from '@/platform/sca-sdk';
import { startApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../sandbox/personas';

// Jest lifts this call above the imports, so every module already sees this brand when it loads.
jest.mock('@/settings', () => ({ SETTINGS: { BRAND: 'keldra' } }));

test('an edition without approvals lets an enrolled user in and never asks for requests', async () => {
  const app = await startApplication();
  const { user, accounts } = await app.run<SignInResult>(
    signIn({ username: 'elise@mail.example', password: PASSWORD, deviceSerialNumber: 'SANDBOX-PHONE-1' }),
  );
  expect(user.isMainDevice).toBe(true);
  expect(accounts).not.toHaveLength(0);

  // Spies on each member of the SDK, so no call can go unnoticed.
  const calls = Object.keys(scaSdk).map((name) => jest.spyOn(scaSdk, name as keyof typeof scaSdk));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={app.store}>{children}</Provider>
  );
  renderHook(() => useGetModirumMessages(), { wrapper });
  // Gives effects and settled promises a turn to run before the check.
  await new Promise(setImmediate);
  for (const call of calls) expect(call).not.toHaveBeenCalled();
  await app.stop();
});
