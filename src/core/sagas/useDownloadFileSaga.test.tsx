/*
 * Runs the download hook on the shared application's store while the question for the permission
 * rejects, and follows `isLoading` from true back to false.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { exportAccountDetails } from '@/business/bank/accounts/accountsActions';
import { askToWriteFiles } from '@/platform/file-permission';
import { shareApplication } from '@/testing/startApplication';
import { useDownloadFileSaga } from './useDownloadFileSaga';

jest.mock('@/platform/file-permission', () => ({ askToWriteFiles: jest.fn() }));

const app = shareApplication('camille@mail.example');

test('a download goes on when the question for the permission itself breaks', async () => {
  jest.mocked(askToWriteFiles).mockRejectedValue(new Error('no activity'));
  const { result } = renderHook(() => useDownloadFileSaga({ actionToDispatch: exportAccountDetails }), {
    wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider>,
  });
  // `void` makes the callback return nothing, so `act` doesn't wait for the download. `run` sets
  // `isLoading` before its first `await`, so it is already true on the next line.
  act(() => void result.current.triggerDownload(undefined));
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
});
