/*
 * Draws one row together with the piece of card border around it, so that a card can be split over
 * separate cells of a long list. The first row adds the top edge, the last one the bottom edge,
 * the shadow and the gap below the card; a row that stands alone gets both.
 */
import { memo } from 'react';
import { View, type ViewStyle } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import type { ItemInfo, RenderItem } from './ListView';
import { CARD_SHADOW } from './WhiteRoundedContainer';

const { info, white } = THEME;
const RADIUS = 16;

const SLICE: ViewStyle = {
  marginHorizontal: scaleUsingWidth(15),
  borderColor: info[100],
  borderLeftWidth: 1,
  borderRightWidth: 1,
  backgroundColor: white,
  overflow: 'hidden',
};
const TOP: ViewStyle = { borderTopWidth: 1, borderTopLeftRadius: RADIUS, borderTopRightRadius: RADIUS };
const BOTTOM: ViewStyle = {
  borderBottomWidth: 1,
  borderBottomLeftRadius: RADIUS,
  borderBottomRightRadius: RADIUS,
  marginBottom: scaleUsingHeight(20),
  boxShadow: CARD_SHADOW,
};

type ListGroupRowProps<Item> = ItemInfo<Item> & { isLast: boolean; renderItem: RenderItem<Item> };

/** One row with its slice of the card around it. */
function Row<Item>({ isLast, renderItem, ...info }: ListGroupRowProps<Item>) {
  // The index counts within the section, not the whole list. A divider goes above each row but the
  // first, so three rows have two dividers.
  const isFirst = info.index === 0;
  return (
    <View style={[SLICE, isFirst && TOP, isLast && BOTTOM]}>
      {!isFirst && (
        <View
          style={{ height: 1, marginHorizontal: scaleUsingWidth(16), backgroundColor: THEME.info[100] }}
        />
      )}
      {renderItem(info)}
    </View>
  );
}

/**
 * `memo` skips a row only while `item` and `renderItem` keep their identity. The cast brings back
 * the type parameter that `memo` drops.
 */
export const ListGroupRow = memo(Row) as typeof Row;
