import { straightenApostrophes } from './straightenApostrophes';

/** For searches that find "société" by "societe". */
export const removeAccentsFrom = (text: string) =>
  straightenApostrophes(text.normalize('NFD').replace(/[\u0300-\u036F]/g, ''));
