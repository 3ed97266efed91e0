import { useState } from 'react';
import type { DocumentsSettings } from '@/business/invoice/documentTypes';

/** The look as it is being chosen. Until another logo is chosen it follows the store, where a reload may bring one. */
export function useDocumentsLook(settings: DocumentsSettings) {
  const [chosenLogo, setLogo] = useState<string>();
  const [mainColor, setMainColor] = useState(settings.mainColor);
  return { logo: chosenLogo ?? settings.logo, setLogo, mainColor, setMainColor };
}
