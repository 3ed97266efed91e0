import { useCallback, useMemo } from 'react';
import { FlatListPagination, type FlatListPaginationProps } from './FlatListPagination';
import { ListGroupRow } from './ListGroupRow';
import { ListGroupTitle } from './ListGroupTitle';
import { getKey, type ItemInfo, type RenderItem } from './ListView';

/** The title is unique within the list. */
export type ListGroupSection<Item> = { title: string; data: readonly Item[] };

type Row<Item> = { key: string; item: Item; index: number; isLast: boolean };
type Cell<Item> = { key: string; title: string } | Row<Item>;

type ListGroupProps<Item> = Omit<
  FlatListPaginationProps<Cell<Item>>,
  'data' | 'renderItem' | 'keyExtractor'
> & {
  sections: readonly ListGroupSection<Item>[];
  /** Draws one item. Keep it the same function, or each page draws all rows again. */
  renderSectionItem: RenderItem<Item>;
};

function getCells<Item>({ title, data }: ListGroupSection<Item>): Cell<Item>[] {
  const rows = data.map((item, index) => ({
    key: `${title}/${getKey(item, index)}`,
    item,
    index,
    isLast: index === data.length - 1,
  }));
  return [{ key: title, title }, ...rows];
}

/**
 * A long list of titled cards, such as months of transactions, that loads more as the user scrolls. To the platform's
 * list each row is a cell of its own: a whole card is too much to draw at once while a finger moves.
 */
export function ListGroup<Item>({ sections, renderSectionItem, ...listProps }: ListGroupProps<Item>) {
  const cells = useMemo(() => sections.flatMap(getCells), [sections]);
  const renderCell = useCallback(
    ({ item: cell }: ItemInfo<Cell<Item>>) =>
      'title' in cell ? (
        <ListGroupTitle title={cell.title} />
      ) : (
        <ListGroupRow
          item={cell.item}
          index={cell.index}
          isLast={cell.isLast}
          renderItem={renderSectionItem}
        />
      ),
    [renderSectionItem],
  );
  // Three screens of rows above and below. With the ten of the platform, leaving a page above the list takes long.
  return <FlatListPagination windowSize={7} {...listProps} data={cells} renderItem={renderCell} />;
}
