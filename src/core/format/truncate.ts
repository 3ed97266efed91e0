type TruncateOptions = {
  /** Cuts before the last space instead of inside a word. */
  useWordBoundary?: boolean;
  ellipsis?: string;
};

/** Cuts a text to a length, not counting the ellipsis that a cut text gets. */
export function truncate(
  text: string,
  maxLength: number,
  { useWordBoundary = false, ellipsis = '...' }: TruncateOptions = {},
): string {
  if (text.length <= maxLength) return text;
  const piece = text.slice(0, maxLength);
  // Without a space nothing is left: half a word would be worse.
  return (useWordBoundary ? piece.slice(0, Math.max(0, piece.lastIndexOf(' '))) : piece) + ellipsis;
}
