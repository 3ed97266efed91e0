import { patchTdaeRecord } from '@/business/tdae/tdaeActions';
import type { TdaeMemories, TdaeRecord } from '@/business/tdae/tdaeTypes';
import { useHold } from '@/core/navigation/pageHold';
import { useAsync } from '@/core/sagas/useAsync';

/** Saves what was chosen or typed on a page of the funnel, which stays in view as it is meanwhile. */
export function usePatchTdaeRecord({ sortKey }: TdaeRecord, { onSuccess }: { onSuccess: () => void }) {
  const [save, saving] = useAsync(
    (change: (record: TdaeRecord) => TdaeRecord, memories?: TdaeMemories) =>
      patchTdaeRecord({ sortKey, change, memories }),
    { onSuccess },
  );
  useHold(saving.isLoading);
  return [save, saving] as const;
}
