import { straightenApostrophes } from './straightenApostrophes';

/** Leaves all else as it was typed, for a search that others carry out. */
export const removeOnlyAccentsFrom = (text: string) => text.normalize('NFD').replace(/[\u0300-\u036F]/g, '');

/** For searches that find "société" by "societe". */
export const removeAccentsFrom = (text: string) => straightenApostrophes(removeOnlyAccentsFrom(text));
