/**
 * Does nothing, so shared code can call it in a browser too.
 */
export function startAttribution(): void {}
