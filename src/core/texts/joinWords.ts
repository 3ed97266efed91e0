/** Makes a sentence of its pieces; a missing one, such as a bank's name, leaves no gap. */
export const joinWords = (...pieces: (string | undefined)[]): string => pieces.filter(Boolean).join(' ');
