import { memo, type ReactNode, useState } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import { KeyboardRoom } from '@/business/corporate/components/KeyboardRoom';
import { useTranslation } from '@/core/texts/I18n';
import { PageLoader } from '@/design-system/components/loaders/PageLoader';
import { Typography } from '@/design-system/components/typography/Typography';
import { GenericError } from '@/ui/block/GenericError';
import { List } from '@/ui/list/List';

/** With the line between two rows. */
const ROW_HEIGHT = 61;
/** Half a row more than three: one sees that there are others. */
export const LIST_HEIGHT = 3.5 * ROW_HEIGHT;
/** How many rows are drawn above those in view, and below them. */
const MARGIN = 5;

type RowsProps<Item> = {
  items: Item[];
  getLabel: (item: Item) => string;
  onPress: (item: Item) => void;
};

type SuggestionListProps<Item> = Omit<RowsProps<Item>, 'items'> & {
  /** Missing when they could not be loaded. */
  items?: Item[];
  isLoading: boolean;
  reload: () => void;
};

/**
 * The rows in view and a few more: there may be a thousand. The platform's list does the same, but not within a page
 * that scrolls itself.
 */
function Rows<Item>({ items, getLabel, onPress }: RowsProps<Item>) {
  const [top, setTop] = useState(0);
  const first = Math.max(0, Math.min(top, items.length - MARGIN) - MARGIN);
  return (
    <ScrollView
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      scrollEventThrottle={16}
      onScroll={({ nativeEvent }) => setTop(Math.floor(nativeEvent.contentOffset.y / ROW_HEIGHT))}
      onScrollBeginDrag={Keyboard.dismiss}
      style={{ flexGrow: 0, maxHeight: LIST_HEIGHT }}
    >
      <View style={{ height: items.length * ROW_HEIGHT, paddingTop: first * ROW_HEIGHT }}>
        <List.ListItems
          scrollEnabled={false}
          data={items.slice(first, first + 3 * MARGIN).map((item) => ({
            id: getLabel(item),
            component: List.ItemEntity,
            label: getLabel(item),
            onPress: () => {
              // The field lets go of the keyboard: touched again, it opens its list again.
              Keyboard.dismiss();
              onPress(item);
            },
            style: { height: ROW_HEIGHT - 1 },
          }))}
        />
      </View>
      <KeyboardRoom />
    </ScrollView>
  );
}

function Suggestions<Item>({ items, isLoading, reload, ...rowsProps }: SuggestionListProps<Item>) {
  const { t } = useTranslation();
  if (isLoading) {
    return (
      <View style={{ alignItems: 'center' }}>
        <PageLoader />
      </View>
    );
  }
  if (!items) return <GenericError onRefreshPress={reload} />;
  if (items.length > 0) return <Rows {...rowsProps} items={items} />;
  return (
    <Typography.Text
      text={t('onboardingCorporate.select.noResult')}
      family="MUKTA_REGULAR"
      weight="H4"
      centered
    />
  );
}

/** What was found for the field above. While somebody types in another one, it isn't drawn again. */
export const SuggestionList = memo(Suggestions) as <Item>(props: SuggestionListProps<Item>) => ReactNode;
