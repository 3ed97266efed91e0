import { memo, useMemo, useState } from 'react';
import { Keyboard, type ViewStyle } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { List } from '@/ui/list/List';
import { ListItemEntity, type ListItemEntityProps } from '@/ui/list/ListItemEntity';
import type { ListItemData } from '@/ui/list/ListItems';
import { CARD_SHADOW, WhiteRoundedContainer } from '@/ui/list/WhiteRoundedContainer';

export type BankRow = ListItemData<ListItemEntityProps>;

/** Drawn once, however often the list changes around it. */
export const BankItem = memo(ListItemEntity);

const SHRINKING: ViewStyle = { flexShrink: 1 };
const FRAME: ViewStyle = {
  ...SHRINKING,
  borderWidth: 1,
  borderColor: THEME.info[100],
  backgroundColor: THEME.white,
  boxShadow: CARD_SHADOW,
};

type BankListProps = { items: BankRow[]; loading: boolean };

/** The banks that were found, as high as they are, but never higher than the room below the field. */
export function BankList({ items, loading }: BankListProps) {
  // While the next ones are looked for there are none: the last ones stay, or all logos would flicker.
  const [rows, setRows] = useState(items);
  if (!loading && rows !== items) setRows(items);
  return useMemo(
    () => (
      <WhiteRoundedContainer
        shadowed
        radius={16}
        withDefaultPadding={false}
        containerStyle={SHRINKING}
        shadowStyle={rows.length > 0 && FRAME}
        style={SHRINKING}
      >
        <List.ListItems
          data={rows}
          // Each letter may change all rows: there are not many more than can be seen.
          initialNumToRender={8}
          windowSize={1.5}
          keyboardShouldPersistTaps="handled"
          onScrollBeginDrag={Keyboard.dismiss}
        />
      </WhiteRoundedContainer>
    ),
    [rows],
  );
}
