import { useTdaeHandleError } from '@/business/tdae/hooks/useTdaeHandleError';
import { patchTdaeRecord } from '@/business/tdae/tdaeActions';
import type { TdaeRecord } from '@/business/tdae/tdaeTypes';
import { useAsync } from '@/core/sagas/useAsync';

/** Saves what was typed into a declaration. */
export function usePatchTdaeRecord() {
  const { handleTdaeError } = useTdaeHandleError();
  return useAsync<[record: TdaeRecord], TdaeRecord>(patchTdaeRecord, { onError: handleTdaeError });
}
