import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { useContext } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTabBarSpace } from '@/ui/tab-bar/useTabBarSpace';
/** The room to keep free at the end of a screen that opens in a tab as well as above the tabs. */
export function useBottomSpace(): number {
  const tabBarSpace = useTabBarSpace();
  const { bottom } = useSafeAreaInsets();
  const isInTab = useContext(BottomTabBarHeightContext) !== undefined;
  return isInTab ? tabBarSpace : bottom;
}
