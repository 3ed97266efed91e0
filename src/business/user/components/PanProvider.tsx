import type { ReactNode } from 'react';

/** STAND-IN PanProvider: signs nobody out yet. */
export function PanProvider({ children }: { children: ReactNode }) {
  return children;
}
