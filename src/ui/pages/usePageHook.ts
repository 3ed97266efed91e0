import { useFocusEffect, useScrollToTop } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { type ScrollView, StatusBar } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HEADER_HEIGHT } from '@/core/navigation/headerHeight';
import { useBottomSpace } from '@/ui/tab-bar/useBottomSpace';

export type PageOptions = {
  /** Of the header that lies over the page. */
  headerSize?: keyof typeof HEADER_HEIGHT;
  /** "dark" puts dark texts and icons in the status bar. */
  statusBarTheme?: 'dark' | 'light';
  /** The page keeps clear of the screen's bottom edge, or of the tab bar if it opens in a tab all the same. */
  outsideTabNavigation?: boolean;
  noPaddingTop?: boolean;
  noPaddingBottom?: boolean;
};

/** What all full-screen pages share. `scrollToTopRef` is for the page's scroll view, if it has one. */
export function usePageHook({
  headerSize = 'none',
  statusBarTheme = 'dark',
  outsideTabNavigation = false,
  noPaddingTop = false,
  noPaddingBottom = false,
}: PageOptions) {
  const insets = useSafeAreaInsets();
  const bottomSpace = useBottomSpace();
  const scrollToTopRef = useRef<ScrollView>(null);
  useScrollToTop(scrollToTopRef);

  useFocusEffect(
    useCallback(() => {
      StatusBar.setBarStyle(statusBarTheme === 'dark' ? 'dark-content' : 'light-content');
    }, [statusBarTheme]),
  );
  useFocusEffect(
    useCallback(() => {
      // A page that slid back would go on reporting its offsets after the next one has come.
      return () => scrollToTopRef.current?.scrollTo({ y: 0, animated: false });
    }, []),
  );

  const containerStyle = {
    flex: 1,
    paddingTop: noPaddingTop ? 0 : insets.top + HEADER_HEIGHT[headerSize],
    paddingBottom: outsideTabNavigation && !noPaddingBottom ? bottomSpace : 0,
  };
  return { containerStyle, scrollToTopRef };
}
