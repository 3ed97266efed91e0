import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useLayoutEffect,
  useMemo,
  useState,
} from 'react';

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
  const isHeld = isOuterHeld || holds > 0;
  // Each navigation draws this anew, and would draw all fields of all open screens.
  const state = useMemo(() => ({ isHeld, hold }), [isHeld, hold]);
  return <PageHoldContext value={state}>{children}</PageHoldContext>;
}

/** For fields and choices: what is typed or chosen while the page saves would be lost. */
export const useIsHeld = () => useContext(PageHoldContext).isHeld;

/** Keeps the fields and choices of the page as they are while it saves them. */
export function useHold(isSaving: boolean): void {
  const { hold } = useContext(PageHoldContext);
  useLayoutEffect(() => (isSaving ? hold() : undefined), [isSaving, hold]);
}
