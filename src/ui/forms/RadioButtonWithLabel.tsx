/*
 * Draws a radio circle and its label as a single pressable row. The parent owns the choice; the
 * only state followed here is the press, which darkens the label.
 */
import { Pressable, type PressableProps, type StyleProp, type ViewStyle } from 'react-native';
import { THEME } from '@/core/brand/theme';
import { useIsHeld } from '@/core/navigation/pageHold';
import { Text } from '@/design-system/components/typography/Text';
import { RadioMark } from './RadioMark';

/**
 * `Pressable` would also take a function as its style. That form is left out since the style is
 * put into an array with the row's own.
 */
type RadioButtonWithLabelProps = Omit<PressableProps, 'children' | 'style'> & {
  isFilled?: boolean;
  label: string;
  style?: StyleProp<ViewStyle>;
};

/** One control: the circle takes no press of its own, so a press on it counts once. */
export function RadioButtonWithLabel({
  isFilled = false,
  disabled,
  label,
  style,
  ...pressableProps
}: RadioButtonWithLabelProps) {
  const isHeld = useIsHeld();
  // Disabled goes first, so a filled but disabled label is pale too. A held page blocks presses
  // without changing the colour.
  const getColor = (pressed: boolean) => {
    if (disabled) return THEME.info[100];
    return THEME.info[pressed || isFilled ? 800 : 400];
  };
  return (
    <Pressable
      role="radio"
      aria-checked={isFilled}
      disabled={disabled || isHeld}
      {...pressableProps}
      style={[{ flexDirection: 'row', alignItems: 'center' }, style]}
    >
      {({ pressed }) => (
        <>
          <RadioMark isFilled={isFilled} />
          <Text
            text={label}
            family="MONTSERRAT_MEDIUM"
            weight="H6"
            color={getColor(pressed)}
            numberOfLines={1}
            style={{ flexShrink: 1 }}
          />
        </>
      )}
    </Pressable>
  );
}
