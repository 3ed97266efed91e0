import { createContext, type ReactNode, useCallback, useContext, useLayoutEffect, useState } from 'react';

type PageHold = { isHeld: boolean; hold: () => () => void };

const PageHoldContext = createContext<PageHold>({ isHeld: false, hold: () => () => {} });

/** Stands around every screen, so that what saves it and its fields know of each other. */
export function PageHoldProvider({ children }: { children: ReactNode }) {
  const isOuterHeld = useIsHeld();
  const [holds, setHolds] = useState(0);
  const hold = useCallback(() => {
    setHolds((count) => count + 1);
    return () => setHolds((count) => count - 1);
  }, []);
  return <PageHoldContext value={{ isHeld: isOuterHeld || holds > 0, hold }}>{children}</PageHoldContext>;
}

/** For fields and choices: what is typed or chosen while the page saves would be lost. */
export const useIsHeld = () => useContext(PageHoldContext).isHeld;

/** Keeps the fields and choices of the page as they are while it saves them. */
export function useHold(isSaving: boolean): void {
  const { hold } = useContext(PageHoldContext);
  useLayoutEffect(() => (isSaving ? hold() : undefined), [isSaving, hold]);
}
