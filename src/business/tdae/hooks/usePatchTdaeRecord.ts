import { useTdaeHandleError } from '@/business/tdae/hooks/useTdaeHandleError';
import { patchTdaeRecord } from '@/business/tdae/tdaeActions';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { useAsync } from '@/core/sagas/useAsync';
import { useNoOtherPage } from '@/ui/pager/useNoOtherPage';

/** Saves what was typed on a page of the funnel, which stays in view meanwhile. */
export function usePatchTdaeRecord({ onSuccess }: { onSuccess: () => void }) {
  const { handleTdaeError } = useTdaeHandleError();
  const [save, saving] = useAsync<[record: TdaeRecord], TdaeRecord>(patchTdaeRecord, {
    onSuccess,
    onError: handleTdaeError,
  });
  useNoOtherPage(saving);
  return [save, saving] as const;
}
