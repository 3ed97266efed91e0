/*
 * Draws a lone radio circle that can be pressed. The parent holds the choice and passes it as
 * `isFilled`.
 */
import { Pressable, type PressableProps, View, type ViewProps } from 'react-native';
import { useIsHeld } from '@/core/navigation/pageHold';
import { RadioMark } from './RadioMark';

type RadioButtonProps = Omit<PressableProps, 'children'> & {
  isFilled?: boolean;
  /** Of the view around the circle. */
  containerProps?: ViewProps;
};

export function RadioButton({
  isFilled = false,
  disabled,
  containerProps,
  ...pressableProps
}: RadioButtonProps) {
  // `disabled` is taken out of the spread props, so a caller can't undo the block while the page
  // is held.
  const isHeld = useIsHeld();
  return (
    <Pressable role="radio" aria-checked={isFilled} disabled={disabled || isHeld} {...pressableProps}>
      <View {...containerProps}>
        <RadioMark isFilled={isFilled} />
      </View>
    </Pressable>
  );
}
