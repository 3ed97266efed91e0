/*
 * Draws one label over its value, with optional icons beside them, inside a touchable box or a
 * plain one. It holds no state: the parent says whether the row counts as copied and which borders
 * it has, and the presence of `onCopy` decides both the copy icon and the kind of box.
 */
import type { ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { TouchableDim } from '@/design-system/components/buttons/TouchableDim';
import type { FontFamily } from '@/design-system/components/typography/Fonts';
import { Text } from '@/design-system/components/typography/Text';
import { Copy } from '@/ui/icons/Copy';
import type { IconProps } from '@/ui/icons/IconSvg';

export type Definition = {
  /** Unique in its list. */
  label: string;
  value: string | number;
  /** A press on the row copies its value. */
  withCopyButton?: boolean;
  icon?: ComponentType<IconProps>;
  /**
   * Colours the value only; the label and the icons have fixed colours.
   */
  color?: string;
  /**
   * The face of the value only, `MUKTA_REGULAR` when left out.
   */
  family?: FontFamily;
};

/**
 * `withCopyButton` is left out because the list has already turned it into an `onCopy` that is
 * there or not.
 */
type DefinitionRowProps = Omit<Definition, 'withCopyButton'> & {
  /** Without it, the row has no copy icon and can't be pressed. */
  onCopy?: () => void;
  /**
   * Shows in the colour of the copy icon, so it changes nothing in a row without `onCopy`.
   */
  isCopied: boolean;
  style: ViewStyle;
};

/**
 * Sets the colour of the border but no width: the widths come with `style`, as they depend on the
 * place of the row in its list.
 */
const ROW: StyleProp<ViewStyle> = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
  paddingVertical: scaleUsingHeight(13),
  borderColor: THEME.info[100],
};
const ICON = { marginRight: scaleUsingWidth(4) };

export function DefinitionRow({
  label,
  value,
  icon: RowIcon,
  color,
  family = 'MUKTA_REGULAR',
  onCopy,
  isCopied,
  style,
}: DefinitionRowProps) {
  // Built before the box is chosen, so that pressable and plain rows hold the same content.
  const content = (
    <>
      <View style={{ flexShrink: 1 }}>
        <Text
          text={label}
          family="MONTSERRAT_BOLD"
          weight="H4"
          color={THEME.info[400]}
          style={{ textTransform: 'uppercase' }}
        />
        {/* Else the faces, whose own lines differ, would make rows of uneven heights. */}
        <Text
          text={value}
          family={family}
          weight="H4"
          color={color}
          style={{ lineHeight: scaleUsingWidth(26) }}
        />
      </View>
      <View style={{ flexDirection: 'row' }}>
        {onCopy && <Copy color={isCopied ? THEME.success.default : THEME.primary.default} style={ICON} />}
        {RowIcon && <RowIcon color={THEME.primary.default} style={ICON} />}
      </View>
    </>
  );
  // `TouchableDim` brings the role of a button, so a row without `onCopy` is not announced as one.
  return onCopy ? (
    <TouchableDim onPress={onCopy} style={[ROW, style]}>
      {content}
    </TouchableDim>
  ) : (
    <View style={[ROW, style]}>{content}</View>
  );
}
