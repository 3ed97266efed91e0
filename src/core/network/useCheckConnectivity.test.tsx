/*
 * Runs the connectivity hook with fake timers, a store of its own for each row and a mocked
 * network reader. A row lists the answers of successive polls and the alert title expected after
 * each. The loop queues one answer, lets one poll pass, then reads the alert and the recorded
 * network.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { store } from '@/app/store';
import { selectAlert } from '@/core/alerts/alertSlice';
import { selectNetworkInfo } from '@/core/network/networkSlice';
import { useCheckConnectivity } from '@/core/network/useCheckConnectivity';
import { t } from '@/core/texts/I18n';
import { readNetwork } from '@/platform/network';

jest.mock('@/platform/network', () => ({ readNetwork: jest.fn() }));

const NO_CONNECTION = t('errors.front.no_connection');
const SLOW = t('errors.front.insufficient_connection');
const answers = {
  offline: { isConnected: false, connectionType: 'none', cellularGeneration: null },
  wifi: { isConnected: true, connectionType: 'wifi', cellularGeneration: null },
  '4g': { isConnected: true, connectionType: 'cellular', cellularGeneration: '4g' },
  '2g': { isConnected: true, connectionType: 'cellular', cellularGeneration: '2g' },
};

beforeEach(() => {
  jest.useFakeTimers();
});
afterEach(() => {
  jest.useRealTimers();
});

// The slow alert needs a fall within cellular: "4g" to "2g" shows it, "wifi" to "2g" doesn't. A
// second "2g" leaves it standing.
test.each<[(keyof typeof answers)[], (string | null)[]]>([
  [
    ['offline', 'wifi'],
    [NO_CONNECTION, null],
  ],
  [
    ['4g', '2g', '2g'],
    [null, SLOW, SLOW],
  ],
  [
    ['wifi', '2g'],
    [null, null],
  ],
])('polls that answer %j show %j', async (polls, titles) => {
  const application = store();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={application}>{children}</Provider>
  );
  const { unmount } = renderHook(() => useCheckConnectivity(), { wrapper });
  const shown = [];
  for (const poll of polls) {
    jest.mocked(readNetwork).mockResolvedValueOnce(answers[poll]);
    // Matches the hook's poll delay; the async form also lets the awaited answer reach the store
    // before it is read.
    await act(() => jest.advanceTimersByTimeAsync(5000));
    shown.push(selectAlert(application.getState()).title);
    expect(selectNetworkInfo(application.getState())).toEqual(answers[poll]);
  }
  expect(shown).toEqual(titles);
  unmount();
});
