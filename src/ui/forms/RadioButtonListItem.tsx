/*
 * Wraps one item's content in a tile that acts as a radio button. The tile keeps no state: the
 * item says whether it's selected and brings its own press handler.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useIsHeld } from '@/core/navigation/pageHold';
import { TouchableScale } from '@/design-system/components/buttons/TouchableScale';
import type { RenderItem } from '@/ui/list/ListView';
import { WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';

/** An item also holds what its renderer reads. */
export type RadioButtonItem = {
  /**
   * Nothing here makes the choice exclusive; whoever builds the items must select one at most.
   */
  isSelected: boolean;
  /**
   * Called with the item itself. The `never` parameter lets handlers of any item type fit, hence
   * the cast at the call. Without a handler a press does nothing.
   */
  onPress?: (item: never) => void;
  /** Draws this item in place of the list's `renderItem`. */
  renderItem?: RenderItem<never>;
};

type RadioButtonListItemProps<Item> = { item: Item; children: ReactNode; style?: StyleProp<ViewStyle> };

/** A white tile, outlined when it's the chosen one. */
export function RadioButtonListItem<Item extends RadioButtonItem>({
  item,
  children,
  style,
}: RadioButtonListItemProps<Item>) {
  // Holding the page is all that disables a tile.
  const isHeld = useIsHeld();
  return (
    <TouchableScale
      role="radio"
      aria-checked={item.isSelected}
      disabled={isHeld}
      onPress={() => item.onPress?.(item as never)}
    >
      <WhiteRoundedContainer
        radius={8}
        style={[
          {
            paddingHorizontal: scaleUsingWidth(16),
            paddingVertical: scaleUsingHeight(20),
            borderWidth: 2,
            borderColor: item.isSelected ? THEME.primary.default : THEME.info[100],
          },
          style,
        ]}
      >
        {children}
      </WhiteRoundedContainer>
    </TouchableScale>
  );
}
