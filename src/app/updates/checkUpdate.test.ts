/*
 * Runs `checkUpdate` against a real update slice, with a store answer whose content and delay the
 * test chooses. Fake timers move the clock, and the state is read after each step.
 */
import { configureStore } from '@reduxjs/toolkit';
import { updateAvailableReducer } from '@/core/updates/updateAvailableSlice';
import { getStoreVersion } from '@/platform/store-version';
import { isNewer } from '@/platform/store-version/isNewer';
import { checkUpdate } from './checkUpdate';

// Replaces the request for the version only; `isNewer` is a module of its own and still compares
// for real.
jest.mock('@/platform/store-version');

const storeUrl = 'https://store.example';
/**
 * `toEqual` passes over undefined fields, so an `update` that is present but undefined matches
 * too.
 */
const NOTHING = { updateRequired: false, isCheckingUpdate: false };

/** Answers after so many milliseconds, and gives the state of the moment. */
function start(answer: () => Promise<unknown>, delay = 0) {
  jest.useFakeTimers();
  const wait = () => new Promise((resolve) => setTimeout(resolve, delay));
  jest.mocked(getStoreVersion).mockImplementation(() => wait().then(answer) as never);
  const store = configureStore({ reducer: { updateAvailable: updateAvailableReducer } });
  // Not awaited, so that a test can look at the state while the check still runs.
  checkUpdate(store.dispatch);
  return async (time: number) => {
    await jest.advanceTimersByTimeAsync(time);
    return store.getState().updateAvailable;
  };
}

const offer = (currentVersion: string, latestVersion: string) => async () => ({
  currentVersion,
  latestVersion,
  isNeeded: isNewer(latestVersion, currentVersion),
  storeUrl,
});

// An update is required when the first number rises, compared as a number: 10 is above 9. With
// `v3` an update is offered, but not required.
test.each([
  ['2.4.1', '3.0.0', true],
  ['9.0.0', '10.0.0', true],
  ['2.4.1', '2.5.0', false],
  ['2.4.1', 'v3', false],
])('installed %s, published %s: an update, required: %s', async (installed, published, updateRequired) => {
  const stateAfter = start(offer(installed, published));
  const found = { updateRequired, isCheckingUpdate: false, update: { latestVersion: published, storeUrl } };
  expect(await stateAfter(0)).toEqual(found);
  // Five seconds more take the clock past the time limit, which must not wipe out the result.
  expect(await stateAfter(5000)).toEqual(found);
});

// Parts compare as numbers here too, so 2.10.0 is newer than 2.9.
test.each([
  ['2.4.1', '2.4.1'],
  ['3.0.0', '2.9.9'],
  ['2.10.0', '2.9'],
  ['2.4.1-rc', '2.4.1-rc'],
])('installed %s, published %s: no update', async (installed, published) => {
  expect(await start(offer(installed, published))(0)).toEqual(NOTHING);
});

test('a failure means that there is no update', async () => {
  expect(await start(() => Promise.reject(new Error()))(0)).toEqual(NOTHING);
});

test('nobody waits longer than four seconds, but a late answer counts', async () => {
  const stateAfter = start(offer('2.4.1', '3.0.0'), 6000);
  expect((await stateAfter(3999)).isCheckingUpdate).toBe(true);
  expect(await stateAfter(1)).toEqual(NOTHING);
  // The clock now stands at 3999 + 1 + 2000 = 6000 milliseconds, when the answer arrives.
  expect((await stateAfter(2000)).updateRequired).toBe(true);
});
