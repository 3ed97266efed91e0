import { useState } from 'react';
import type { DocumentsSettings } from '@/business/invoice/documentTypes';

/** The look as it is being chosen. The logo follows the store, where a reload may bring another one. */
export function useDocumentsLook(settings: DocumentsSettings) {
  const [stored, setStored] = useState(settings.logo);
  const [logo, setLogo] = useState(settings.logo);
  const [mainColor, setMainColor] = useState(settings.mainColor);
  if (stored !== settings.logo) {
    setStored(settings.logo);
    setLogo(settings.logo);
  }
  return { logo, setLogo, mainColor, setMainColor };
}
