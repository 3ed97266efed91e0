/*
 * Tests the in-app notification list from the action to the store, with the whole application
 * running against a sandbox back end. One application serves the whole file, so each test begins
 * with a reset sandbox and a new sign-in and ends signed out. Tests use app.run where they need
 * the end of an action's work and a bare dispatch where they must act in the middle of it.
 * Expected ids come from the sandbox's own data. The last block calls the grouping selector
 * directly, in two time zones.
 */
import {
  archiveInAppNotification,
  fetchInAppNotifications,
  loadNextPageInAppNotifications,
} from '@/business/notifications/inAppNotificationsActions';
import { EnumInAppNotificationEventType } from '@/business/notifications/inAppNotificationsConstants';
import {
  selectInAppNotificationsListGroupedByDate,
  selectInAppNotificationsNextPageToken,
} from '@/business/notifications/inAppNotificationsSelectors';
import type { InAppNotification } from '@/business/notifications/inAppNotificationsTypes';
import { signOut } from '@/business/user/userActions';
import { selectAlert } from '@/core/alerts/alertSlice';
import { ApiClient } from '@/core/requests/ApiClient';
import { collectReports } from '@/testing/collectReports';
import { inTimeZone } from '@/testing/inTimeZone';
import { type Application, startApplication } from '@/testing/startApplication';

const PATH = '/tools/in-app-notifications';

let app: Application;
const reports = collectReports();
beforeAll(async () => {
  app = await startApplication();
});
afterAll(() => app.stop());
beforeEach(async () => {
  await app.sandbox.reset();
  await app.signIn('thomas@mail.example');
  // Emptied in place, as the array is shared by the whole file, and after the sign-in, so that
  // reports from signing in don't count.
  reports.splice(0);
});
afterEach(() => {
  app.store.dispatch(signOut());
});

const readIds = () => app.getState().inAppNotifications.data.map(({ id }) => id);
const countRequests = async () => (await app.sandbox.requests()).filter(({ path }) => path === PATH).length;
const later = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/**
 * Ends when the last page brings no token. A page that fails makes app.run reject, which ends the
 * loop and the test.
 */
async function scrollToTheEnd() {
  while (selectInAppNotificationsNextPageToken(app.getState()))
    await app.run(loadNextPageInAppNotifications());
}

/** What the back end holds of the year that the application asks for, and of kinds that it knows. */
async function readExpectedIds() {
  const all: InAppNotification[] = await app.sandbox.state('notifications');
  const start = new Date();
  start.setFullYear(start.getFullYear() - 1);
  const kinds: string[] = Object.values(EnumInAppNotificationEventType);
  // Dates are compared as text, which follows time as long as both are ISO 8601 in UTC, year
  // first.
  return all
    .filter(({ publishedAt, eventType }) => publishedAt >= start.toISOString() && kinds.includes(eventType))
    .map(({ id }) => id);
}

test('three pages bring each notification of the year once, and no unknown kind', async () => {
  await app.run(fetchInAppNotifications());
  await scrollToTheEnd();
  expect(await countRequests()).toBe(3);
  expect(readIds()).toEqual(await readExpectedIds());
  // At the end of the list there is no token, so this one sends no request and the count stays at
  // 3.
  await app.run(loadNextPageInAppNotifications());
  expect(await countRequests()).toBe(3);
});

// Plain calendar arithmetic would turn 29 February 2027, which doesn't exist, into 1 March and
// lose a day.
test('on 29 February, the year begins on the 28th', () => {
  const get = jest.spyOn(ApiClient, 'get');
  // The clock is faked just around the dispatch, so the request has to be built synchronously
  // within it. Real timers are back before the answer is due.
  jest.useFakeTimers({ now: new Date('2028-02-29T12:00:00Z') });
  app.store.dispatch(fetchInAppNotifications());
  jest.useRealTimers();
  const params = { dateFrom: '2027-02-28T12:00:00.000Z', resultsPerPage: 20 };
  expect(get).toHaveBeenCalledWith(expect.stringContaining(PATH), { params });
});

test('a page that comes after a reload of the first one leaves no hole', async () => {
  await app.run(fetchInAppNotifications());
  await app.run(loadNextPageInAppNotifications());
  // Delays just the third page. The reload 50 ms later is answered normally and is done before
  // that page arrives.
  await app.sandbox.fail({ path: PATH, delay: 150, once: true });
  const latePage = app.run(loadNextPageInAppNotifications());
  await later(50);
  await app.run(fetchInAppNotifications());
  // If the late page were added to the reloaded first one, its token would carry on after page
  // three and the second page would be missing.
  await latePage;
  await scrollToTheEnd();
  expect(readIds()).toEqual(await readExpectedIds());
});

test('a first page that can’t be loaded is reported, and what is held stays', async () => {
  await app.run(fetchInAppNotifications());
  const before = app.getState().inAppNotifications;
  await app.sandbox.fail({ path: PATH, status: 500 });
  await app.run(fetchInAppNotifications());
  // The very same object, not an equal one: the failure must not touch the list or its token.
  expect(app.getState().inAppNotifications).toBe(before);
  expect(selectAlert(app.getState()).title).toBeNull();
  expect(reports.join()).toContain("eventType: 'SIGN_IN_FETCH_INAPP_NOTIF_FAIL'");

  // Unlike the first page, a next page that fails makes the action reject. The token is still
  // held, so scrolling goes on from the same place afterwards.
  await expect(app.run(loadNextPageInAppNotifications())).rejects.toThrow();
  await app.sandbox.stopFailing();
  await scrollToTheEnd();
  expect(readIds()).toEqual(await readExpectedIds());
});

test('an archived notification is gone at once, and for good', async () => {
  await app.run(fetchInAppNotifications());
  const [id] = readIds();
  // Not awaited yet, so the next line sees the list before the back end has answered. The reload
  // further down shows that the back end has let go of it too.
  const archiving = app.run(archiveInAppNotification({ id }));
  expect(readIds()).not.toContain(id);
  await archiving;
  await app.run(fetchInAppNotifications());
  expect(readIds()).not.toContain(id);
});

test('signing out in the middle of a load leaves an empty list', async () => {
  app.store.dispatch(signOut());
  // The state right after signing out serves as the measure, whatever fields it has.
  const empty = app.getState().inAppNotifications;
  await app.signIn('thomas@mail.example');
  await app.sandbox.fail({ path: PATH, delay: 100 });
  app.store.dispatch(fetchInAppNotifications());
  await later(50);
  app.store.dispatch(signOut());
  // The answer is due about 100 ms after the dispatch and the sign-out comes at 50, so by now, at
  // about 200, a late answer would have filled the list.
  await later(150);
  expect(app.getState().inAppNotifications).toEqual(empty);
});

// Both a and c are 23:30 UTC on 30 June: 01:30 on 1 July in Paris, but 20:30 on 30 June in
// Cayenne. The unreadable b follows a and so shares its day in both.
describe.each([
  ['Europe/Paris', { 20260620: ['d'], 20260701: ['a', 'b', 'c'] }],
  ['America/Cayenne', { 20260620: ['d'], 20260630: ['a', 'b', 'c'] }],
])('in %s', (timeZone, expected) => {
  inTimeZone(timeZone);

  test('a notification belongs to the day on the phone, one without a date to that before it', () => {
    const data = Object.entries({
      a: '2026-06-30T23:30:00.000000Z',
      b: 'yesterday',
      c: '2026-07-01T01:30:00.123+02:00',
      d: '2026-06-20T12:00:00.0000Z',
    }).map(([id, publishedAt]) => ({ id, publishedAt }) as InAppNotification);
    const days = selectInAppNotificationsListGroupedByDate({ inAppNotifications: { data } });
    const ids = Object.entries(days).map(([day, group]) => [day, group.map(({ id }) => id)]);
    expect(Object.fromEntries(ids)).toEqual(expected);
  });
});
