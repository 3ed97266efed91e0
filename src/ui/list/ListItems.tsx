import type { ReactNode } from 'react';
import { View } from 'react-native';
import { THEME } from '@/core/brand/theme';
import type { ListItemProps } from './ListItem';
import { type ItemInfo, ListView, type ListViewProps } from './ListView';

type RowDescriptor = {
  /** Unique within the list. */
  id: string | number;
  hidden?: boolean;
};

/** A row described as data: the component that draws it, together with this component's properties. */
export type ListItemData<Props = ListItemProps> = Props &
  RowDescriptor & {
    component: (props: Props) => ReactNode;
  };

type AnyRow = RowDescriptor & { component: (props: never) => ReactNode };

type ListItemsProps = Omit<ListViewProps<AnyRow>, 'data' | 'renderItem' | 'ItemSeparatorComponent'> & {
  data: readonly AnyRow[];
  hasSeparator?: boolean;
};

export function Separator() {
  return <View style={{ height: 1, marginHorizontal: 16, backgroundColor: THEME.info[100] }} />;
}

function renderRow({ item }: ItemInfo<AnyRow>) {
  const Component = item.component as (props: AnyRow) => ReactNode;
  return <Component {...item} />;
}

/** Draws rows that are described as data, see `ListItemData`. */
export function ListItems({ data, hasSeparator = true, style, ...listProps }: ListItemsProps) {
  return (
    <ListView
      {...listProps}
      style={[{ alignSelf: 'stretch' }, style]}
      data={data.filter(({ hidden }) => !hidden)}
      renderItem={renderRow}
      ItemSeparatorComponent={hasSeparator ? Separator : undefined}
    />
  );
}
