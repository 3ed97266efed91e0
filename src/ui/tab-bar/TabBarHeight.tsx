/*
 * Shares the tab bar's height and its setter through a context: it starts at a scaled 60, and a
 * call of the setter redraws the components that read it.
 */
import { createContext, type ReactNode, useContext, useMemo, useState } from 'react';
import { scaleUsingHeight } from '@/core/brand/scaling';

type TabBarHeight = { tabBarHeight: number; setTabBarHeight: (height: number) => void };

/**
 * Without a provider above, readers get a height of 0 and setting it does nothing.
 */
const TabBarHeightContext = createContext<TabBarHeight>({ tabBarHeight: 0, setTabBarHeight: () => {} });

/** Tells whatever must lie above the tab bar how high the bar is. */
export function TabBarHeightProvider({ children }: { children: ReactNode }) {
  const [tabBarHeight, setTabBarHeight] = useState(() => scaleUsingHeight(60));
  const value = useMemo(() => ({ tabBarHeight, setTabBarHeight }), [tabBarHeight]);
  return <TabBarHeightContext value={value}>{children}</TabBarHeightContext>;
}

export const useTabBarHeight = () => useContext(TabBarHeightContext);
