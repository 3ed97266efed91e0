/*
 * Checks the two SCA polling hooks in real time, against one started application whose sandbox
 * plays the server. Each test changes something in the sandbox, lets a mounted hook ask for it on
 * its timer, then reads the store, the hook's result, the outcome callbacks or the sandbox's
 * request log. Replies are delayed, held or failed on purpose, so that timers and answers overlap.
 * The application, store and sandbox are shared, and order matters: only the first test enrols the
 * device, whose name later ones expect.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { useGetModirumMessages } from '@/business/sca/hooks/useGetModirumMessages';
import { useHandleAction } from '@/business/sca/hooks/useHandleAction';
import { enrollmentSignin, fetchRegistrationCode, registerDevice } from '@/business/sca/scaActions';
import { selectMessages } from '@/business/sca/scaSelectors';
import { setFetchMessageInterval } from '@/business/sca/scaSlice';
import { signIn } from '@/business/user/userActions';
import { deleteAlertMessage, selectAlert } from '@/core/alerts/alertSlice';
import { navigationRef } from '@/core/navigation/navigationRef';
import { collectReports } from '@/testing/collectReports';
import { type Application, startApplication } from '@/testing/startApplication';
import { PASSWORD } from '../../../../sandbox/personas';

let app: Application;
/**
 * Reads `app` at render time, since it has no value until `beforeAll` has run.
 */
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={app.store}>{children}</Provider>;
/**
 * Real time passes inside `act`, so state updates from timers and replies are applied before the
 * next assertion.
 */
const pause = (milliseconds: number) =>
  act(() => new Promise((resolve) => setTimeout(resolve, milliseconds)));

beforeAll(async () => {
  collectReports();
  app = await startApplication();
  await app.run(signIn({ username: 'sacha@mail.example', password: PASSWORD }));
});
afterAll(() => app.stop());
// Faults set in one test, such as the 200 ms delay, must not slow or break the next one.
beforeEach(() => app.sandbox.stopFailing());

async function enrol() {
  const deviceName = 'Téléphone de Sacha';
  const registrationCode = await app.run<string>(fetchRegistrationCode({ deviceName }));
  await app.run(registerDevice({ registrationCode, pinCode: '730164' }));
  await app.run(enrollmentSignin({ deviceName }));
}

const openAction = async () => {
  await app.sandbox.act('pay-online', { userId: 'user-sacha' });
  return (await app.sandbox.state('approvals'))[0].id as string;
};

const countRequests = async (path: string) =>
  (await app.sandbox.requests()).filter((request) => request.path === path).length;
const countFetches = () => countRequests('/vendors/sca/messages');

test('two pollers both keep going, also when a reply takes longer than their period', async () => {
  // Mounted before enrolment, the hook is closed and must not fetch; enrolling opens it without a
  // new mount.
  const first = renderHook(() => useGetModirumMessages(), { wrapper });
  await pause(50);
  expect(await countFetches()).toBe(0);
  await act(enrol);
  await app.sandbox.fail({ path: '/vendors/sca/messages', delay: 200 });
  // At 50 ms a tick, about four ticks fall within one 200 ms reply. They have to be skipped
  // through `busyUntil`: if each fetched, it would end the one before and no list would arrive.
  act(() => void app.store.dispatch(setFetchMessageInterval({ interval: 50 })));
  await pause(100);
  // Its first fetch ends the other's, which is under way.
  const second = renderHook(() => useGetModirumMessages(), { wrapper });

  for (let round = 0; round < 2; round += 1) {
    const known = selectMessages(app.getState()).length;
    await openAction();
    await waitFor(() => expect(selectMessages(app.getState())).toHaveLength(known + 1));
  }
  // What was under way when the other went must not help this one.
  second.unmount();
  // Longer than the 200 ms delay, so a reply asked for before the unmount is in before the third
  // operation exists. If `busyUntil` stayed set, the remaining poller would skip its ticks for up
  // to 30 seconds.
  await pause(250);
  await openAction();
  await waitFor(() => expect(selectMessages(app.getState())).toHaveLength(3));

  first.unmount();
  const count = await countFetches();
  // Three periods of 50 ms: a timer that outlived its hook would show up in the count.
  await pause(150);
  expect(await countFetches()).toBe(count);
});

test('an operation is followed to its first final answer', async () => {
  const outcomes = { actionApproved: jest.fn(), actionExpired: jest.fn(), actionRejected: jest.fn() };
  const actionId = await openAction();
  // Without an `actionId` the timer is off; the rerender starts it.
  const { result, rerender } = renderHook(
    (props: { actionId?: string }) => useHandleAction({ ...props, ...outcomes, delay: 30 }),
    { wrapper, initialProps: {} },
  );
  rerender({ actionId });
  await waitFor(() => expect(result.current.mainDeviceName).toBe('Téléphone de Sacha'));
  expect(outcomes.actionApproved).not.toHaveBeenCalled();

  // Several questions are under way when the answer comes.
  await app.sandbox.fail({ path: '/sca/actions/*', delay: 100 });
  await app.sandbox.act('approve', { id: actionId });
  await waitFor(() => expect(outcomes.actionApproved).toHaveBeenCalled());
  // With a question every 30 ms and replies 100 ms late, about three can overlap. The wait lets
  // the later ones arrive, and `isOver` has to drop them.
  await pause(200);
  expect(outcomes.actionApproved).toHaveBeenCalledTimes(1);
});

test('an operation that is reported expired is over, though its approval is on the way', async () => {
  const outcomes = { actionApproved: jest.fn(), actionExpired: jest.fn(), actionRejected: jest.fn() };
  const actionId = await openAction();
  await app.sandbox.act('approve', { id: actionId });
  await app.sandbox.fail({ path: '/sca/actions/*', held: true });
  const { result } = renderHook(() => useHandleAction({ actionId, ...outcomes, delay: 30 }), { wrapper });
  // The question must have reached the sandbox first, otherwise no approval would be on its way
  // when the expiry is reported.
  await waitFor(async () => expect(await countRequests(`/sca/actions/${actionId}`)).toBeGreaterThan(0));
  act(() => result.current.onExpire());
  await app.sandbox.letGo();
  await pause(200);
  expect(outcomes.actionExpired).toHaveBeenCalledTimes(1);
  expect(outcomes.actionApproved).not.toHaveBeenCalled();
});

test('one lost question is asked again; of several in a row the user is told once', async () => {
  // Failures open the error page only when navigation reports ready.
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  const showPage = jest.spyOn(navigationRef, 'navigate').mockImplementation(() => {});
  const outcomes = { actionApproved: jest.fn(), actionExpired: jest.fn(), actionRejected: jest.fn() };
  const actionId = await openAction();
  app.store.dispatch(deleteAlertMessage());
  const readBanner = () => selectAlert(app.getState()).title;

  await app.sandbox.fail({ path: '/sca/actions/*', status: 502, once: true });
  const { result } = renderHook(() => useHandleAction({ actionId, ...outcomes, delay: 50 }), { wrapper });
  // The name comes only with a successful answer, which also sets the failure count back to 0.
  await waitFor(() => expect(result.current.mainDeviceName).toBe('Téléphone de Sacha'));
  expect([showPage.mock.calls, readBanner()]).toEqual([[], null]);

  await app.sandbox.fail({ path: '/sca/actions/*', status: 502 });
  await waitFor(() => expect(showPage).toHaveBeenCalledWith('MODAL_TECHNICAL_ERROR'));
  expect(readBanner()).toBe('Une erreur est survenue, veuillez réessayer ultérieurement.');
  app.store.dispatch(deleteAlertMessage());
  // About six more failures follow at 50 ms each. Only a count of exactly 3 tells the user, so the
  // cleared banner stays empty.
  await pause(300);
  expect([showPage.mock.calls.length, readBanner()]).toEqual([1, null]);
});
