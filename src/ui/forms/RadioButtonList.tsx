/*
 * Puts each item of a `ListView` into a pressable tile. The item's own `renderItem` goes before
 * the list's, and both get the full `info`, not just the item.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { ListView, type ListViewProps } from '@/ui/list/ListView';
import { type RadioButtonItem, RadioButtonListItem } from './RadioButtonListItem';

/**
 * Only the default: the list's props are spread after it, so a caller can pass another separator.
 */
function Gap() {
  return <View style={{ height: scaleUsingHeight(8) }} />;
}

type RadioButtonListProps<Item> = ListViewProps<Item> & {
  /** Of every tile. */
  itemStyle?: StyleProp<ViewStyle>;
};

/** A list of tiles to choose from. `renderItem` draws the content of a tile. */
export function RadioButtonList<Item extends RadioButtonItem>({
  renderItem,
  itemStyle,
  style = { width: '100%', flexGrow: 1, flexShrink: 1 },
  ...listProps
}: RadioButtonListProps<Item>) {
  // `style` replaces the default as a whole, so a caller's style must bring its own width and
  // flex.
  return (
    <ListView
      ItemSeparatorComponent={Gap}
      {...listProps}
      style={style}
      renderItem={(info) => (
        <RadioButtonListItem item={info.item} style={itemStyle}>
          {(info.item.renderItem ?? renderItem)(info as never)}
        </RadioButtonListItem>
      )}
    />
  );
}
