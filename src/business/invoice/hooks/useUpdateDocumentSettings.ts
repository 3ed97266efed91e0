import { patchSettings } from '@/business/invoice/documentActions';
import type { DocumentsSettings } from '@/business/invoice/documentTypes';
import { useAsync } from '@/core/sagas/useAsync';

/** Saves the colour of the documents. The logo is stored as soon as it is chosen. */
export function useUpdateDocumentSettings(onStored: () => void) {
  return useAsync<[{ color: string }], DocumentsSettings | null>(
    ({ color }) => patchSettings({ mainColor: color }),
    { onSuccess: (stored) => stored && onStored() },
  );
}
