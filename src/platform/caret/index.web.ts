/**
 * For a field that rewrites its text while somebody types in it: the browser would put the caret at the end.
 * `follow` gets the caret's place in the typed text and gives its place in the rewritten one.
 */
export function keepCaret(input: unknown, follow: (caret: number) => number): void {
  const field = input as HTMLInputElement;
  const place = follow(field.selectionStart ?? field.value.length);
  // The new text is written at the end of this event.
  queueMicrotask(() => field.setSelectionRange(place, place));
}
