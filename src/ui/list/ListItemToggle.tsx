/*
 * Draws a setting as one switch as wide as the row, with an optional icon, texts and a
 * `FormSwitch` that only shows the state. The parent owns that state: it passes `checked`, and a
 * press does no more than call `onPress`. `box-only` keeps touches away from the children, so they
 * all land on the row. The drawn switch is hidden from screen readers, which find the role and the
 * state on the row and so meet one control, not two.
 */
import type { ComponentType, ReactElement } from 'react';
import { Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import { scaleUsingHeight } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { useIsHeld } from '@/core/navigation/pageHold';
import type { FontFamily } from '@/design-system/components/typography/Fonts';
import { Text } from '@/design-system/components/typography/Text';
import { TextOrElement } from '@/design-system/components/typography/TextOrElement';
import { FormSwitch } from '@/ui/forms/FormSwitch';
import type { IconProps } from '@/ui/icons/IconSvg';
import type { EnumListItemVariant } from '@/ui/list/EnumListItemVariant';
import { BackgroundIcon } from './BackgroundIcon';
import { useListItemTheme } from './useListItemTheme';

export type ListItemToggleProps = {
  label?: string;
  desc?: string | ReactElement;
  /**
   * Of the label only; the description keeps its own font.
   */
  family?: FontFamily;
  icon?: ComponentType<IconProps>;
  /** Of the icon on a tinted square. */
  iconSize?: number;
  /**
   * Without the square the icon is drawn at a fixed 27 in `plainIconColor`, and `iconSize` has no
   * effect.
   */
  withBackgroundIcon?: boolean;
  checked?: boolean;
  disabled?: boolean;
  /** Keeps the switch of a disabled row from being greyed out. */
  preventSwitchTouch?: boolean;
  /**
   * Shows only in the icon on its square, since the row takes nothing else from the theme.
   */
  variant?: EnumListItemVariant;
  /** Has to bring the new `checked`: the row never moves its switch by itself. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A row for a setting that is on or off. */
export function ListItemToggle({
  label = '',
  desc,
  family = 'MONTSERRAT_BOLD',
  icon: Icon,
  iconSize = 22,
  withBackgroundIcon = false,
  checked = false,
  disabled = false,
  preventSwitchTouch = false,
  variant,
  onPress,
  style,
}: ListItemToggleProps) {
  // While this is true the row refuses presses as a disabled one does, but its colours stay, as
  // they depend on `disabled` alone.
  const isHeld = useIsHeld();
  // The theme isn't told of a press: the row shows it by halving its opacity.
  const { icon } = useListItemTheme({ variant, disabled, withBackgroundIcon });
  const { info, primary, black } = THEME;
  // `disabled` goes before `checked`: a disabled row that is on gets the info colour, not the
  // primary one.
  const plainIconColor = disabled ? info[500] : checked ? primary.default : black;
  // `FormSwitch` gets this value as `disabled` and its opposite as `preventSwitchTouch`, so
  // exactly one of the two is set. A disabled row gives true and false; with `preventSwitchTouch`
  // it gives false and true, the same as an enabled row.
  const isSwitchGrey = disabled && !preventSwitchTouch;

  // `onPress` is wrapped in a function so that the press event isn't handed to a callback that
  // takes no arguments.
  return (
    <Pressable
      role="switch"
      aria-checked={checked}
      disabled={disabled || isHeld}
      onPress={() => onPress?.()}
      style={({ pressed }) => [
        {
          alignSelf: 'stretch',
          flexDirection: 'row',
          alignItems: 'center',
          justifyContent: 'space-between',
          minHeight: 72,
          paddingVertical: 8,
          opacity: pressed ? 0.5 : 1,
          // The whole row is one control.
          pointerEvents: 'box-only',
        },
        style,
      ]}
    >
      {Icon && (
        <View
          style={{
            width: 48,
            height: 48,
            marginLeft: 12,
            marginRight: -8,
            alignItems: 'center',
            justifyContent: 'center',
          }}
        >
          {withBackgroundIcon ? (
            <BackgroundIcon
              icon={Icon}
              iconSize={iconSize}
              colorIcon={icon.iconColor}
              backgroundColor={icon.iconBackgroundColor}
            />
          ) : (
            <Icon size={27} color={plainIconColor} />
          )}
        </View>
      )}
      <View style={{ flex: 1, marginLeft: 20, marginRight: 12, paddingTop: desc ? 8 : 0 }}>
        <Text
          text={label}
          family={family}
          weight="H5"
          color={disabled ? info[400] : black}
          style={{ marginBottom: desc ? scaleUsingHeight(3) : 0 }}
        />
        <TextOrElement text={desc} family="MUKTA_LIGHT" weight="H6" color={info[400]} />
      </View>
      <View aria-hidden style={{ marginRight: 20 }}>
        <FormSwitch value={checked} disabled={isSwitchGrey} preventSwitchTouch={!isSwitchGrey} />
      </View>
    </Pressable>
  );
}
