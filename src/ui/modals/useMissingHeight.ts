import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** What a card would have to grow by to show all of its content, which scrolls in a view with these listeners. */
export function useMissingHeight() {
  const heights = useRef({ content: 0, view: 0 });
  const [missingHeight, setMissingHeight] = useState(0);

  function measure(changed: Partial<typeof heights.current>) {
    const { content, view } = Object.assign(heights.current, changed);
    // In a higher card the content fills the view, which may be rounded up: it must not grow for ever.
    if (view > 0) setMissingHeight((known) => (content - view > known + 1 ? content - view : known));
  }

  return {
    missingHeight,
    listeners: {
      // The first height counts, that of the card as it opens.
      onLayout: ({ nativeEvent }: LayoutChangeEvent) =>
        measure({ view: heights.current.view || nativeEvent.layout.height }),
      onContentSizeChange: (_width: number, content: number) => measure({ content }),
    },
  };
}
