import {
  type ComponentType,
  type ReactElement,
  type Ref,
  useContext,
  useEffect,
  useEffectEvent,
} from 'react';
import {
  type BlurEvent,
  Pressable,
  StyleSheet,
  TextInput,
  type TextInputProps,
  View,
  type ViewStyle,
} from 'react-native';
import { scaleUsingWidth } from '@/core/brand/scaling';
import { useIsHeld } from '@/core/navigation/pageHold';
import { Cross } from '@/ui/icons/Cross';
import type { IconProps } from '@/ui/icons/IconSvg';
import { EnumFieldTextTheme } from './EnumFieldTextTheme';
import { FieldContext } from './FieldContext';
import { getInputStyle } from './getInputStyle';
import { getKeypadButton } from './getKeypadButton';
import { MaskedInput, type TextMask } from './MaskedInput';
import { type FieldStatus, useFieldContext } from './useFieldContext';

const SLOT_WIDTH = scaleUsingWidth(50);
/** With the input's own padding the text begins below the first letter of its label. */
const PADDING_BESIDE_SLOT = scaleUsingWidth(42);
const PADDING = scaleUsingWidth(9);
const RADIUS = scaleUsingWidth(8);
const SLOT: ViewStyle = {
  position: 'absolute',
  width: SLOT_WIDTH,
  alignItems: 'center',
  justifyContent: 'center',
};

export type FieldTextInputProps = Omit<TextInputProps, 'onChangeText' | 'onFocus'> &
  FieldStatus & {
    /** With a `mask`, both `value` and the new text come without its fixed characters. */
    onChangeText: (text: string) => void;
    mask?: TextMask;
    /** Whether the field takes the colours of a disabled one; without it, as soon as it isn't editable. */
    disabled?: boolean;
    /** Whether a `FieldLabel` lies over the field. */
    withLabel?: boolean;
    /** At the left; an error turns it into a cross. */
    icon?: { component: ComponentType<IconProps>; size: number };
    /** At the right; a function gets the colour of the field's icons. */
    rightElement?: ReactElement | ((props: { color: string }) => ReactElement | null);
    theme?: EnumFieldTextTheme;
    multilineMinHeight?: number;
    /** Design units to add to the room between the focused field and the keyboard. */
    awayFromKeyboard?: number;
    inputRef?: Ref<TextInput>;
    onFocus?: () => void;
    /** Makes a button of a field that isn't editable, to choose the value on another screen. */
    onTouch?: () => void;
  };

/** The box of a field to type in. It stands in a `FieldWrapper`. */
export function FieldTextInput({
  value = '',
  editable: isEditable = true,
  disabled = !isEditable,
  withLabel = true,
  error,
  touched,
  icon,
  rightElement,
  mask,
  placeholder,
  theme = EnumFieldTextTheme.default,
  multiline = false,
  multilineMinHeight = SLOT_WIDTH,
  awayFromKeyboard = 0,
  inputRef,
  onFocus,
  onBlur,
  onTouch,
  testID = '',
  style,
  ...otherProps
}: FieldTextInputProps) {
  const { focused, setFocused, ...colors } = useFieldContext({ error, touched, disabled });
  const editable = !useIsHeld() && isEditable;
  const name = useContext(FieldContext).name || placeholder;
  const reportFocus = useEffectEvent(() => onFocus?.());
  useEffect(() => {
    if (focused) reportFocus();
  }, [focused]);

  const height = scaleUsingWidth(theme === EnumFieldTextTheme.small ? 40 : 50);
  const hasCross = Boolean(error && touched && value && !focused);
  const Icon = hasCross ? Cross : icon?.component;
  const isButton = Boolean(onTouch) && !isEditable;
  const inputProps = {
    'aria-label': name,
    'aria-disabled': disabled,
    tabIndex: editable ? undefined : (-1 as const),
    allowFontScaling: false,
    scrollEnabled: false,
    ...getKeypadButton(otherProps.returnKeyType),
    ...otherProps,
    testID,
    editable,
    multiline,
    placeholder,
    placeholderTextColor: colors.textColor,
    onFocus: () => setFocused(true),
    onBlur: (event: BlurEvent) => {
      onBlur?.(event);
      setFocused(false);
    },
    style: [
      getInputStyle({
        color: colors.textColor,
        showsPlaceholder: Boolean(placeholder) && !value,
        theme,
        withLabel,
        multiline,
        awayFromKeyboard,
      }),
      style,
    ],
  };

  return (
    <Pressable
      testID={`FieldTextInput-${testID}`}
      onPress={onTouch}
      accessible={isButton}
      role={isButton ? 'button' : undefined}
      aria-label={isButton ? name : undefined}
      tabIndex={isButton ? 0 : -1}
      style={{
        zIndex: 3,
        minHeight: multiline ? Math.max(height, multilineMinHeight) : height,
        paddingLeft: icon ? PADDING_BESIDE_SLOT : PADDING,
        paddingRight: rightElement ? PADDING_BESIDE_SLOT : PADDING,
        borderRadius: RADIUS,
        backgroundColor: colors.backgroundColor,
      }}
    >
      <View
        style={[
          StyleSheet.absoluteFill,
          {
            borderRadius: RADIUS,
            borderColor: colors.borderColor,
            borderWidth: colors.borderWidth,
            pointerEvents: 'none',
          },
        ]}
      />
      {icon && Icon && (
        <View style={[SLOT, { left: 0, height }]}>
          <Icon size={hasCross ? 20 : icon.size} color={colors.iconColor} />
        </View>
      )}
      <View style={{ flexGrow: 1, overflow: 'hidden', pointerEvents: editable ? 'auto' : 'none' }}>
        {mask ? (
          <MaskedInput {...inputProps} ref={inputRef} mask={mask} value={value} />
        ) : (
          <TextInput {...inputProps} ref={inputRef} value={value} />
        )}
      </View>
      {rightElement && (
        <View style={[SLOT, { right: 0, top: 0, bottom: 0, zIndex: 4 }]}>
          {typeof rightElement === 'function' ? rightElement({ color: colors.iconColor }) : rightElement}
        </View>
      )}
    </Pressable>
  );
}
