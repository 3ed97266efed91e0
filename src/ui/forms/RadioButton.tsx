import { Pressable, type PressableProps, View, type ViewProps } from 'react-native';
import { RadioMark } from './RadioMark';

type RadioButtonProps = Omit<PressableProps, 'children'> & {
  isFilled?: boolean;
  /** Of the view around the circle. */
  containerProps?: ViewProps;
};

export function RadioButton({ isFilled = false, containerProps, ...pressableProps }: RadioButtonProps) {
  return (
    <Pressable role="radio" aria-checked={isFilled} {...pressableProps}>
      <View {...containerProps}>
        <RadioMark isFilled={isFilled} />
      </View>
    </Pressable>
  );
}
