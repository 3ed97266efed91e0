/** Phones keep the caret in its place by themselves. */
export function keepCaret(_input: unknown, _follow: (caret: number) => number): void {}
