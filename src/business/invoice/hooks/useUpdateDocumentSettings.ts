import { patchSettings } from '@/business/invoice/documentActions';
import { useAsync } from '@/core/sagas/useAsync';

/** Saves the colour of the documents. The logo is stored as soon as it is chosen. */
export function useUpdateDocumentSettings(onStored: () => void) {
  return useAsync(({ color }: { color: string }) => patchSettings({ mainColor: color }), {
    onSuccess: onStored,
  });
}
