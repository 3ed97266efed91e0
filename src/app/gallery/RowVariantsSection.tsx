import { EnumListItemVariant } from '@/core/company/EnumListItemVariant';
import { Card } from '@/ui/icons/Card';
import { List } from '@/ui/list/List';
import type { ListItemData } from '@/ui/list/ListItems';
import { GalleryPage } from './GalleryPage';

const DESCRIPTION = 'Plafond, code et blocage';

/** Each variant, normal and disabled. */
const ROWS = Object.values(EnumListItemVariant).flatMap((variant) =>
  [false, true].map(
    (disabled): ListItemData => ({
      id: `${variant}-${disabled}`,
      component: List.Item,
      label: `${variant}${disabled ? ', désactivée' : ''}`,
      desc: DESCRIPTION,
      icon: Card,
      variant,
      disabled,
      onPress: () => {},
    }),
  ),
);

export function RowVariantsSection() {
  return (
    <GalleryPage>
      <List.ListItems data={ROWS} scrollEnabled={false} />
    </GalleryPage>
  );
}
