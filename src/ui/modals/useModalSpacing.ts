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

/** The room above and below a modal card. */
export function useModalSpacing({ size = EnumModalSize.LARGE }: { size?: EnumModalSize }) {
  const insets = useSafeAreaInsets();
  const bottom = size === EnumModalSize.MINI ? 16 + 1.2 * SMALL_OFFSET : 16;
  return {
    top: Math.max(0, insets.top + scaleUsingHeight(OFFSETS[size] - 11)),
    bottom: scaleUsingHeight(bottom),
  };
}
