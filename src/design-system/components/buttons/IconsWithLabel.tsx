/*
 * Lays out a pressable row whose middle takes the width that the icons leave. Most lengths go
 * through `scaled`, so that the tile grows more slowly than the screen. The disabled state only
 * picks other colours, and the press goes through as before.
 */
import type { ComponentType } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Text } from '@/design-system/components/typography/Text';
import type { IconProps } from '@/ui/icons/IconSvg';
import { TouchableScale } from './TouchableScale';

/** Lets a size follow only 85 % of the screen's growth. */
export const BUTTON_SCALE_RATIO = 0.85;

/**
 * For heights too: the tile follows the width of the screen alone, so its proportions hold. The
 * icons get a bare 32 because their `size` is scaled by the icon itself.
 */
const scaled = (value: number) => scaleUsingWidth(value, BUTTON_SCALE_RATIO);

type IconsWithLabelProps = {
  leftIcon: ComponentType<IconProps>;
  rightIcon?: ComponentType<IconProps>;
  /**
   * An absent or empty title takes no room, and the same goes for `label`.
   */
  title?: string;
  label?: string;
  /**
   * Called even when `disabled` is set, so the caller must decide what a press does then.
   */
  onPress?: () => void;
  /**
   * Comes before the tile's own style, which wins: a `marginTop` gets through, but a
   * `marginBottom`, a `padding` or a `backgroundColor` given here has no effect.
   */
  style?: StyleProp<ViewStyle>;
  /** Changes the colours only: the tile explains itself when pressed. */
  disabled?: boolean;
};

/** A large tile: a title over a label between two icons. */
export function IconsWithLabel({
  leftIcon: LeftIcon,
  rightIcon: RightIcon,
  title,
  label,
  onPress,
  style,
  disabled = false,
}: IconsWithLabelProps) {
  return (
    <TouchableScale
      onPress={onPress}
      style={[
        style,
        {
          flexDirection: 'row',
          alignItems: 'center',
          minHeight: scaled(64),
          marginBottom: scaled(8),
          padding: scaled(16),
          borderRadius: 16,
          backgroundColor: disabled ? THEME.info[400] : THEME.primary.default,
        },
      ]}
    >
      <LeftIcon size={32} color={THEME.white} />
      <View style={{ flex: 1, paddingLeft: scaled(16) }}>
        {title ? (
          <Text
            text={title}
            family="MONTSERRAT_SEMIBOLD"
            weight="H5"
            color={THEME.white}
            style={{ lineHeight: scaled(18), textTransform: 'uppercase' }}
          />
        ) : null}
        {label ? (
          <Text
            text={label}
            family="MUKTA_REGULAR"
            weight="H4"
            color={disabled ? THEME.white : THEME.info[90]}
            style={{ lineHeight: scaled(20), paddingTop: scaleUsingHeight(4), textAlign: 'left' }}
          />
        ) : null}
      </View>
      {RightIcon && (
        <View style={{ paddingLeft: scaled(16) }}>
          <RightIcon size={32} color={THEME.white} />
        </View>
      )}
    </TouchableScale>
  );
}
