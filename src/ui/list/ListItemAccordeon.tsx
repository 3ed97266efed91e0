/*
 * Draws a row whose press opens or closes a block of information below it. The row doesn't store
 * whether it's open: it compares its `id` with the `idItem` of `ListContext` and asks for a change
 * through `setIdItem`. Because the rows under one provider share that single value, opening one
 * closes another. Outside a provider the context's default setter does nothing, so a press opens
 * nothing.
 */
import { type ComponentType, type ReactElement, useContext, useState } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { colorWithOpacity } from '@/core/brand/colorWithOpacity';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Text } from '@/design-system/components/typography/Text';
import { TextOrElement } from '@/design-system/components/typography/TextOrElement';
import { DownArrow } from '@/ui/icons/DownArrow';
import type { IconProps } from '@/ui/icons/IconSvg';
import type { EnumListItemVariant } from '@/ui/list/EnumListItemVariant';
import { ListContext } from './ListContext';
import { useListItemTheme } from './useListItemTheme';

export type ListItemAccordeonProps = {
  /** Unique within the group. */
  id: string | number;
  label?: string;
  desc?: string | ReactElement;
  /** What the open row shows below; without it the row has no arrow. */
  information?: string | ReactElement;
  /**
   * Runs on each press, whether the row opens or closes, and before the open row changes.
   */
  onPress?: () => void;
  /**
   * Of the whole row, with the opened information included.
   */
  style?: StyleProp<ViewStyle>;
  icon?: ComponentType<IconProps>;
  /**
   * The icon has no tinted square here, so this is the size it's drawn at; the box around it
   * doesn't grow with it.
   */
  iconSize?: number;
  variant?: EnumListItemVariant;
};

/** A row that opens in place. It stands in a `ListItemsAccordeon`. */
export function ListItemAccordeon({
  id,
  label = '',
  desc,
  information,
  onPress,
  style,
  icon: Icon,
  iconSize = 32,
  variant,
}: ListItemAccordeonProps) {
  // Every row that reads this context renders again when the open row changes, which is how the
  // row that was open learns that it has to close.
  const { idItem, setIdItem } = useContext(ListContext);
  // Becomes true only for a row with its own `onPress`; a row that merely opens shows no pressed
  // colour.
  const [pressed, setPressed] = useState(false);
  const { title, subtitle, icon } = useListItemTheme({ variant, pressed });
  // The comparison is strict, so the ids `1` and `'1'` are two different rows. The empty string
  // stands for no open row and can't serve as an id.
  const isOpen = idItem === id;

  // The information is mounted only while the row is open, so an element given there loses its own
  // state on closing. Without `information`, `aria-expanded` stays undefined and screen readers
  // aren't told of a row that expands.
  return (
    <View style={[{ alignSelf: 'stretch' }, style]}>
      <Pressable
        role="button"
        aria-expanded={information ? isOpen : undefined}
        onPress={() => {
          onPress?.();
          // With row `'a'` open, a press on `'b'` stores `'b'` and thereby closes `'a'`; a second
          // press on `'b'` stores the empty string, and no row is open. A row without
          // `information` stores its id as well, so pressing it closes the open one.
          setIdItem(isOpen ? '' : id);
        }}
        onPressIn={() => setPressed(Boolean(onPress))}
        onPressOut={() => setPressed(false)}
        style={[
          { flexDirection: 'row', alignItems: 'center', minHeight: scaleUsingHeight(desc ? 75 : 58) },
          pressed && { backgroundColor: colorWithOpacity(THEME.primary[90], 0.4) },
        ]}
      >
        {Icon && (
          <View
            style={{
              width: scaleUsingWidth(47),
              height: scaleUsingWidth(47),
              marginHorizontal: scaleUsingWidth(9),
              alignItems: 'center',
              justifyContent: 'center',
            }}
          >
            <Icon size={iconSize} color={icon.iconColor} />
          </View>
        )}
        <View
          style={{
            flex: 1,
            marginLeft: Icon ? 0 : scaleUsingWidth(22),
            // Without an arrow its place stays free.
            marginRight: information ? 0 : scaleUsingWidth(55),
            marginVertical: scaleUsingHeight(desc ? 11 : 18),
          }}
        >
          <Text
            text={label}
            {...title}
            style={desc ? { marginTop: scaleUsingHeight(2), marginBottom: scaleUsingWidth(3) } : undefined}
          />
          <TextOrElement
            text={desc}
            family="MUKTA_LIGHT"
            weight="H4"
            color={subtitle.color}
            style={{ lineHeight: scaleUsingWidth(22) }}
          />
        </View>
        {information && (
          <View
            style={{
              width: scaleUsingWidth(31),
              height: scaleUsingWidth(31),
              marginLeft: scaleUsingWidth(5),
              marginRight: scaleUsingWidth(11),
              alignItems: 'center',
              justifyContent: 'center',
              transform: [{ rotate: isOpen ? '180deg' : '0deg' }],
            }}
          >
            <DownArrow color={THEME.info[400]} />
          </View>
        )}
      </Pressable>
      {isOpen && information ? (
        <View style={{ marginHorizontal: scaleUsingWidth(17), marginBottom: scaleUsingHeight(15) }}>
          <TextOrElement text={information} family="MUKTA_REGULAR" weight="H4" color={THEME.info[500]} />
        </View>
      ) : null}
    </View>
  );
}
