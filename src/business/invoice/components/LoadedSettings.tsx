import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { loadSettings } from '@/business/invoice/documentActions';
import {
  selectDocumentsSettings,
  selectHasLoadedDocumentsSettings,
} from '@/business/invoice/documentSelectors';
import type { DocumentsSettings } from '@/business/invoice/documentTypes';
import { useLoad } from '@/core/sagas/useLoad';
import { Loaded } from '@/ui/containers/Loaded';

/** Shows a form once the company's own settings are there: saved from the defaults, it would erase them. */
export function LoadedSettings({ children }: { children: (settings: DocumentsSettings) => ReactNode }) {
  const hasLoaded = useSelector(selectHasLoadedDocumentsSettings);
  const settings = useSelector(selectDocumentsSettings);
  const loading = useLoad(loadSettings, { isNeeded: !hasLoaded });
  return (
    <Loaded {...loading} data={hasLoaded ? settings : null}>
      {children}
    </Loaded>
  );
}
