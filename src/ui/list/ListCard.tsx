import type { StyleProp, ViewStyle } from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { ListItem, type ListItemProps } from './ListItem';
import type { ListItemAccordeonProps } from './ListItemAccordeon';
import { type ListItemData, ListItems } from './ListItems';
import { ListItemsContainer } from './ListItemsContainer';
import type { ListItemToggleProps } from './ListItemToggle';

/** A row that names no component is a `ListItem`. */
export type CardRow =
  | (ListItemProps & { id: string; hidden?: boolean })
  | ListItemData<ListItemToggleProps>
  | ListItemData<ListItemAccordeonProps>;

type ListCardProps = {
  rows: readonly CardRow[];
  /** Of the space around the card. */
  style?: StyleProp<ViewStyle>;
};

/** A card with a few rows on a page that scrolls by itself, or nothing when all rows are hidden. */
export function ListCard({ rows, style }: ListCardProps) {
  if (rows.every(({ hidden }) => hidden)) return null;
  return (
    <ListItemsContainer
      shadowed
      radius={16}
      withDefaultPadding={false}
      containerStyle={[{ marginHorizontal: scaleUsingWidth(16) }, style]}
    >
      <ListItems data={rows.map((row) => ({ component: ListItem, ...row }))} scrollEnabled={false} />
    </ListItemsContainer>
  );
}
