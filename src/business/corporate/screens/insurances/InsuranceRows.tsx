/*
 * Draws rows inside one shadowed card, each through `List.Item`, and leaves out the card itself
 * when there is nothing to show in it.
 */
import { scaleUsingWidth } from '@/core/brand/scaling';
import { List } from '@/ui/list/List';
import type { ListItemProps } from '@/ui/list/ListItem';

type InsuranceRowsProps = { rows: (ListItemProps & { id: string; hidden?: boolean })[] };

/** A card with the rows, or nothing when the offer gives none. */
export function InsuranceRows({ rows }: InsuranceRowsProps) {
  // `every` is true for an empty list as well, so no rows at all also give no card.
  if (rows.every(({ hidden }) => hidden)) return null;
  return (
    <List.ListItemsContainer
      shadowed
      radius={16}
      withDefaultPadding={false}
      containerStyle={{ alignSelf: 'stretch', marginHorizontal: scaleUsingWidth(16) }}
    >
      <List.ListItems data={rows.map((row) => ({ ...row, component: List.Item }))} scrollEnabled={false} />
    </List.ListItemsContainer>
  );
}
