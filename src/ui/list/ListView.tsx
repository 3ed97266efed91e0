import {
  type ComponentType,
  Fragment,
  isValidElement,
  memo,
  type ReactElement,
  type Ref,
  useCallback,
} from 'react';
import { FlatList, type FlatListProps, View } from 'react-native';

/** What a list gives to the function that draws one of its items. */
export type ItemInfo<Item> = { item: Item; index: number };
export type RenderItem<Item> = (info: ItemInfo<Item>) => ReactElement | null;

export type ListViewProps<Item> = Omit<FlatListProps<Item>, 'data' | 'renderItem'> & {
  data: readonly Item[];
  renderItem: RenderItem<Item>;
  ref?: Ref<FlatList<Item>>;
};

type Part = ComponentType | ReactElement | null;

function draw(part: Part | undefined) {
  if (!part || isValidElement(part)) return part;
  const Component = part as ComponentType;
  return <Component />;
}

/** As the platform's list does it. */
export function getKey(item: unknown, index: number): string {
  const { key, id } = item as { key?: string; id?: string | number };
  return String(key ?? id ?? index);
}

type RowProps = ItemInfo<unknown> & { renderItem: RenderItem<never> };

/** Draws an item anew only when the item has changed, or the function that draws it. */
const Row = memo(({ renderItem, ...info }: RowProps) => renderItem(info as ItemInfo<never>));

/**
 * The platform's list. One that doesn't scroll stands in a page that does, and is made of plain views: the platform's
 * would draw its rows late there, and in a browser keep a finger on it from moving the page.
 */
export function ListView<Item>({ scrollEnabled = true, ...listProps }: ListViewProps<Item>) {
  const { renderItem } = listProps;
  const renderRow = useCallback(
    ({ item, index }: ItemInfo<Item>) => <Row item={item} index={index} renderItem={renderItem} />,
    [renderItem],
  );
  if (scrollEnabled) return <FlatList windowSize={7} {...listProps} renderItem={renderRow} />;

  const { data, keyExtractor = getKey, testID, style, contentContainerStyle } = listProps;
  return (
    <View testID={testID} style={[style, contentContainerStyle]}>
      {draw(listProps.ListHeaderComponent)}
      {data.map((item, index) => (
        <Fragment key={keyExtractor(item, index)}>
          {index > 0 && draw(listProps.ItemSeparatorComponent as ComponentType)}
          <Row item={item} index={index} renderItem={renderItem} />
        </Fragment>
      ))}
      {data.length === 0 && draw(listProps.ListEmptyComponent)}
      {draw(listProps.ListFooterComponent)}
    </View>
  );
}
