/*
 * Draws a row with an optional icon, a title, a description and one thing at the right: a text
 * button, a mark (copy icon, spinner or arrow) or an icon button, the earlier ones going first.
 * With `onPress` or `copy` the content sits in a `Pressable`, otherwise the same content stands in
 * a plain view. The press state goes into `useListItemTheme`, which gives back the looks of the
 * texts and the icon. The buttons at the right are siblings of the `Pressable`, so pressing them
 * doesn't run the row's own `press`.
 */
import { type ComponentType, type ReactElement, type Ref, useState } from 'react';
import { ActivityIndicator, Pressable, type StyleProp, View, type ViewStyle } from 'react-native';
import type { Alert } from '@/core/alerts/alertSlice';
import { useCopyText } from '@/core/alerts/useCopyText';
import { scaleUsingHeight, scaleUsingWidth } from '@/core/brand/scaling';
import { THEME } from '@/core/brand/theme';
import { Buttons } from '@/design-system/components/buttons/Buttons';
import { Text } from '@/design-system/components/typography/Text';
import { TextOrElement } from '@/design-system/components/typography/TextOrElement';
import { Copy } from '@/ui/icons/Copy';
import type { IconProps } from '@/ui/icons/IconSvg';
import { RightArrow } from '@/ui/icons/RightArrow';
import type { EnumListItemVariant } from '@/ui/list/EnumListItemVariant';
import { BackgroundIcon } from './BackgroundIcon';
import { useListItemTheme } from './useListItemTheme';

/**
 * In milliseconds: how long the copy icon keeps its success colour after a press.
 */
const COPIED_FOR = 2500;

const LINE: ViewStyle = { flex: 1, flexDirection: 'row', alignItems: 'center' };
const ICON_BOX: ViewStyle = {
  width: 47,
  height: 47,
  marginHorizontal: scaleUsingWidth(9),
  alignItems: 'center',
  justifyContent: 'center',
};
/**
 * Holds the mark and also styles the icon button, so both take the same place at the right edge.
 */
const RIGHT_BOX: ViewStyle = {
  width: 31,
  height: 31,
  marginLeft: scaleUsingWidth(5),
  marginRight: scaleUsingWidth(11),
  alignItems: 'center',
  justifyContent: 'center',
};

export type ListItemProps = {
  /** Gets the part that can be pressed. */
  ref?: Ref<View>;
  /**
   * When empty, no title is drawn. It's also the text that `copy` copies and the default label of
   * the icon button.
   */
  label?: string;
  desc?: string | ReactElement;
  /**
   * Makes the row a button. Together with `copy` it still runs, after the copying has been
   * started.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  icon?: ComponentType<IconProps>;
  /** Of the icon on its square; without the square it's drawn two points larger. */
  iconSize?: number;
  /**
   * True by default, which draws the icon at 22; false with the default size draws it at 22 + 2 =
   * 24.
   */
  withBackgroundIcon?: boolean;
  /** Shows a spinner at the right. The row still takes presses. */
  isLoading?: boolean;
  variant?: EnumListItemVariant;
  /**
   * Goes to the row's `Pressable`, to the text button and to the theme.
   */
  disabled?: boolean;
  /** A press copies the label. */
  copy?: boolean;
  /**
   * Handed to `useCopyText` along with the label; without `copy` it has no effect.
   */
  copyAlert?: Alert;
  /** Keeps the place at the right for the arrow, which shows once the row has `onPress`. */
  arrow?: boolean;
  /** The label of a button at the right. */
  textButton?: string;
  /**
   * Runs for `textButton` alone; the row's `onPress` doesn't run with it.
   */
  onPressTernaryButton?: () => void;
  /** The icon of a button at the right; shows only with `arrow` false. */
  iconButton?: ComponentType<IconProps>;
  onPressIconButton?: () => void;
  /** What it does, for screen readers. */
  iconButtonLabel?: string;
};

/** The general row of a list. */
export function ListItem({
  ref,
  label = '',
  desc,
  onPress,
  style,
  icon: Icon,
  iconSize = 22,
  withBackgroundIcon = true,
  isLoading = false,
  variant,
  disabled = false,
  copy = false,
  copyAlert,
  arrow = true,
  textButton,
  onPressTernaryButton,
  iconButton: ButtonIcon,
  onPressIconButton,
  iconButtonLabel = label,
}: ListItemProps) {
  const [pressed, setPressed] = useState(false);
  const [isCopied, setIsCopied] = useState(false);
  const copyText = useCopyText();
  const theme = useListItemTheme({ variant, disabled, pressed, withBackgroundIcon });

  // Copying doesn't replace `onPress`: a row with both copies its label and then calls `onPress`.
  // A row with `copy` alone is pressable too, hence the optional call.
  function press() {
    if (copy) {
      setIsCopied(true);
      copyText(label, copyAlert);
      setTimeout(() => setIsCopied(false), COPIED_FOR);
    }
    onPress?.();
  }

  // The copy icon wins over the spinner, and the spinner over the arrow. Without `onPress` the
  // last case gives undefined, which leaves the box at the right empty but as wide as before.
  const getMark = () => {
    if (copy) return <Copy color={isCopied ? THEME.success.default : THEME.primary.default} />;
    if (isLoading) return <ActivityIndicator color={THEME.primary.default} />;
    return onPress && <RightArrow color={theme.subtitle.color} />;
  };
  // As `arrow` is true by default, a row without `onPress` keeps the empty box, and its text ends
  // where that of a pressable row does. The icon button needs this to be false, so a spinner takes
  // its place while `isLoading` is true.
  const hasMark = !textButton && (copy || isLoading || arrow);

  // Shared by the two wrappers below, so a row looks the same whether or not it can be pressed.
  // The text brings its own right margin of 16, before scaling, only when nothing stands at the
  // right.
  const line = (
    <>
      {Icon && (
        <View style={ICON_BOX}>
          {withBackgroundIcon ? (
            <BackgroundIcon
              icon={Icon}
              iconSize={iconSize}
              colorIcon={theme.icon.iconColor}
              backgroundColor={theme.icon.iconBackgroundColor}
            />
          ) : (
            <Icon size={iconSize + 2} color={theme.icon.iconColor} />
          )}
        </View>
      )}
      <View
        style={{
          flex: 1,
          marginLeft: Icon ? 0 : scaleUsingWidth(22),
          marginRight: textButton || hasMark || ButtonIcon ? 0 : scaleUsingWidth(16),
          marginVertical: scaleUsingHeight(desc ? 11 : 18),
        }}
      >
        {label ? (
          <Text text={label} {...theme.title} style={desc ? { marginTop: scaleUsingHeight(2) } : undefined} />
        ) : null}
        <TextOrElement text={desc} {...theme.subtitle} />
      </View>
      {hasMark && <View style={RIGHT_BOX}>{getMark()}</View>}
    </>
  );

  // The least height of 75 applies only when label and description are both there; otherwise the
  // text's vertical margins and the icon box set the height.
  return (
    <View
      style={[
        { alignSelf: 'stretch', flexDirection: 'row' },
        Boolean(label && desc) && { minHeight: 75 },
        pressed && { backgroundColor: THEME.white },
        style,
      ]}
    >
      {onPress || copy ? (
        <Pressable
          ref={ref}
          role="button"
          aria-busy={isLoading}
          disabled={disabled}
          onPress={press}
          onPressIn={() => setPressed(true)}
          onPressOut={() => setPressed(false)}
          style={LINE}
        >
          {line}
        </Pressable>
      ) : (
        <View style={LINE}>{line}</View>
      )}
      {/* Beside the row's own button, not within it: screen readers find no button in another one. */}
      {textButton ? (
        <Buttons.Ternary
          label={textButton}
          disabled={disabled}
          onPress={onPressTernaryButton}
          withoutSpacing
          style={{ alignSelf: 'center', marginLeft: scaleUsingWidth(8), marginRight: scaleUsingWidth(16) }}
        />
      ) : null}
      {!textButton && !hasMark && ButtonIcon && (
        <Buttons.Icon
          icon={<ButtonIcon color={theme.icon.iconColor} />}
          label={iconButtonLabel}
          onPress={onPressIconButton}
          style={[RIGHT_BOX, { alignSelf: 'center' }]}
        />
      )}
    </View>
  );
}
