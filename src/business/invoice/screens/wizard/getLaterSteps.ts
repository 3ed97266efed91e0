/** The steps above the first one, for a stored step; it may lie beyond the last, or be none. */
export const getLaterSteps = (steps: readonly string[], storedStep: number | undefined): string[] =>
  steps.slice(1, 1 + Math.max(0, storedStep || 0));
