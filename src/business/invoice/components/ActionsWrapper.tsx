import type { ReactNode } from 'react';

/** STAND-IN ActionsWrapper: the tab bar without the button that opens the create actions. */
export function ActionsWrapper({ children }: { children: ReactNode }) {
  return children;
}
