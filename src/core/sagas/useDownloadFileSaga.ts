import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback, useState } from 'react';
import { useDispatchPromise } from '@/core/sagas/useDispatchPromise';
import { askToWriteFiles } from '@/platform/file-permission';

/** The answer is for information: a download works without it on newer phones. */
export const grantExternalStoragePermission = () => askToWriteFiles();

type DownloadOptions<Payload> = { actionToDispatch: (payload: Payload) => UnknownAction };

/** Starts an action that downloads a file, and tells while it runs. */
export function useDownloadFileSaga<Payload>({ actionToDispatch }: DownloadOptions<Payload>) {
  const dispatchPromise = useDispatchPromise();
  const [isLoading, setIsLoading] = useState(false);

  const triggerDownload = useCallback(
    async (payload: Payload) => {
      setIsLoading(true);
      await grantExternalStoragePermission();
      const stop = () => setIsLoading(false);
      dispatchPromise(actionToDispatch(payload), { onCancel: stop }).then(stop, stop);
    },
    [actionToDispatch, dispatchPromise],
  );

  return { isLoading, triggerDownload };
}
