/**
 * Answers false without looking at anything, as a browser has no such check here.
 */
export const isRooted = (): boolean => false;
