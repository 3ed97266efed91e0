import type { UnknownAction } from '@reduxjs/toolkit';
import { useAsync } from '@/core/sagas/useAsync';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { askToWriteFiles } from '@/platform/file-permission';

/** The answer is for information: a download works without it on newer phones. */
export const grantExternalStoragePermission = () => askToWriteFiles();

type DownloadOptions<Payload> = { actionToDispatch: (payload: Payload) => UnknownAction };

/** Starts an action that downloads a file, and tells while it runs. */
export function useDownloadFileSaga<Payload>({ actionToDispatch }: DownloadOptions<Payload>) {
  const dispatchPromise = useDispatchPromise();
  const [triggerDownload, { isLoading }] = useAsync(async (payload: Payload) => {
    await grantExternalStoragePermission().catch(() => {});
    return dispatchPromise(actionToDispatch(payload));
  });
  return { isLoading, triggerDownload };
}
