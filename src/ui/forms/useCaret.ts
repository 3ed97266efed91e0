import { useEffect, useState } from 'react';

/**
 * Places the caret of a field that rewrites its text while somebody types in it: left to itself it stands elsewhere
 * afterwards. `selection` goes to the input.
 */
export function useCaret() {
  const [selection, setSelection] = useState<{ start: number; end: number }>();
  useEffect(() => {
    // For one drawing only: a phone would hold the caret there against the user's finger. The next key may already
    // have placed it anew.
    setSelection((latest) => (latest === selection ? undefined : latest));
  }, [selection]);
  return { selection, placeCaret: (place: number) => setSelection({ start: place, end: place }) };
}
