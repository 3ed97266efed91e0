import { Platform } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { EnumModalSize } from './EnumModalSize';

const SMALL_OFFSET = 133;

/** How far down a card of each size begins. */
const OFFSETS = {
  [EnumModalSize.LARGE]: 0,
  [EnumModalSize.SMALL]: SMALL_OFFSET,
  [EnumModalSize.MINI]: 1.5 * SMALL_OFFSET,
};

type ModalHeight = {
  size?: EnumModalSize;
  /** How much higher a small card has to be, as far as there is room above it. */
  missingHeight?: number;
};

/** The room above and below a modal card. */
export function useModalSpacing({ size = EnumModalSize.LARGE, missingHeight = 0 }: ModalHeight) {
  const insets = useSafeAreaInsets();
  const bottom = size === EnumModalSize.MINI ? 16 + 1.2 * SMALL_OFFSET : 16;
  const offset = Math.max(0, scaleUsingHeight(OFFSETS[size]) - missingHeight);
  // Android's navigation bar takes presses; an iPhone's line only lies over the card's margin.
  const bar = Platform.OS === 'android' ? insets.bottom : 0;
  return {
    top: Math.max(0, insets.top - scaleUsingHeight(11) + offset),
    bottom: Math.max(scaleUsingHeight(bottom), bar),
  };
}
