/*
 * Shows the choices as a scrolling list of radio rows in a modal, and holds the types that the iOS
 * wheel shares. A press on a row hands its value to `onChoose`; the dimmed background and the
 * system's request to close go to `onClose`. Neither closes the modal here: the parent does so by
 * no longer drawing it.
 */
import { FlatList, Modal, Pressable, StyleSheet, View } from 'react-native';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useTranslation } from '@/core/texts/I18n';
import { Text } from '@/design-system/components/typography/Text';
import { Ok } from '@/ui/icons/Ok';
import { TouchRest } from '@/ui/navigation/TouchRest';

/**
 * Compared with `===`, and turned into a string for the row's key: 1 and '1' are different choices
 * but would share a key.
 */
export type PickerValue = string | number;
export type PickerItem<Value extends PickerValue> = { label: string; value: Value };

export type PickerChoicesProps<Value extends PickerValue> = {
  items: readonly PickerItem<Value>[];
  /**
   * Null, undefined or an unknown value checks no row.
   */
  value?: Value | null;
  /**
   * Read by the wheel only; this dialog has no button to confirm.
   */
  doneText?: string;
  onChoose: (value: Value) => void;
  onClose: () => void;
};

/**
 * Rows, `getItemLayout` and the list's maximum height all count on this one height. A row of
 * another height would make the list open at the wrong place.
 */
const ROW_HEIGHT = scaleUsingWidth(48);

/** The open list of a picker: a dialog over the dimmed screen, which a press on a row closes. */
export function PickerChoices<Value extends PickerValue>({
  items,
  value,
  onChoose,
  onClose,
}: PickerChoicesProps<Value>) {
  const { t } = useTranslation();
  // It's -1 when nothing matches, and the list then starts at row 0. With row 7 chosen it starts
  // at row 5, which leaves two rows in view above the choice.
  const chosen = items.findIndex((item) => item.value === value);
  return (
    <Modal transparent animationType="fade" onRequestClose={onClose}>
      <View style={{ flex: 1, justifyContent: 'center', padding: scaleUsingWidth(32) }}>
        <Pressable
          role="button"
          aria-label={t('common.close')}
          onPress={onClose}
          style={[StyleSheet.absoluteFill, { backgroundColor: colorWithOpacity(THEME.black, 0.3) }]}
        />
        <FlatList
          data={items}
          keyExtractor={(item) => String(item.value)}
          initialScrollIndex={Math.max(0, chosen - 2)}
          getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: ROW_HEIGHT * index })}
          style={{
            flexGrow: 0,
            maxHeight: ROW_HEIGHT * 8.5,
            borderRadius: 16,
            backgroundColor: THEME.white,
          }}
          renderItem={({ item, index }) => (
            <Pressable
              role="radio"
              aria-checked={index === chosen}
              onPress={() => onChoose(item.value)}
              style={({ pressed }) => ({
                height: ROW_HEIGHT,
                flexDirection: 'row',
                alignItems: 'center',
                justifyContent: 'space-between',
                paddingHorizontal: scaleUsingWidth(20),
                backgroundColor: pressed ? THEME.info[90] : THEME.white,
              })}
            >
              <Text
                text={item.label}
                family={index === chosen ? 'MUKTA_BOLD' : 'MUKTA_REGULAR'}
                weight="H4"
                numberOfLines={1}
                style={{ flexShrink: 1 }}
              />
              {index === chosen && <Ok color={THEME.primary.default} />}
            </Pressable>
          )}
        />
      </View>
      <TouchRest />
    </Modal>
  );
}
