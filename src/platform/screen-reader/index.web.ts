import type { View } from 'react-native';

export const screenReader = {
  /** In a browser the role "alert" does it. */
  announce(_text: string) {},
  moveTo(view: View | null) {
    (view as unknown as HTMLElement | null)?.focus();
  },
};
