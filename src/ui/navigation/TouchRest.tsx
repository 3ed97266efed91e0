import {
  createContext,
  type ReactNode,
  useCallback,
  useContext,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { THEME } from '@/core/brand/theme';

/** Milliseconds. A page that slides in stands still by then. */
const REST = 400;

/** Invisible, but a colour: on Android gestures reach through a view that has none. */
const SHIELD = { backgroundColor: colorWithOpacity(THEME.white, 0.004) };

const TouchRestContext = createContext(() => {});

/**
 * Takes all touches for a moment from when it is drawn. A timer ends it: the end of a transition may never be told.
 * Android's back button, the keyboard and screen readers need no rest. The platform's `Modal` needs one of its own: it is
 * another window.
 */
export function TouchRest() {
  const [isOver, setIsOver] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsOver(true), REST);
    return () => clearTimeout(timer);
  }, []);
  if (isOver) return null;
  return (
    <View testID="touchRest" aria-hidden collapsable={false} style={[StyleSheet.absoluteFill, SHIELD]} />
  );
}

/**
 * Lets touches rest when another page has come to the front. The second tap of a double tap would press what lies in the
 * same place there, unread.
 */
export function TouchRestProvider({ children }: { children: ReactNode }) {
  const [count, setCount] = useState(0);
  const rest = useCallback(() => setCount((former) => former + 1), []);
  return (
    <TouchRestContext value={rest}>
      {children}
      {count > 0 && <TouchRest key={count} />}
    </TouchRestContext>
  );
}

/**
 * For what has lain over the pages without being one, and goes; also for a press that brings another button to its own
 * place.
 */
export const useTouchRest = () => useContext(TouchRestContext);

/**
 * Stands in every stack, and tells of each change of the page in front; also where a sheet comes before the pages, and in
 * a page that shows one after another.
 */
export function FrontPage({ pageKey }: { pageKey: string }) {
  const rest = useTouchRest();
  const former = useRef(pageKey);
  useLayoutEffect(() => {
    if (former.current !== pageKey) rest();
    former.current = pageKey;
  }, [pageKey, rest]);
  return null;
}
