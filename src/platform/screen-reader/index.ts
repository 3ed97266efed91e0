import { AccessibilityInfo, type View } from 'react-native';

/** On a phone it notices neither a text that appears nor what opens over the page. */
export const screenReader = {
  /** Speaks the text once it has ended what it is saying. */
  announce(text: string) {
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  },
  /** Makes it go on from there. */
  moveTo(view: View | null) {
    if (view) AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
  },
};
