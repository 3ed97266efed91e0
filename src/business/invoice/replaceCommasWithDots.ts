/**
 * Turns every comma into a dot; null and undefined give an empty string.
 */
export const replaceCommasWithDots = (text?: string | null): string => (text ?? '').replaceAll(',', '.');
