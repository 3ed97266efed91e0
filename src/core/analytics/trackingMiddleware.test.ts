/*
 * Checks the way from a dispatch to the analytics service, with the application's own store and
 * only the service replaced. Each test dispatches, lets the pending promises finish, then looks at
 * what the service received or at the state.
 */
import { store } from '@/app/store';
import { setCorporate } from '@/business/corporate/corporateSlice';
import type { Corporate } from '@/business/corporate/corporateTypes';
import { addTrackingMeta } from '@/core/analytics/TrackingMeta';
import { trackEvent } from '@/core/analytics/trackEvent';
import { analytics } from '@/platform/analytics';

jest.mock('@/platform/analytics', () => ({
  analytics: { logEvent: jest.fn(), setUserProperties: jest.fn(), setUserId: jest.fn() },
}));

/**
 * The middleware doesn't wait for the sending. `setImmediate` runs after the pending promise
 * callbacks, so the mocked calls are done by then.
 */
const settle = () => new Promise(setImmediate);
const events = () => jest.mocked(analytics.logEvent).mock.calls;
const hoursAgo = (hours: number) => new Date(Date.now() - hours * 3600000).toISOString();

beforeEach(() => jest.clearAllMocks());

test('an event tells of the company as it was before the action', async () => {
  const { dispatch } = store();
  const loadCorporate = (id: string) => ({
    ...setCorporate({ corporate: { id, createdAt: hoursAgo(36) } as Corporate }),
    meta: addTrackingMeta('company_loaded'),
  });
  dispatch(loadCorporate('first'));
  await settle();
  dispatch(loadCorporate('second'));
  await settle();
  // Two loads set only one id: at the first the store held no company yet, at the second it still
  // held `first`.
  expect(jest.mocked(analytics.setUserId).mock.calls).toEqual([['first']]);
  // No company gives null; then the 36 hours of `first` count as one whole day.
  expect(events().map(([name, { createdSinceDays }]) => [name, createdSinceDays])).toEqual([
    ['COMPANY_LOADED', null],
    ['COMPANY_LOADED', 1],
  ]);
  const [properties] = jest.mocked(analytics.setUserProperties).mock.calls[0];
  // Without this information the key is left out, not sent as undefined.
  expect(properties).not.toHaveProperty('TDAEStatus');
});

test('an event keeps its own IBAN, writes its error as text and holds no secret', async () => {
  const eventData = {
    iban: 'FR7630006000011234567890189',
    error: new Error('refused for Bearer abc.def'),
    password: 'hunter2',
  };
  store().dispatch(trackEvent({ eventType: 'OPEN_ACTION_MENU', eventData }));
  await settle();
  const [name, properties] = events()[0];
  expect(name).toBe('OPEN_ACTION_MENU');
  expect(properties).toMatchObject({ eventCategory: 'REDUX', eventData: { iban: eventData.iban } });
  expect((properties.eventData as { error: string }).error).toContain('refused for');
  expect(JSON.stringify(properties)).not.toMatch(/abc\.def|hunter2/);
  // The error became text in a copy only; the object that was dispatched is unchanged.
  expect(eventData.error).toBeInstanceOf(Error);
});

test('a service that fails disturbs nobody', async () => {
  // Fails for one call only, so later tests get the plain mock again.
  jest.mocked(analytics.logEvent).mockRejectedValueOnce(new Error('offline'));
  const created = store();
  const before = created.getState();
  created.dispatch(trackEvent('OPEN_ACTION_MENU'));
  await settle();
  // `toBe` asks for the very same object: neither the action nor the failed sending changed any
  // part of the state.
  expect(created.getState()).toBe(before);
});
