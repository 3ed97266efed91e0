import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { TouchableDim } from '@/design-system/components/buttons/TouchableDim';
import { Text } from '@/design-system/components/typography/Text';
import type { TabItem } from './TabItem';
import { TABS_BORDER_HEIGHT, TabsIndicator } from './TabsIndicator';

/** Behind each label. */
const SPACE = scaleUsingWidth(32);

type TabsProps = {
  data: TabItem[];
  activeId: string;
  disabled?: boolean;
  size?: 'small' | 'large';
};

/**
 * A row of labels over a thin line, with a coloured line that slides under the active one. With the large letters of some
 * phones it gets wider than the screen, and scrolls.
 */
export function Tabs({ data, activeId, disabled = false, size = 'small' }: TabsProps) {
  const [widths, setWidths] = useState<Record<string, number>>({});
  const activeIndex = data.findIndex(({ id }) => id === activeId);
  const isMeasured = data.every(({ id }) => id in widths);

  // Not measured: a browser doesn't tell when a label only moves, pushed by another that has turned bold.
  let x = 0;
  const places = data.map(({ id }) => {
    const place = { x, width: widths[id] };
    x += place.width + SPACE;
    return place;
  });

  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      alwaysBounceHorizontal={false}
      style={{ flexGrow: 0, flexShrink: 0, alignSelf: 'stretch' }}
      contentContainerStyle={{ flexGrow: 1 }}
    >
      {data.map(({ id, label, onChange }) => {
        const isActive = id === activeId;
        return (
          <TouchableDim
            key={id}
            role="tab"
            aria-selected={isActive}
            disabled={disabled}
            onPress={() => onChange?.(id)}
            style={{ paddingRight: SPACE, paddingVertical: scaleUsingHeight(8) }}
          >
            <View
              onLayout={({ nativeEvent }) => {
                const { width } = nativeEvent.layout;
                setWidths((known) => ({ ...known, [id]: width }));
              }}
            >
              <Text
                text={label}
                family={isActive ? 'MUKTA_BOLD' : 'MUKTA_REGULAR'}
                weight={size === 'small' ? 'H4' : 'H3'}
                color={isActive ? THEME.primary.default : THEME.info[400]}
              />
            </View>
          </TouchableDim>
        );
      })}
      <View
        style={{
          position: 'absolute',
          bottom: 0,
          width: '100%',
          height: TABS_BORDER_HEIGHT,
          backgroundColor: THEME.info[100],
        }}
      />
      {isMeasured && activeIndex >= 0 && (
        <TabsIndicator places={places} activeIndex={activeIndex} activeId={activeId} />
      )}
    </ScrollView>
  );
}
