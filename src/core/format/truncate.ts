type TruncateOptions = {
  /** Cuts before the last space instead of inside a word. */
  useWordBoundary?: boolean;
  ellipsis?: string;
};

/** What belongs to the character before it: the second half of a pair, an accent, what colours or joins emojis. */
const CONTINUES = /^(?:[\uDC00-\uDFFF]|\p{M}|\u200D)/u;
const SKIN = /^\uD83C[\uDFFB-\uDFFF]/;

function endOfCharacter(text: string, length: number): number {
  let end = length;
  const isInside = () => {
    const rest = text.slice(end, end + 2);
    return CONTINUES.test(rest) || SKIN.test(rest) || text[end - 1] === '\u200D';
  };
  while (end > 0 && isInside()) end--;
  return end;
}

/** Cuts a text to a length, not counting the ellipsis that a cut text gets. */
export function truncate(
  text: string,
  maxLength: number,
  { useWordBoundary = false, ellipsis = '...' }: TruncateOptions = {},
): string {
  if (text.length <= maxLength) return text;
  const piece = text.slice(0, endOfCharacter(text, maxLength));
  // Without a space nothing is left: half a word would be worse.
  return (useWordBoundary ? piece.slice(0, Math.max(0, piece.lastIndexOf(' '))) : piece) + ellipsis;
}
