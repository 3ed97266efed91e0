import type { Ref } from 'react';
import { FlatList, type StyleProp, View, type ViewStyle } from 'react-native';
import { FIXED_COLORS } from '@/core/brand/theme';
import { TouchableDim } from '@/design-system/components/buttons/TouchableDim';
import { Text } from '@/design-system/components/typography/Text';
import type { TabItem } from './TabItem';

const { primary, info, white } = FIXED_COLORS;

type FilterChipsProps = {
  data: TabItem[];
  activeId: string;
  disabled?: boolean;
  /** Of the row's content. */
  style?: StyleProp<ViewStyle>;
  /** The row never scrolls by itself: `scrollToIndex` with a `viewPosition` of 0.5 brings a chip to the middle. */
  ref?: Ref<FlatList<TabItem>>;
};

/** A row of chips, one of them active, that scrolls sideways. */
export function FilterChips({ data, activeId, disabled = false, style, ref }: FilterChipsProps) {
  return (
    <View style={{ alignSelf: 'stretch', overflow: 'hidden' }}>
      <FlatList
        ref={ref}
        data={data}
        horizontal
        showsHorizontalScrollIndicator={false}
        alwaysBounceVertical={false}
        contentContainerStyle={style}
        // All at once, so that the owner can scroll to any chip; before the first of them stand there is no need to.
        initialNumToRender={data.length}
        onScrollToIndexFailed={() => {}}
        role="tablist"
        renderItem={({ item: { id, label, onChange } }) => {
          const isActive = id === activeId;
          return (
            <TouchableDim
              role="tab"
              aria-selected={isActive}
              disabled={disabled}
              onPress={() => onChange?.(id)}
              style={{
                marginHorizontal: 4,
                paddingHorizontal: 16,
                paddingVertical: 4,
                borderRadius: 24,
                backgroundColor: isActive ? primary[500] : info[100],
              }}
            >
              <Text
                text={label}
                family="MUKTA_BOLD"
                color={isActive ? white : info[400]}
                style={{ fontSize: 16, lineHeight: 24 }}
              />
            </TouchableDim>
          );
        }}
      />
    </View>
  );
}
