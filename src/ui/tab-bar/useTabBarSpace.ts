import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scaleUsingHeight } from '@/core/brand/scaling';

/** The room that a screen of a tab keeps free at its end, where the tab bar lies over it. */
export const useTabBarSpace = (): number => scaleUsingHeight(62) + useSafeAreaInsets().bottom;
