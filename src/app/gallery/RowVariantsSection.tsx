/*
 * Builds a list row for each value of EnumListItemVariant, labelled with that value, and draws
 * them all either enabled or disabled.
 */
import { Card } from '@/ui/icons/Card';
import { EnumListItemVariant } from '@/ui/list/EnumListItemVariant';
import { List } from '@/ui/list/List';
import type { ListItemData } from '@/ui/list/ListItems';
import { GalleryPage } from './GalleryPage';

export function RowVariantsSection({ disabled = false }: { disabled?: boolean }) {
  const rows = Object.values(EnumListItemVariant).map(
    (variant): ListItemData => ({
      id: variant,
      component: List.Item,
      label: variant,
      desc: 'Plafond, code et blocage',
      icon: Card,
      variant,
      disabled,
      // Does nothing, but gives the row a press handler.
      onPress: () => {},
    }),
  );
  // The inner list doesn't scroll, since GalleryPage already does.
  return (
    <GalleryPage>
      <List.ListItems data={rows} scrollEnabled={false} />
    </GalleryPage>
  );
}
